import { useSprintfTranslation } from '@tarvo/core/language/useSprintfTranslation';
import { Typography } from '@tarvo/ui/atoms/Typography';
import type { TextVariant } from '@tarvo/ui/tokens/textStyles';

/** The amount as it comes, behind the currency symbol. Only a missing one gets the placeholder. */
export function PriceText({ amount, variant }: { amount?: number | string; variant: TextVariant }) {
  const { t } = useSprintfTranslation();
  return (
    <Typography variant={variant}>
      {t('generic_vmc_currency_symbol_with_price', String(amount ?? t('generic_empty_value_placeholder')))}
    </Typography>
  );
}
