/*
 * Finds the app's own transport pages by title and returns them as rows that open the page. A
 * static table pairs each title key with an icon and an opener; the search walks it, drops the
 * titles without a hit and sorts the rest. The openers take the navigation object as an argument
 * because the table is built once when the module loads, where no hook can supply it.
 */
import { PAGE_IDS } from '@tarvo/core/domains/content/ids/pages';
import { matchIndexInTitles } from '@tarvo/core/domains/search/nameMatches';
import { createRow } from '@tarvo/core/domains/search/rows';
import { TRANSPORT_FROM_TO_TABS, type TransportTab } from '@tarvo/core/domains/transport/tabs';
import { ensureTranslationLanguagesLoaded } from '@tarvo/core/language/ensureTranslationLanguagesLoaded';
import type { Translate } from '@tarvo/core/language/useSprintfTranslation';
import type { Navigation } from '@tarvo/core/navigation/routes';
import type { TranslationKey } from '@tarvo/i18n/keys';
import type { ImageKey } from '@tarvo/ui/assets/images';
import { COLORS } from '@tarvo/ui/tokens/colors';
import { sortBy } from 'es-toolkit';

interface TransportPageEntry {
  /**
   * Also makes up the row id, so two entries must not share a key.
   */
  titleKey: TranslationKey;
  icon: ImageKey;
  /**
   * Set for an icon that has to keep the colours it is drawn in. The others are tinted dark blue.
   */
  hasOwnColours?: boolean;
  open(navigation: Navigation): void;
}

/**
 * Works in two steps: tab(...) runs while the table is built, and the function it returns runs
 * when the row is pressed.
 */
const tab = (activeTab: TransportTab) => (navigation: Navigation) =>
  navigation.navigate('TransportFromToAirportScreen', { activeTab });

const page = (pageId: string) => (navigation: Navigation) =>
  navigation.navigate('ContentfulPageScreen', { pageId });

/**
 * Several titles may lead to one place: the first two entries open the same tab, so a query found
 * in both titles gives two rows. The order here matters only for rows that tie on both sort keys.
 */
const TRANSPORT_PAGE_ENTRIES: TransportPageEntry[] = [
  {
    titleKey: 'transport_to_or_from_airport_title',
    icon: 'icLocalTransportWithoutPadding/icLocalTransport',
    open: tab(TRANSPORT_FROM_TO_TABS.AIRPORT_TRANSPORT),
  },
  {
    titleKey: 'transport_to_and_from_airport_local_transport',
    icon: 'icToOrFromAirportWithoutPadding/icToOrFromAirport',
    open: tab(TRANSPORT_FROM_TO_TABS.AIRPORT_TRANSPORT),
  },
  {
    titleKey: 'local_transport_type_airport_express_short_name',
    icon: 'icAirportExpressSmall/icAirportExpressSmall',
    open: page(PAGE_IDS.AIRPORT_EXPRESS),
  },
  {
    titleKey: 'transport_to_and_from_airport_transport_option_taxis',
    icon: 'Transport_Icon/icTaxiSmall/ic_taxi_small',
    open: page(PAGE_IDS.TAXIS),
  },
  {
    titleKey: 'bus_route_list_title',
    icon: 'icBusSmall/icBusSmall',
    open: (navigation) => navigation.navigate('PublicBusScreen'),
  },
  {
    titleKey: 'transport_to_and_from_airport_transport_option_transport_for_special_needs',
    icon: 'icTransportSpecialNeeds/icTransportSpecialNeeds',
    open: page(PAGE_IDS.TRANSPORT_FOR_SPECIAL_NEEDS),
  },
  {
    titleKey: 'transport_to_and_from_airport_transport_option_resident_coaches',
    icon: 'icResidentsCoaches/icResidentsCoaches',
    open: page(PAGE_IDS.RESIDENTS_COACHES),
  },
  {
    titleKey: 'cross_border_transport_title',
    icon: 'icMainlandAndMacauTransport/icMainlandAndMacauTransport',
    open: tab(TRANSPORT_FROM_TO_TABS.MAINLAND_TRANSPORT),
  },
  {
    titleKey: 'ferry_list_title',
    icon: 'Transport_Icon/icFerryMainladSmall/ic_ferry',
    open: (navigation) => navigation.navigate('FerryListScreen'),
  },
  {
    titleKey: 'coach_list_title',
    icon: 'Transport_Icon/icCoachSmall/ic_coach',
    open: (navigation) => navigation.navigate('CoachListScreen'),
  },
  { titleKey: 'coach_details_corvanta', icon: 'icCorvanta/ic_corvanta', open: page(PAGE_IDS.CORVANTA) },
  {
    titleKey: 'transfer_coach_details_passenger_information_header',
    icon: 'icMarivoTransferCoach/icMarivoTransferCoach',
    hasOwnColours: true,
    open: (navigation) => navigation.navigate('MarivoTransferCoachScreen'),
  },
  {
    titleKey: 'car_park_availability_title',
    icon: 'icPrivateVehicle/icPrivateVehicle',
    open: tab(TRANSPORT_FROM_TO_TABS.PARKING),
  },
  {
    titleKey: 'transport_to_and_from_airport_valet_parking_title',
    icon: 'Valet_Parking/icValetParking40/ValetIconblue_20_(1)',
    open: tab(TRANSPORT_FROM_TO_TABS.VALET),
  },
];

/** The app's own transport pages whose title holds the query in any language, the earliest hit first. */
export async function searchTransportPages(query: string, t: Translate, navigation: Navigation) {
  // Has to finish before the titles are compared, because a query may match a title in a language
  // other than the current one.
  await ensureTranslationLanguagesLoaded();
  // flatMap lets an entry drop out by returning an empty array.
  const rows = TRANSPORT_PAGE_ENTRIES.flatMap(({ titleKey, icon, hasOwnColours, open }) => {
    const queryMatchIndex = matchIndexInTitles(query, titleKey);
    // Compares with undefined because 0 is a valid hit, at the very start of the title, and a
    // plain truthiness test would drop it.
    if (queryMatchIndex === undefined) return [];
    return createRow({
      id: `transport_page_${titleKey}`,
      type: 'transport',
      display: t(titleKey).replace('\n', ''),
      priority: 1,
      queryMatchIndex,
      icon,
      iconStyle: hasOwnColours ? undefined : { tintColor: COLORS.darkBlue },
      onPress: () => open(navigation),
    });
  });
  // Hits at 4, 0 and 0 come out as the two at 0, ordered by their displayed titles, and then the
  // one at 4.
  return sortBy(rows, ['queryMatchIndex', 'display']);
}
