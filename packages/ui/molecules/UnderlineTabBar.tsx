/*
 * Draws text tabs in a row with a line that slides under the selected one. The selection is the
 * caller's: a press goes out through onChange and returns as selectedTab. Tabs report their places
 * on layout, these are kept by item value, and the line takes its width and offset from the
 * selected one. A change of language remounts the inner component, which forgets the places and
 * reports the first tab again.
 */
import { useSprintfTranslation } from '@tarvo/core/language/useSprintfTranslation';
import { useEffect, useEffectEvent, useState } from 'react';
import {
  type LayoutRectangle,
  type StyleProp,
  StyleSheet,
  type TextStyle,
  View,
  type ViewStyle,
} from 'react-native';
import Animated, { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import { Touchable } from '../atoms/Touchable';
import { Typography } from '../atoms/Typography';
import { COLORS } from '../tokens/colors';
import { SPACINGS } from '../tokens/spacings';
import type { LabelledOption } from './TabBar/labelledOption';

const SLIDE = { duration: 100 };

interface UnderlineTabBarProps<Item extends LabelledOption> {
  tabItems: readonly Item[];
  selectedTab: Item | undefined;
  /**
   * When false, no sliding line is rendered; the selected tab gets focusedLineStyles itself, or a
   * black bottom border, and underlineColor has no effect.
   */
  hasAnimation?: boolean;
  textStyles?: StyleProp<TextStyle>;
  focusedTextStyles?: StyleProp<TextStyle>;
  focusedLineStyles?: StyleProp<ViewStyle>;
  containerStyles?: StyleProp<ViewStyle>;
  underlineColor?: string;
  /** Also called with the first item, if any, on first showing and after a change of language. */
  onChange?(item: Item | undefined): void;
}

function Underline({ under, style }: { under?: LayoutRectangle; style: StyleProp<ViewStyle> }) {
  const target = under?.x ?? 0;
  // Starts at 0, so a line that first belongs to a later tab slides in from the left edge. Only
  // the offset is animated; the width changes at once.
  const offset = useSharedValue(0);
  // Depends on the number and not on the layout object, so a new layout with the same x doesn't
  // restart the slide.
  useEffect(() => offset.set(withTiming(target, SLIDE)), [target, offset]);
  const slid = useAnimatedStyle(() => ({ transform: [{ translateX: offset.get() }] }));
  return <Animated.View style={[styles.underline, { width: under?.width ?? 0 }, style, slid]} />;
}

function Tabs<Item extends LabelledOption>({
  tabItems,
  selectedTab,
  hasAnimation = true,
  textStyles,
  focusedTextStyles = styles.focusedText,
  focusedLineStyles,
  containerStyles,
  underlineColor = COLORS.black,
  onChange,
}: UnderlineTabBarProps<Item>) {
  const { i18n } = useSprintfTranslation();
  // Values must be unique within tabItems: two tabs sharing one would overwrite each other's place
  // and both count as selected. Tabs report one after another, so each adds its entry to the
  // latest record.
  const [layouts, setLayouts] = useState<Record<string, LayoutRectangle>>({});

  // An effect event sees the latest props without being a dependency, so a new onChange or
  // tabItems doesn't trigger another report.
  const selectFirst = useEffectEvent(() => onChange?.(tabItems[0]));
  // Runs on mounting whatever selectedTab is, so a caller that begins with a later tab is told the
  // first one too. The void keeps a value returned by onChange from being taken for a cleanup
  // function.
  useEffect(() => void selectFirst(), []);

  return (
    <View role="tablist" style={[styles.row, containerStyles]}>
      {tabItems.map((item, index) => {
        const isSelected = item.value === selectedTab?.value;
        const label = i18n.t(item.label);
        return (
          <Touchable
            // A browser reports no layout for a tab that merely moves, so a moved tab is made anew.
            key={`${item.value}:${index}/${tabItems.length}`}
            role="tab"
            aria-selected={isSelected}
            aria-label={label}
            isActiveOpacityDisabled
            onPress={() => onChange?.(item)}
            onLayout={({ nativeEvent: { layout } }) => {
              // A browser measures a covered screen as empty.
              if (layout.width > 0) setLayouts((known) => ({ ...known, [item.value]: layout }));
            }}
            style={[styles.tab, isSelected && !hasAnimation && (focusedLineStyles ?? styles.markedInPlace)]}
            testID={item.testID}
          >
            <Typography variant="body4" style={[textStyles, isSelected && focusedTextStyles]}>
              {label}
            </Typography>
          </Touchable>
        );
      })}
      {hasAnimation && (
        <Underline
          under={selectedTab && layouts[selectedTab.value]}
          style={[{ backgroundColor: underlineColor }, focusedLineStyles]}
        />
      )}
    </View>
  );
}

/** Text tabs with a line under the selected one. A change of language starts them afresh. */
export function UnderlineTabBar<Item extends LabelledOption>(props: UnderlineTabBarProps<Item>) {
  const { i18n } = useSprintfTranslation();
  // Labels change their length with the language, so the measured places go together with the old
  // component.
  return <Tabs key={i18n.resolvedLanguage} {...props} />;
}

/**
 * The underline is out of the flow: space-between spreads only the tabs, and with left at 0 its
 * translateX can be a tab's x.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', justifyContent: 'space-between' },
  tab: { alignItems: 'center', paddingBottom: SPACINGS.c05 },
  focusedText: { color: COLORS.black },
  markedInPlace: { borderBottomWidth: 2, borderBottomColor: COLORS.black },
  underline: { position: 'absolute', left: 0, bottom: 0, height: 2 },
});
