/*
 * Shows the tabs that narrow a schedule to departures, arrivals or both, and marks the chosen one.
 * The choice is not held here but in the Jotai atom of the given transport type, so whatever else
 * uses that atom sees a tap at once, and can change the tab from outside. A tap runs through
 * `select`, which writes the atom, closes the keyboard and logs the tap. In the fallback mode the
 * tab for both directions is left out, and an effect moves the choice to departures.
 */
import { useLogItemTap } from '@tarvo/core/analytics/useLogTap';
import { getTransportFilterAtoms } from '@tarvo/core/domains/schedules/listAtoms';
import { LIST_TAB } from '@tarvo/core/domains/schedules/narrowItems';
import type { TransportType } from '@tarvo/core/domains/timetables/scheduleStore';
import { useSprintfTranslation } from '@tarvo/core/language/useSprintfTranslation';
import { keyboard } from '@tarvo/platform/keyboard';
import { Touchable } from '@tarvo/ui/atoms/Touchable';
import { Typography } from '@tarvo/ui/atoms/Typography';
import { TEST_IDS } from '@tarvo/ui/testIds';
import { COLORS } from '@tarvo/ui/tokens/colors';
import { SAFE_HAIRLINE_WIDTH } from '@tarvo/ui/tokens/hairline';
import { useAtom } from 'jotai';
import { useEffect, useEffectEvent } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { TEXT_KEY_PREFIXES } from './textKeyPrefixes';

const IDS = TEST_IDS.transportListViewPage.filterBar;

const TABS = [
  { value: LIST_TAB.ALL, name: 'all', testID: IDS.ALL_FILTER_BAR },
  { value: LIST_TAB.DEPARTURES, name: 'departures', testID: IDS.DEPARTURES_FILTER_BAR },
  { value: LIST_TAB.ARRIVALS, name: 'arrivals', testID: IDS.ARRIVALS_FILTER_BAR },
] as const;

interface CategoryTabBarProps {
  type: TransportType;
  /** The fallback source has a time stamp for each direction, and so no tab for both. */
  isVOTAMode?: boolean;
}

export function CategoryTabBar({ type, isVOTAMode = false }: CategoryTabBarProps) {
  const { t } = useSprintfTranslation();
  const logItemTap = useLogItemTap();
  const [selectedTab, setSelectedTab] = useAtom(getTransportFilterAtoms(type).selectedTabAtom);
  const tabs = TABS.filter((tab) => !isVOTAMode || tab.value !== LIST_TAB.ALL);

  // At the start, and when a reset has chosen the tab that the fallback list lacks.
  const isReset = selectedTab === LIST_TAB.ALL;
  // As an effect event it reads the latest `isVOTAMode` without making it a dependency of the
  // effect. Its argument goes unread and only ties the call to the value that triggers it.
  const chooseFirst = useEffectEvent((_isReset: boolean) => {
    if (isVOTAMode) setSelectedTab(LIST_TAB.DEPARTURES);
  });
  // In fallback mode a reset to ALL turns `isReset` true and the effect picks DEPARTURES; that
  // turns it false, and the second run sets the same value again. A later tap on arrivals leaves
  // `isReset` false, so it is not overwritten.
  useEffect(() => chooseFirst(isReset), [isReset]);

  // `label` is the translated text of the tab, so the logged `type` varies with the language; the
  // event name varies with the transport, as in `flightListFilter`.
  function select(value: number, label: string) {
    setSelectedTab(value);
    keyboard.dismiss();
    logItemTap(`${type}ListFilter`, { type: label });
  }

  // The filling Pressable comes first so that the tabs lie above it and still get their taps; a
  // tap beside them just closes the keyboard. Screen readers and the tab key pass it by.
  return (
    <View style={styles.bar}>
      <Pressable
        aria-hidden
        tabIndex={-1}
        onPress={() => keyboard.dismiss()}
        style={StyleSheet.absoluteFill}
      />
      <View role="tablist" style={styles.tabs}>
        {tabs.map(({ value, name, testID }) => {
          const label = t(`${TEXT_KEY_PREFIXES[type]}_list_filter_${name}`);
          const isActive = value === selectedTab;
          return (
            <Touchable
              key={name}
              role="tab"
              aria-selected={isActive}
              isActiveOpacityDisabled
              onPress={() => select(value, label)}
              style={styles.tab}
              testID={testID}
            >
              <Typography variant="header9White" style={[styles.label, isActive && styles.active]}>
                {label}
              </Typography>
              {isActive && <View style={styles.underline} />}
            </Touchable>
          );
        })}
      </View>
    </View>
  );
}

/**
 * The underline is 3 high and starts 2 below the tab's edge, so it covers the hairline under the
 * tabs and reaches 1 into the tab.
 */
const styles = StyleSheet.create({
  bar: { paddingVertical: 14 },
  tabs: {
    flexDirection: 'row',
    borderBottomWidth: SAFE_HAIRLINE_WIDTH,
    borderColor: COLORS.categoryTabBarUnderlayColor,
  },
  tab: { flex: 1, height: 30, alignItems: 'center', justifyContent: 'center' },
  label: { lineHeight: 16, textAlign: 'center' },
  active: { color: COLORS.yellow },
  underline: {
    position: 'absolute',
    bottom: -2,
    width: 48,
    height: 3,
    borderRadius: 1.5,
    backgroundColor: COLORS.yellow,
  },
});
