/*
 * Lays the tab buttons, their arc and the banners that must clear them over the current screen.
 * The bar measures its own height into a shared atom, and that height plus the bottom inset places
 * the chatbot button, the connection banner and the snackbars. A press is turned into a `tabPress`
 * event and goes no further here; the navigator's listeners act on it.
 */
import type { BottomTabBarProps } from '@react-navigation/bottom-tabs';
import { useCachedSafeAreaInsets } from '@tarvo/ui/hooks/useCachedSafeAreaInsets';
import { useChatbotEnabled } from '@tarvo/ui/hooks/useChatbotEnabled';
import { useIsFirstPress } from '@tarvo/ui/hooks/useIsFirstPress';
import { tabBarHeightAtom } from '@tarvo/ui/molecules/TabBar/tabBarHeightAtom';
import { InternetCheck } from '@tarvo/ui/organisms/InternetCheck';
import { SnackbarHost } from '@tarvo/ui/providers/snackbar/SnackbarHost';
import { COLORS } from '@tarvo/ui/tokens/colors';
import { SPACINGS } from '@tarvo/ui/tokens/spacings';
import { useAtom } from 'jotai';
import { type LayoutChangeEvent, StyleSheet, View } from 'react-native';
import { BottomTabArc } from './BottomTabArc';
import { BOTTOM_TAB_SCREENS } from './bottomTabScreens';
import { CurvedTabBarButton } from './CurvedTabBarButton';
import { FloatingChatbotButton } from './FloatingChatbotButton';

const PRESS_LOCK_MS = 100;

/** Takes only the bottom inset in the layout; the rest is drawn over the tab's screen. */
export function CurvedTabBar({ state, navigation }: BottomTabBarProps) {
  const { bottom } = useCachedSafeAreaInsets();
  const [height, setHeight] = useAtom(tabBarHeightAtom);
  const isChatbotEnabled = useChatbotEnabled();
  // One gate serves the whole bar, so presses on two different tabs go through the same lock.
  const isFirstPress = useIsFirstPress(PRESS_LOCK_MS);

  function press(position: number) {
    if (!isFirstPress()) return;
    // The position found in `BOTTOM_TAB_SCREENS` is used as an index into the routes. That holds
    // because `BottomTab` builds its screens from the same array in the same order.
    navigation.emit({ type: 'tabPress', target: state.routes[position]?.key, canPreventDefault: true });
  }

  function measure({ nativeEvent: { layout } }: LayoutChangeEvent) {
    // A browser measures a covered screen as 0.
    if (layout.height > 0) setHeight(layout.height);
  }

  // With an inset of 34 and a height of 100 this gives 134. The bar itself sits at 33, one point
  // into the strip to hide the seam, so its top is at 133 and the banners just clear it.
  const aboveBar = { paddingBottom: height + bottom };
  return (
    <>
      {isChatbotEnabled && (
        <FloatingChatbotButton screen={state.routes[state.index]?.name} tabBarTop={height + bottom} />
      )}
      {height > 0 && <InternetCheck channel="tabBar" style={[aboveBar, styles.banner]} />}
      <SnackbarHost channel="tabBar" style={aboveBar} />
      <View style={[styles.strip, { height: bottom }]} />
      <View style={[styles.bar, { bottom: bottom - 1 }]} onLayout={measure}>
        <BottomTabArc />
        <View role="tablist" style={styles.row}>
          {BOTTOM_TAB_SCREENS.map((tab, position) => (
            <CurvedTabBarButton
              key={tab.name}
              tab={tab}
              active={position === state.index}
              onPress={() => press(position)}
            />
          ))}
        </View>
      </View>
    </>
  );
}

/**
 * `box-none` lets touches on the bar's own empty area reach the screen behind it, while the
 * buttons still take theirs.
 */
const styles = StyleSheet.create({
  banner: { paddingTop: 0 },
  strip: { backgroundColor: COLORS.navigationBar },
  bar: { position: 'absolute', left: 0, right: 0, zIndex: 1, pointerEvents: 'box-none' },
  row: {
    flexDirection: 'row',
    marginTop: -3,
    paddingHorizontal: '2%',
    paddingBottom: SPACINGS.c10,
    backgroundColor: COLORS.navigationBar,
  },
});
