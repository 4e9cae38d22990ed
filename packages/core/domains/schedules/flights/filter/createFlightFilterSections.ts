/*
 * Builds the sections of the flight filter with the items that each one offers. Airports and
 * airlines come from the metadata of the chosen language, sorted and enriched with their names in
 * the other backend languages, so that a search can find them by any of those. Terminals and
 * statuses come from fixed lists whose labels are translated here, the statuses after the remote
 * configurations have hidden some. The time range has a section but no items, since it is held as
 * minutes and not as picked codes.
 */
import type { Airline, Airport, Switches } from '@tarvo/api/records';
import { partition, sortBy, uniqBy } from 'es-toolkit';
import {
  BACKEND_LANGUAGES,
  type BackendLanguage,
  FALLBACK_LANGUAGE,
  LANGUAGES_CODES,
  type LanguageCode,
} from '../../../../language/languages';
import type { Translate } from '../../../../language/useSprintfTranslation';
import { hasChineseCharacter, normalizeString } from '../../../../text/wordSearch';
import type { MetaByLanguage } from '../../../timetables/metaAtom';
import type { FilterListItem, FlightFilterSection } from '../../filterSections';
import {
  type FixedFilterItem,
  FLIGHT_FILTER_TERMINAL_ITEMS,
  getVisibleFlightStatusItems,
  getVisibleOperationalStatusItems,
} from './filterItems';

type Meta<Entry> = MetaByLanguage<Entry> | null | undefined;

interface SectionSources {
  translate: Translate;
  lang?: BackendLanguage;
  airportMeta?: Meta<Airport>;
  airlineMeta?: Meta<Airline>;
  flightStatusConfig?: Switches;
  operationalStatusConfig?: Switches;
  /** Without it, the fixed items are found only in the current language. */
  getFixedTranslation?(language: LanguageCode): Translate;
}

/** Texts that differ only in case, accents or surrounding blanks count as one. */
const distinctTexts = (texts: (string | null | undefined)[]) =>
  uniqBy(
    texts.map((text) => text?.trim() ?? ''),
    normalizeString,
  ).filter(normalizeString);

/**
 * A language without metadata or without this code adds nothing, so the result may be shorter than
 * the list of languages, or empty.
 */
const acrossLocales = <Entry>(meta: Meta<Entry>, iata: string) =>
  BACKEND_LANGUAGES.flatMap((language) => meta?.[language]?.[iata] ?? []);

/**
 * The first spelling wins: "Alder" in English and "ALDER" in another language leave only "Alder".
 */
const namesAcrossLocalesForIata = (meta: Meta<Airport | Airline>, iata: string) =>
  distinctTexts(acrossLocales(meta, iata).map(({ name }) => name));

/**
 * Kept apart from the names because a city or country is shared by many airports and must not
 * single one out as an exact match.
 */
const namesAcrossLocalesForIataLocation = (meta: Meta<Airport>, iata: string) =>
  distinctTexts(
    acrossLocales(meta, iata).flatMap(({ city, country }) => [
      city,
      country?.name,
      ...(country?.keywordMapping ?? []),
    ]),
  );

/** The filter compares IATA codes, so an entry without one cannot be an item. */
function sortedByEnglishName<Entry extends Airport | Airline>(meta: Meta<Entry>, lang: BackendLanguage) {
  // The sort key is the English name, then the name in the chosen language, then the code. `||` is
  // needed rather than `??`, so that a blank name falls through to the next choice as a missing
  // one does.
  const keyed = Object.values(meta?.[lang] ?? {}).flatMap((entry) => {
    const { iata, name } = entry;
    return iata ? { entry, iata, key: normalizeString(meta?.en?.[iata]?.name?.trim() || name || iata) } : [];
  });
  // The keys are normalized, so "Élan" sorts among the names with a plain E and not after Z.
  return sortBy(keyed, ['key']);
}

/**
 * `partition` keeps the order inside both groups, so this must run after the sort by English name.
 */
const sortByExistChineseName = <Item extends { entry: Airport | Airline }>(items: Item[]) =>
  partition(items, ({ entry }) => hasChineseCharacter(entry.name)).flat();

/**
 * The fields from `detailsOf` are spread last and would replace the common ones of the same name.
 */
function itemsOf<Entry extends Airport | Airline>(
  meta: Meta<Entry>,
  lang: BackendLanguage,
  detailsOf: (entry: Entry, iata: string) => Partial<FilterListItem>,
): FilterListItem[] {
  const sorted = sortedByEnglishName(meta, lang);
  // A Chinese list can contain names that were left in Latin letters; those go to the end.
  return (lang.startsWith('zh') ? sortByExistChineseName(sorted) : sorted).map(({ entry, iata }) => ({
    label: entry.name || iata,
    code: iata,
    subCode: entry.icao ?? undefined,
    searchMatchTexts: namesAcrossLocalesForIata(meta, iata),
    ...detailsOf(entry, iata),
  }));
}

/** Scans every airport and airline in five languages, so it should not run during a transition. */
export function createFlightFilterSections({
  translate,
  lang = FALLBACK_LANGUAGE,
  airportMeta,
  airlineMeta,
  flightStatusConfig,
  operationalStatusConfig,
  getFixedTranslation,
}: SectionSources): FlightFilterSection[] {
  // These translators serve the search texts only. The visible label is made with `translate`,
  // whatever other languages are searched.
  const searched = getFixedTranslation
    ? LANGUAGES_CODES.map((code) => getFixedTranslation(code))
    : [translate];
  // Labels that read the same in several languages are searched once.
  const translated = (items: readonly FixedFilterItem[]) =>
    items.map(({ code, label }) => ({
      code,
      label: translate(label),
      searchMatchTexts: distinctTexts(searched.map((t) => t(label))),
    }));

  // Sections appear in this order, and the tests take the first one to be the airports.
  return [
    {
      filterKey: 'airports',
      titleTranslationKey: 'flight_list_filter_airports',
      items: itemsOf(airportMeta, lang, (_, iata) => ({
        searchMatchLocation: namesAcrossLocalesForIataLocation(airportMeta, iata),
      })),
      hasSearchBar: true,
    },
    {
      filterKey: 'airlines',
      titleTranslationKey: 'flight_list_filter_airlines',
      items: itemsOf(airlineMeta, lang, ({ squareLogo, logo }) => ({ icon: squareLogo?.url || logo?.url })),
      hasSearchBar: true,
      hasLeftIcon: true,
    },
    {
      filterKey: 'terminals',
      titleTranslationKey: 'flight_list_filter_terminals',
      items: translated(FLIGHT_FILTER_TERMINAL_ITEMS),
    },
    { filterKey: 'timeRange', titleTranslationKey: 'flight_list_filter_timeRange', items: [] },
    {
      filterKey: 'operationalStatus',
      titleTranslationKey: 'flight_list_filter_operationalStatus',
      items: translated(getVisibleOperationalStatusItems(operationalStatusConfig)),
      disableAutoSelectAll: true,
    },
    {
      filterKey: 'status',
      titleTranslationKey: 'flight_list_filter_status',
      items: translated(getVisibleFlightStatusItems(flightStatusConfig)),
      disableAutoSelectAll: true,
    },
  ];
}
