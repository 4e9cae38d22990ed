/*
 * Draws a row of category segments with a dark highlight behind the active one. The active
 * category comes from the parent, and a press just reports the segment's value, so the highlight
 * moves when the parent passes a new one.
 */
import { MENU_CATEGORY_OPTIONS, type PersonaCategory } from '@tarvo/core/domains/home/personas/categories';
import { useSprintfTranslation } from '@tarvo/core/language/useSprintfTranslation';
import { Typography } from '@tarvo/ui/atoms/Typography';
import { COLORS } from '@tarvo/ui/tokens/colors';
import { SPACINGS } from '@tarvo/ui/tokens/spacings';
import { Pressable, StyleSheet, View } from 'react-native';
import Animated, { useAnimatedStyle, withTiming } from 'react-native-reanimated';

/**
 * Sets both the segment width and the highlight's step, so the two stay aligned: position 2 gives
 * an offset of 170.
 */
const SEGMENT_WIDTH = 85;

/** Appears in its place, and slides from there. */
function Highlight({ position }: { position: number }) {
  const slid = useAnimatedStyle(
    () => ({ transform: [{ translateX: withTiming(position * SEGMENT_WIDTH, { duration: 150 }) }] }),
    [position],
  );
  return <Animated.View style={[styles.highlight, slid]} />;
}

interface CategorySwitchProps {
  active: PersonaCategory | null;
  onSelect(category: PersonaCategory): void;
}

/**
 * With active null the highlight is unmounted. Pressing the active segment still calls onSelect,
 * which lets the parent treat it as switching the category off.
 */
export function CategorySwitch({ active, onSelect }: CategorySwitchProps) {
  const { t } = useSprintfTranslation();
  return (
    <View style={styles.track}>
      {active && <Highlight position={MENU_CATEGORY_OPTIONS.findIndex(({ value }) => value === active)} />}
      {MENU_CATEGORY_OPTIONS.map(({ value, label }) => (
        <Pressable
          key={value}
          role="checkbox"
          aria-checked={value === active}
          onPress={() => onSelect(value)}
          style={styles.segment}
        >
          <Typography variant={value === active ? 'small5' : 'small1Bold'} numberOfLines={1}>
            {t(label)}
          </Typography>
        </Pressable>
      ))}
    </View>
  );
}

/**
 * The highlight is absolute and rendered before the segments, so it takes no room in the row and
 * lies beneath their labels.
 */
const styles = StyleSheet.create({
  track: {
    flexDirection: 'row',
    height: 36,
    marginBottom: SPACINGS.c06,
    borderRadius: 6,
    backgroundColor: COLORS.lightGray,
  },
  highlight: {
    position: 'absolute',
    width: SEGMENT_WIDTH,
    height: '100%',
    borderRadius: 6,
    backgroundColor: COLORS.darkBlue,
  },
  segment: { width: SEGMENT_WIDTH, alignItems: 'center', justifyContent: 'center' },
});
