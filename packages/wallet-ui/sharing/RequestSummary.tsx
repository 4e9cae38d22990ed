/*
 * Draws an airline's request as a banner with a short and a long content. Both start with the same
 * sentence, which names the airline where its name is known. The collapsed content then joins the
 * claim labels into one text, while the expanded one lists them in rows with a check mark.
 */
import type { PresentationRequestInfo } from '@tarvo/wallet-core';
import { StyleSheet, View } from 'react-native';
import { Icons } from '../assets/Assets';
import { CustomBanner } from '../components/CustomBanner';
import { WalletText } from '../components/WalletText';
import { useLocale } from '../texts/locale';
import { useT } from '../texts/translate';
import { useTheme } from '../theme/theme';
import { claimLabelsOf, requestLineOf } from './requestTexts';

/** Who asks for what. Collapsed too it names every field, since the consent covers them all. */
export function RequestSummary({ request }: { request: PresentationRequestInfo }) {
  const t = useT();
  const { locale } = useLocale();
  const { colors } = useTheme().theme;
  // Holds no label twice, which the expanded list relies on, as it takes the label as the React
  // key.
  const labels = claimLabelsOf(t, request.claims);
  // One element for both contents, so the sentence cannot differ between them.
  const line = (
    <WalletText variant="strong">{requestLineOf(t, 'requests', request.airlineName, locale)}</WalletText>
  );

  return (
    <CustomBanner
      collapsedContent={
        <View style={styles.lines}>
          {line}
          <WalletText color="textNeutralSecondary">{labels.join(' · ')}</WalletText>
        </View>
      }
      expandedContent={
        <View style={styles.lines}>
          {line}
          {labels.map((label) => (
            <View key={label} style={styles.claim}>
              <Icons.Bold.Check width={16} height={16} color={colors.iconPositiveDefault} />
              <WalletText>{label}</WalletText>
            </View>
          ))}
        </View>
      }
    />
  );
}

const styles = StyleSheet.create({
  lines: { gap: 8 },
  claim: { flexDirection: 'row', alignItems: 'center', gap: 8 },
});
