/*
 * Switches between a row of persona cards and the page of the chosen persona, which has a name
 * chip, an optional menu and the persona's carousels. The persona and category come from a shared
 * hook, and each choice is saved through it, so saving is what redraws the page. Whether the menu
 * is open is the only state held here. Choices are also logged, with different events for cards
 * and menu.
 */
import type { ContentfulPersona } from '@tarvo/api/records';
import type { ClickName } from '@tarvo/core/analytics/itemClickTable';
import type { EventParams } from '@tarvo/core/analytics/requests';
import { useLogTap } from '@tarvo/core/analytics/useLogTap';
import { useTrackingHelper } from '@tarvo/core/analytics/useTrackingHelper';
import type { PersonaCategory } from '@tarvo/core/domains/home/personas/categories';
import { usePersonaData } from '@tarvo/core/domains/home/personas/usePersonaData';
import { Typography } from '@tarvo/ui/atoms/Typography';
import { COLORS } from '@tarvo/ui/tokens/colors';
import { SPACINGS } from '@tarvo/ui/tokens/spacings';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { CategoryList } from './CategoryList';
import { PersonaCarouselList, type PersonaLinks } from './PersonaCarouselList';
import { PersonaListDropdownMenu } from './PersonaListDropdownMenu';

const EMPTY_HEIGHT = 232;
/**
 * Used to reserve height in advance, so it should follow the height a carousel row really takes.
 */
const HEIGHT_PER_CAROUSEL = 295;

interface PersonaPageProps extends PersonaLinks {
  personas: ContentfulPersona[];
  hasMenu: boolean;
  isBookmarkedFlight: boolean;
}

/** The personas to choose from, or the carousels of the chosen one. */
export function PersonaPage({ personas, hasMenu, isBookmarkedFlight, ...links }: PersonaPageProps) {
  const { logItemClick } = useTrackingHelper();
  const logTap = useLogTap();
  const { selectedPersonaData, saveSelectedPersona, clearCategory } = usePersonaData();
  const { persona: chosen, category } = selectedPersonaData;
  // Kept here rather than in the menu, so it survives while hasMenu is false and the menu is
  // unmounted.
  const [isMenuOpen, setIsMenuOpen] = useState(false);
  const flight_tracked = String(isBookmarkedFlight);

  const logSelection = (clickEventName: ClickName, eventParams: EventParams) =>
    logItemClick({ firebase: { clickEventName, eventType: 'selected', eventParams } });

  function chooseFromCards(persona: ContentfulPersona) {
    saveSelectedPersona(persona, category, true);
    logSelection('personaCardSelected', { persona: persona.persona });
  }

  // Keeps the current category for the new persona. The menu is closed directly, not through
  // toggleMenu, so no close event is logged for a choice.
  function chooseFromMenu(persona: ContentfulPersona) {
    saveSelectedPersona(persona, category, true);
    logSelection('personaListDropdownMenuType', { persona_filter_tap: persona.id, flight_tracked });
    setIsMenuOpen(false);
  }

  // Choosing the active category again clears it, and another one replaces it under the same
  // persona. The event is logged in both cases and doesn't tell them apart.
  function toggleCategory(persona: ContentfulPersona, type: PersonaCategory) {
    if (type === category) clearCategory(true);
    else saveSelectedPersona(persona, type, true);
    logSelection('personaListDropdownMenuFilter', { type, flight_tracked });
  }

  // Logs closing but not opening.
  function toggleMenu(isOpen: boolean) {
    if (!isOpen) logTap('personaListDropdownMenuFilterClose');
    setIsMenuOpen(isOpen);
  }

  // The hooks all sit above this early return, because their order must be the same on each
  // render.
  if (!chosen) {
    return (
      <View style={{ minHeight: EMPTY_HEIGHT }}>
        <CategoryList personas={personas} onPersonaSelect={chooseFromCards} />
      </View>
    );
  }

  const carousels = chosen.carousels.filter(({ items }) => items.length > 0);
  // Three carousels reserve 885 points. With none the product is 0, which is falsy, so the empty
  // height applies.
  return (
    <View style={{ minHeight: carousels.length * HEIGHT_PER_CAROUSEL || EMPTY_HEIGHT }}>
      <View style={styles.bar}>
        <View style={styles.chip}>
          <Typography variant="small1Bold" numberOfLines={1}>
            {chosen.persona}
          </Typography>
        </View>
        {hasMenu && (
          <PersonaListDropdownMenu
            selectedPersona={chosen}
            personas={personas}
            isVisible={isMenuOpen}
            toggleVisibility={toggleMenu}
            activeMenuCategory={category}
            onCategorySelect={(type) => toggleCategory(chosen, type)}
            onPersonaSelect={chooseFromMenu}
          />
        )}
      </View>
      {carousels.map((carousel) => (
        // Each new choice starts the rows at their first card.
        <PersonaCarouselList
          {...links}
          key={`${chosen.id}/${category}/${carousel.id}`}
          carousel={carousel}
          selectedCategory={category}
        />
      ))}
    </View>
  );
}

/**
 * The menu hangs out of the bar over the carousels, which are rendered later and would otherwise
 * cover it; the zIndex lifts the bar above them.
 */
const styles = StyleSheet.create({
  bar: {
    zIndex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: SPACINGS.c10,
    marginHorizontal: SPACINGS.c20,
    marginBottom: SPACINGS.c10,
  },
  chip: {
    flexShrink: 1,
    paddingVertical: SPACINGS.c08,
    paddingHorizontal: SPACINGS.c15,
    borderRadius: 17,
    backgroundColor: COLORS.white,
  },
});
