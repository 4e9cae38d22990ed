/*
 * Lays out translated labels and ready-made values as rows. The label is a translation key and is
 * looked up here, while the value is printed as given, so callers format or translate it first.
 */
import { useSprintfTranslation } from '@tarvo/core/language/useSprintfTranslation';
import type { TranslationKey } from '@tarvo/i18n/keys';
import { Divider } from '@tarvo/ui/atoms/Divider';
import { Typography } from '@tarvo/ui/atoms/Typography';
import { COLORS } from '@tarvo/ui/tokens/colors';
import { SPACINGS } from '@tarvo/ui/tokens/spacings';
import { Fragment } from 'react';
import { StyleSheet, View } from 'react-native';

/** Labels with their values at the other end, and a line between the rows. */
export function FactRows({ facts }: { facts: [label: TranslationKey, value: string][] }) {
  // The label also serves as the React key, so a label must not occur twice in one list. The line
  // is drawn before a row unless it is the first: three facts give two lines, and an empty list
  // gives none.
  const { t } = useSprintfTranslation();
  return (
    <View style={styles.rows}>
      {facts.map(([label, value], position) => (
        <Fragment key={label}>
          {position > 0 && <Divider color={COLORS.separatorGray} />}
          <View style={styles.row}>
            <Typography variant="body7">{t(label)}</Typography>
            <Typography variant="body4" style={styles.value}>
              {value}
            </Typography>
          </View>
        </Fragment>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  rows: { paddingHorizontal: SPACINGS.c16 },
  row: { flexDirection: 'row', alignItems: 'center', gap: SPACINGS.c20, paddingVertical: SPACINGS.c16 },
  value: { flex: 1, textAlign: 'right' },
});
