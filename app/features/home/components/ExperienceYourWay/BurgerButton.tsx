/*
 * Draws the square menu button, whose icon and expanded state follow the isOpen flag kept by the
 * parent.
 */
import { useSprintfTranslation } from '@tarvo/core/language/useSprintfTranslation';
import { Picture } from '@tarvo/ui/atoms/Picture';
import { TEST_IDS } from '@tarvo/ui/testIds';
import { COLORS } from '@tarvo/ui/tokens/colors';
import { Pressable, StyleSheet } from 'react-native';
import Animated, { useAnimatedStyle, withTiming } from 'react-native-reanimated';

/**
 * Exported because the dropdown menu computes its offset and its pointer position from it.
 */
export const BURGER_SIZE = 41;

export function BurgerButton({ isOpen, toggle }: { isOpen: boolean; toggle(): void }) {
  const { t } = useSprintfTranslation();
  // On opening, the scale runs from 1 through 0 to -1 in 200 ms, so the icon folds flat halfway
  // and ends mirrored top to bottom. Its name changes at once, on render.
  const flipped = useAnimatedStyle(
    () => ({ transform: [{ scaleY: withTiming(isOpen ? -1 : 1, { duration: 200 }) }] }),
    [isOpen],
  );

  return (
    <Pressable
      role="button"
      aria-label={t('home_persona_menu_label')}
      aria-expanded={isOpen}
      onPress={() => toggle()}
      style={styles.button}
      testID={TEST_IDS.carouselList.BURGER_BUTTON}
    >
      <Animated.View style={flipped}>
        <Picture name={isOpen ? 'icClose/icClose' : 'icMenu/icMenu'} size={30} tint={COLORS.darkBlue} />
      </Animated.View>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  button: {
    width: BURGER_SIZE,
    height: BURGER_SIZE,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 8,
    backgroundColor: COLORS.white,
  },
});
