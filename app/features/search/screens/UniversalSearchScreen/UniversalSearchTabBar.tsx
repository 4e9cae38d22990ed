/*
 * Draws a horizontally scrolling strip of tabs and reports presses to its parent. The parent owns
 * the selection: a press goes out through setSelectedTab and comes back as selectedTab, which
 * restyles the tabs and scrolls the strip. Each tab records its left edge in a ref when it is laid
 * out, and the scroll effect reads that ref.
 */
import { useLogItemTap } from '@tarvo/core/analytics/useLogTap';
import { keyboard } from '@tarvo/platform/keyboard';
import { Touchable } from '@tarvo/ui/atoms/Touchable';
import { Typography } from '@tarvo/ui/atoms/Typography';
import { COLORS } from '@tarvo/ui/tokens/colors';
import { SPACINGS } from '@tarvo/ui/tokens/spacings';
import { useEffect, useRef } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import type { UniversalSearchTab } from './useSearchTabs';

/** How much of the tabs before the selected one stays in sight. */
const LEAD_IN = 120;

interface UniversalSearchTabBarProps {
  tabItems: UniversalSearchTab[];
  /**
   * An index into tabItems, not a tab id.
   */
  selectedTab: number;
  setSelectedTab(index: number): void;
}

export function UniversalSearchTabBar({ tabItems, selectedTab, setSelectedTab }: UniversalSearchTabBarProps) {
  const logItemTap = useLogItemTap();
  const strip = useRef<ScrollView>(null);
  // The left edge of each tab by index. A ref is enough because only the scroll effect reads it,
  // so a new measurement causes no render.
  const tabStarts = useRef<number[]>([]);

  // "View more" can select a tab that lies beyond the edge.
  useEffect(() => {
    // A tab that starts at 300 scrolls the strip to 180. One that starts at 50 would give -70, so
    // the strip stops at 0. A tab without a measurement counts as starting at 0.
    strip.current?.scrollTo({ x: Math.max((tabStarts.current[selectedTab] ?? 0) - LEAD_IN, 0) });
  }, [selectedTab]);

  function select({ testID, name, category }: UniversalSearchTab, index: number) {
    keyboard.dismiss();
    setSelectedTab(index);
    logItemTap('universalSearchTabClick', { Id: testID, Name: name, Category: category });
  }

  return (
    <ScrollView
      ref={strip}
      horizontal
      role="tablist"
      showsHorizontalScrollIndicator={false}
      keyboardDismissMode="on-drag"
      keyboardShouldPersistTaps="handled"
      contentContainerStyle={styles.tabs}
    >
      {tabItems.map((tab, index) => {
        const isSelected = index === selectedTab;
        return (
          <Touchable
            key={tab.id}
            role="tab"
            aria-selected={isSelected}
            onPress={() => select(tab, index)}
            onLayout={({ nativeEvent }) => {
              tabStarts.current[index] = nativeEvent.layout.x;
            }}
            style={[styles.tab, isSelected && styles.selectedTab]}
            testID={tab.testID}
          >
            <Typography
              variant={isSelected ? 'button2' : 'button5'}
              style={{ color: isSelected ? COLORS.yellow : COLORS.white }}
            >
              {tab.name}
            </Typography>
          </Touchable>
        );
      })}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  tabs: { paddingHorizontal: SPACINGS.c08, paddingTop: SPACINGS.c04 },
  tab: { padding: SPACINGS.c12, borderBottomWidth: 3, borderBottomColor: 'transparent' },
  selectedTab: { borderBottomColor: COLORS.yellow },
});
