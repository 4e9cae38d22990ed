/*
 * Puts a floating menu next to the burger button, with a category switch on top and the other
 * personas below. The parent holds the open state, the category and the persona, and presses are
 * reported to it. The one thing decided here is the direction: the button's place in the window is
 * measured, and the menu opens below or above it.
 */
import type { ContentfulPersona } from '@tarvo/api/records';
import type { PersonaCategory } from '@tarvo/core/domains/home/personas/categories';
import { normalizeImageURL } from '@tarvo/core/text/urls';
import { ImageWithFallback } from '@tarvo/ui/atoms/ImageWithFallback';
import { Touchable } from '@tarvo/ui/atoms/Touchable';
import { Typography } from '@tarvo/ui/atoms/Typography';
import { COLORS } from '@tarvo/ui/tokens/colors';
import { shadow } from '@tarvo/ui/tokens/shadow';
import { SPACINGS } from '@tarvo/ui/tokens/spacings';
import { useRef, useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import Animated, { ZoomIn } from 'react-native-reanimated';
import { BURGER_SIZE, BurgerButton } from './BurgerButton';
import { CategorySwitch } from './CategorySwitch';

const ROOM_TO_OPEN_DOWNWARDS = 300;
const POINTER_SIZE = 12;

interface PersonaMenuProps {
  selectedPersona: ContentfulPersona;
  personas: ContentfulPersona[];
  isVisible: boolean;
  toggleVisibility(isVisible: boolean): void;
  activeMenuCategory: PersonaCategory | null;
  onCategorySelect(category: PersonaCategory): void;
  onPersonaSelect(persona: ContentfulPersona): void;
}

/**
 * The selected persona is filtered out by id, so with a single persona the menu holds just the
 * category switch.
 */
export function PersonaListDropdownMenu({
  selectedPersona,
  personas,
  isVisible,
  ...props
}: PersonaMenuProps) {
  const { height } = useWindowDimensions();
  const anchor = useRef<View>(null);
  const [opensDownwards, setOpensDownwards] = useState(true);

  // Compares the room from the button's top edge to the window's bottom with the threshold. In a
  // window 800 high, a top of 450 leaves 350 and opens downwards; a top of 520 leaves 280 and
  // opens upwards. The result arrives in a callback, so the direction may be set after the current
  // render.
  const measure = () =>
    anchor.current?.measureInWindow((_x, top) => setOpensDownwards(height - top > ROOM_TO_OPEN_DOWNWARDS));

  // Measures again on each press, because scrolling moves the button without a layout event.
  function toggle() {
    measure();
    props.toggleVisibility(!isVisible);
  }

  // Turning off collapsable keeps a native view on Android, which the measurement needs.
  return (
    <View ref={anchor} onLayout={measure} collapsable={false}>
      <BurgerButton isOpen={isVisible} toggle={toggle} />
      {isVisible && (
        <Animated.View
          entering={ZoomIn.duration(150)}
          style={[styles.menu, opensDownwards ? styles.below : styles.above]}
        >
          <View style={[styles.pointer, { [opensDownwards ? 'top' : 'bottom']: -POINTER_SIZE / 2 }]} />
          <CategorySwitch active={props.activeMenuCategory} onSelect={props.onCategorySelect} />
          {personas
            .filter(({ id }) => id !== selectedPersona.id)
            .map((persona) => (
              <Touchable key={persona.id} onPress={() => props.onPersonaSelect(persona)} style={styles.row}>
                <ImageWithFallback
                  source={{ uri: normalizeImageURL(persona.icon?.url) }}
                  size={20}
                  resizeMode="contain"
                  isShowFallback={false}
                />
                <Typography variant="small1Bold" style={styles.name}>
                  {persona.persona}
                </Typography>
              </Touchable>
            ))}
        </Animated.View>
      )}
    </View>
  );
}

/**
 * The menu clears the button by the pointer's size: 41 + 12 = 53. The pointer is a square turned
 * by 45 degrees, half outside the menu's edge, and its right offset of (41 - 12) / 2 = 14.5
 * centres it on the button.
 */
const styles = StyleSheet.create({
  menu: {
    position: 'absolute',
    right: 0,
    width: 190,
    padding: SPACINGS.c10,
    borderRadius: 8,
    backgroundColor: COLORS.white,
    boxShadow: shadow({ offset: [2, 0], radius: 6 }),
  },
  below: { top: BURGER_SIZE + POINTER_SIZE },
  above: { bottom: BURGER_SIZE + POINTER_SIZE },
  pointer: {
    position: 'absolute',
    right: (BURGER_SIZE - POINTER_SIZE) / 2,
    width: POINTER_SIZE,
    height: POINTER_SIZE,
    backgroundColor: COLORS.white,
    transform: [{ rotate: '45deg' }],
  },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: SPACINGS.c10,
    minHeight: 42,
    paddingHorizontal: SPACINGS.c04,
  },
  name: { flex: 1 },
});
