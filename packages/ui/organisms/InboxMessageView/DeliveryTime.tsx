/*
 * Shows a moment as a full date and time, formatted for the current language and set into a
 * translated phrase.
 */
import { formatDate } from '@tarvo/core/dates/namedFormats';
import { useLanguage } from '@tarvo/core/language/useLanguage';
import { useSprintfTranslation } from '@tarvo/core/language/useSprintfTranslation';
import { Typography } from '../../atoms/Typography';
import type { TextVariant } from '../../tokens/textStyles';

interface DeliveryTimeProps {
  timestamp: number | Date;
  variant?: TextVariant;
}

/**
 * The default variant also applies to an explicit `undefined`, which `InboxMessageView` passes
 * when it has no `timestampVariant`.
 */
export function DeliveryTime({ timestamp, variant = 'small1' }: DeliveryTimeProps) {
  const { t } = useSprintfTranslation();
  const language = useLanguage();
  return (
    <Typography variant={variant}>
      {t('generic_date_time_vmt', formatDate(timestamp, 'fullDateAndTime', language))}
    </Typography>
  );
}
