/*
 * Puts a TabBar into a horizontal scroller and fixes the bar's style, which callers therefore
 * cannot pass.
 */
import { TabBar } from '@tarvo/ui/molecules/TabBar/TabBar';
import { COLORS } from '@tarvo/ui/tokens/colors';
import type { ComponentProps } from 'react';
import { ScrollView, StyleSheet } from 'react-native';

interface TabStripProps extends Omit<ComponentProps<typeof TabBar>, 'tabBarStyle'> {
  testID?: string;
}

/** Category tabs on the dark band, which scroll when a language's labels are too wide. */
export function TabStrip({ testID, ...tabs }: TabStripProps) {
  // With taps set to 'handled', a tab reacts to the first tap even while the keyboard is open.
  return (
    <ScrollView
      horizontal
      showsHorizontalScrollIndicator={false}
      keyboardShouldPersistTaps="handled"
      style={styles.band}
      testID={testID}
    >
      <TabBar {...tabs} tabBarStyle={styles.tabs} />
    </ScrollView>
  );
}

/**
 * A ScrollView grows and shrinks by default; both are off to keep the band as high as its tabs.
 */
const styles = StyleSheet.create({
  band: { flexGrow: 0, flexShrink: 0, backgroundColor: COLORS.darkBlue },
  tabs: { marginTop: 0 },
});
