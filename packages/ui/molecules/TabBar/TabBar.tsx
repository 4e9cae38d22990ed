/*
 * Draws a row of chips and turns a tap on one into a fixed sequence: report it, dismiss the
 * keyboard, pass the index up, run the item's own action. The row keeps no selection itself; a
 * chip becomes active only when the caller sends back a new selectedTab.
 */
import type { ClickName } from '@tarvo/core/analytics/itemClickTable';
import type { KnownOrOther } from '@tarvo/core/analytics/requests';
import { useTrackingHelper } from '@tarvo/core/analytics/useTrackingHelper';
import { keyboard } from '@tarvo/platform/keyboard';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { SPACINGS } from '../../tokens/spacings';
import { TabBarItem } from './TabBarItem';

export interface TabItem {
  /** Already translated. */
  name: string;
  onPress(): void;
  testID?: string;
  /** The name under which a tap is reported. Without it, nothing is. */
  category?: KnownOrOther<ClickName>;
}

interface TabBarProps {
  tabItems: readonly TabItem[];
  /**
   * An index outside tabItems, such as -1, leaves every chip inactive.
   */
  selectedTab: number;
  setSelectedTab(index: number): void;
  tabBarStyle?: StyleProp<ViewStyle>;
}

/** A row of chips, of which one is selected. */
export function TabBar({ tabItems, selectedTab, setSelectedTab, tabBarStyle }: TabBarProps) {
  const { logItemClick } = useTrackingHelper();

  function select({ name, category, onPress }: TabItem, index: number) {
    // Called for items without a category too, with clickEventName undefined. The parameter
    // carries the shown name, so its value follows the language.
    logItemClick({
      firebase: { clickEventName: category, eventType: 'tap', eventParams: { category: name } },
    });
    keyboard.dismiss();
    // A tap on the chip already selected comes through here as well.
    setSelectedTab(index);
    onPress();
  }

  return (
    <View role="tablist" style={[styles.row, tabBarStyle]}>
      {tabItems.map((item, index) => (
        <TabBarItem
          key={index}
          name={item.name}
          active={index === selectedTab}
          onPress={() => select(item, index)}
          testID={item.testID}
        />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({ row: { flexDirection: 'row', gap: SPACINGS.c08, margin: SPACINGS.c20 } });
