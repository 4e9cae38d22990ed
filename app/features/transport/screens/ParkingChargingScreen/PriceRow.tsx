/*
 * Draws one right-aligned price line: an optional label with a colon, the currency and the amount.
 */
import { useSprintfTranslation } from '@tarvo/core/language/useSprintfTranslation';
import type { TranslationKey } from '@tarvo/i18n/keys';
import { Typography } from '@tarvo/ui/atoms/Typography';
import { SPACINGS } from '@tarvo/ui/tokens/spacings';
import { StyleSheet, View } from 'react-native';
import { PriceText } from '../../components/PriceText';

/**
 * Without a label the colon goes too, and flex-end keeps currency and amount at the end of the
 * line. With one, the label takes the spare width and is cut to a single line, so a long
 * translation cannot push the price out. The price goes to PriceText as it is, even when
 * undefined.
 */
export function PriceRow({ label, price }: { label?: TranslationKey; price?: number | string }) {
  const { t } = useSprintfTranslation();
  return (
    <View style={styles.line}>
      {label && (
        <Typography variant="small1DarkBlue" numberOfLines={1} style={styles.label}>
          {t(label)}
        </Typography>
      )}
      <Typography variant="small1DarkBlue" style={styles.currency}>
        {label && `${t('generic_colon')} `}
        {t('generic_currency_vmc')}
      </Typography>
      <PriceText amount={price} variant="header4" />
    </View>
  );
}

const styles = StyleSheet.create({
  line: { flexDirection: 'row', alignItems: 'center', justifyContent: 'flex-end' },
  label: { flex: 1, textAlign: 'right' },
  currency: { marginRight: SPACINGS.c05 },
});
