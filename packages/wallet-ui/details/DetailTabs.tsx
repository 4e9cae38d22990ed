/*
 * Draws the tab bar and reports a press by the tab's index. It keeps no state: the parent owns
 * `activeIndex` and passes it back in, so a swipe and a press move the same marker.
 */
import { screenReader } from '@tarvo/platform/screenReader';
import { StyleSheet, View } from 'react-native';
import { DimmingButton } from '../components/DimmingButton';
import { WalletText } from '../components/WalletText';
import { useT } from '../texts/translate';
import { useTheme } from '../theme/theme';

/**
 * The order must match the pages in TravelDocumentDetailsContent, where details stand first. The
 * entries also serve as text keys, and DocumentPage takes the number of tabs from here.
 */
export const DETAIL_TABS = ['details', 'activity'] as const;

export function DetailTabs({
  activeIndex,
  onChange,
}: {
  activeIndex: number;
  /**
   * Also called for the tab that is already active; DocumentPage filters that out.
   */
  onChange(index: number): void;
}) {
  const t = useT();
  const { colors } = useTheme().theme;

  return (
    <View role="tablist" style={styles.bar}>
      {DETAIL_TABS.map((tab, index) => {
        const isActive = index === activeIndex;
        return (
          <DimmingButton
            key={tab}
            role={screenReader.knownRole('tab')}
            aria-selected={isActive}
            onPress={() => onChange(index)}
            style={[styles.tab, { borderColor: isActive ? colors.backgroundAccent : colors.borderNeutral }]}
          >
            <WalletText
              variant="strong"
              color={isActive ? 'textBrandStrong' : 'textNeutralSecondary'}
              isCentred
            >
              {t(tab)}
            </WalletText>
          </DimmingButton>
        );
      })}
    </View>
  );
}

const styles = StyleSheet.create({
  bar: { flexDirection: 'row' },
  tab: { flex: 1, paddingVertical: 14, borderBottomWidth: 3 },
});
