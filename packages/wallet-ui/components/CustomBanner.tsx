/*
 * Shows a short or a long content and animates the height between them. Both contents are also
 * laid out in an invisible layer, whose layout events supply their natural heights. `measure`
 * records these and keeps the visible area in step, while `handleToggle` swaps the content and
 * animates to the height already recorded for the other one.
 */
import { type ReactNode, useRef, useState } from 'react';
import { type LayoutChangeEvent, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import Animated, { Easing, useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import { useT } from '../texts/translate';
import { useTheme } from '../theme/theme';
import { DimmingButton } from './DimmingButton';
import { WalletText } from './WalletText';

interface CustomBannerProps {
  collapsedContent: ReactNode;
  expandedContent: ReactNode;
  style?: StyleProp<ViewStyle>;
  /** Read only when the banner is first shown. */
  expanded?: boolean;
}

const MARGIN = 16;

export function CustomBanner({
  collapsedContent,
  expandedContent,
  style,
  expanded = false,
}: CustomBannerProps) {
  const t = useT();
  const { colors } = useTheme().theme;
  const [isExpanded, setIsExpanded] = useState(expanded);
  // A ref, since a new measurement need not cause a render; the visible height lives in the shared
  // value.
  const heights = useRef({ collapsed: 0, expanded: 0 });
  const height = useSharedValue(0);
  const visibleArea = useAnimatedStyle(() => ({ height: height.get() }));

  /** The shown content is never clipped: its texts may grow, and the window may get narrower. */
  const measure =
    (content: 'collapsed' | 'expanded') =>
    ({ nativeEvent: { layout } }: LayoutChangeEvent) => {
      // An empty measurement must not overwrite a usable height, or the visible area would
      // collapse.
      if (layout.height <= 0) return;
      heights.current[content] = layout.height;
      // True when the measured content is the one on show: collapsed gives false === false. The
      // height is then set at once, without animation; the other content's height is just kept for
      // the next toggle.
      if (isExpanded === (content === 'expanded')) height.set(layout.height);
    };

  // `isExpanded` still has its old value throughout this function, so an expanded banner heads for
  // the collapsed height. The content changes at once while the height takes 300 ms, and the
  // clipped area hides what does not fit yet.
  function handleToggle() {
    setIsExpanded(!isExpanded);
    const target = heights.current[isExpanded ? 'collapsed' : 'expanded'];
    height.set(withTiming(target, { duration: 300, easing: Easing.inOut(Easing.ease) }));
  }

  // Each content is mounted in the measuring layer, and the one on show a second time, so content
  // with state or effects of its own would run twice. The layer is positioned absolutely and adds
  // nothing to the banner's height.
  return (
    <View style={[styles.banner, { backgroundColor: colors.backgroundNeutralSecondary }, style]}>
      <View aria-hidden style={styles.measuringLayer}>
        <View onLayout={measure('collapsed')}>{collapsedContent}</View>
        <View onLayout={measure('expanded')}>{expandedContent}</View>
      </View>
      <Animated.View style={[styles.clipped, visibleArea]}>
        {isExpanded ? expandedContent : collapsedContent}
      </Animated.View>
      <DimmingButton aria-expanded={isExpanded} hitSlop={12} style={styles.toggle} onPress={handleToggle}>
        <WalletText variant="strong" color="textBrandDefault" style={styles.underlined}>
          {t(isExpanded ? 'showLess' : 'showMore')}
        </WalletText>
      </DimmingButton>
    </View>
  );
}

const styles = StyleSheet.create({
  banner: { width: '100%', padding: MARGIN, borderRadius: 8, overflow: 'hidden' },
  // With the banner's margins, so that texts wrap here as they do where they are seen.
  measuringLayer: {
    position: 'absolute',
    left: 0,
    right: 0,
    paddingHorizontal: MARGIN,
    opacity: 0,
    pointerEvents: 'none',
  },
  clipped: { overflow: 'hidden' },
  toggle: { alignSelf: 'flex-start', marginTop: 8 },
  underlined: { textDecorationLine: 'underline' },
});
