/*
 * Finds titles, brands, facility cards and bus routes by name for the search. The matching
 * compares normalized texts, so the query can be in another language than the one on screen. Cards
 * and buses are matched across the lists of each language and then taken from the list of the
 * current one, joined by page id and position or by route number.
 */
import type { BusRoute, ContentfulPage } from '@tarvo/api/records';
import type { TranslationKey } from '@tarvo/i18n/keys';
import { translate } from '../../language/engine';
import { type BackendLanguage, SUPPORTED_LANGUAGES } from '../../language/languages';
import { compareTexts } from '../../lists/alphabeticalSorter';
import type { PerLanguage } from '../../startup/referenceSource';
import { normalizeCode } from '../../text/codes';
import { isInAnyName, normalizeString } from '../../text/wordSearch';
import type { BrandCategory } from '../shops/brandCategories';
import type { ShopSummary } from '../shops/shopSummaries';

// Each search here matches the names of every stored language, and answers in the current one.

const FACILITY_PAGE_IDS = [
  'services_and_facilities',
  'service_and_facilities_ancillary_passenger_services',
  'service_and_facilities_medical_services',
  'service_and_facilities_phone_and_internet',
  'service_and_facilities_post_and_courier',
  'service_and_facilities_print_and_document',
  'service_and_facilities_currency_and_banking',
  'service_and_facilities_baggage_services',
  'service_and_facilities_child_care',
  'service_and_facilities_enquiries',
  'service_and_facilities_prayer_rooms',
  'service_and_facilities_refresh_and_relax',
  'service_and_facilities_airline_lounges',
];

/** The earliest place of the query in any loaded translation of the key, if it is in one. */
export function matchIndexInTitles(query: string, key: TranslationKey) {
  // Getting the key itself back means that there is no translation. Such a language is skipped, or
  // the query could match the text of the key.
  const places = SUPPORTED_LANGUAGES.flatMap((language) => {
    try {
      const title = translate(key, language);
      return title === key ? [] : normalizeString(title).indexOf(normalizeString(query));
    } catch (error) {
      // A failure in one language only loses that language's title.
      console.warn(`Error getting translation for ${language}:`, error);
      return [];
    }
  }).filter((place) => place >= 0);
  // Math.min of nothing would be Infinity, so no match has to be told apart first.
  return places.length > 0 ? Math.min(...places) : undefined;
}

/** The position is the brand's among those of its category. */
export const findBrands = (query: string, summaries: ShopSummary[], category: BrandCategory) =>
  summaries
    .filter(({ brandCategory }) => brandCategory.toLowerCase().includes(category.toLowerCase()))
    .map((brand, position) => ({ brand, position }))
    .filter(({ brand }) => isInAnyName(query, brand.brandAllLangNames));

/** Pages are joined by id, since each language's list is fetched by itself. Sections and cards have none. */
export function findFacilityCards(
  query: string,
  pages: PerLanguage<ContentfulPage[] | null>,
  language: BackendLanguage,
) {
  const everyLanguage = Object.values(pages).flatMap((list) => list ?? []);
  // Only pages in the current language can be answered with, so without its list there are no
  // cards.
  const facilityPages = (pages[language] ?? []).filter(({ id }) => FACILITY_PAGE_IDS.includes(id));

  return facilityPages.flatMap((page, pageIndex) => {
    const versions = everyLanguage.filter(({ id }) => id === page.id);
    return (page.sections ?? []).flatMap((section, sectionIndex) =>
      (section.cardItems ?? []).flatMap((card, cardIndex) => {
        // Cards are paired by their indexes, which holds only while each language lists sections
        // and cards in the same order. For position 0-2-1 it compares the title of card 1 in
        // section 2 of each version of page 0. A version without that card gives undefined.
        const titles = versions.map(
          ({ sections }) => sections?.[sectionIndex]?.cardItems?.[cardIndex]?.title,
        );
        // The page index counts the facility pages left after filtering, not the whole list.
        const position = `${pageIndex}-${sectionIndex}-${cardIndex}`;
        return isInAnyName(query, titles) ? [{ card, position }] : [];
      }),
    );
  });
}

export function searchBuses(
  query: string,
  buses: PerLanguage<{ busRoutes?: BusRoute[] } | null>,
  language: BackendLanguage,
) {
  // An empty text is contained in any string, so a blank query would otherwise match the routes by
  // number.
  if (!normalizeString(query)) return [];
  // Collects route numbers first, since a terminus may match in a language other than the current
  // one. The number then leads to the same route in the current list.
  const matchedNumbers = Object.values(buses)
    .flatMap((data) => data?.busRoutes ?? [])
    .filter(
      (bus) =>
        normalizeCode(bus.routeNumber).includes(normalizeCode(query)) ||
        isInAnyName(query, [bus.toAirportTerminus, bus.fromAirportTerminus]),
    )
    .map(({ routeNumber }) => routeNumber);
  // The filter makes a new array, so sorting in place leaves the stored routes in their order.
  return (buses[language]?.busRoutes ?? [])
    .filter(({ routeNumber }) => matchedNumbers.includes(routeNumber))
    .sort((a, b) => compareTexts(a.routeNumber, b.routeNumber));
}
