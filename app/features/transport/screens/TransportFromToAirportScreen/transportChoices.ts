/*
 * Describes the transport options as data, in one list for local transport and one for the
 * mainland and Macao. An entry carries what the options list needs for display, plus the route it
 * opens and the names it is logged under. There are no press handlers here: the code that renders
 * a list has to build onPress from these fields.
 */
import type { ButtonName } from '@tarvo/core/analytics/buttons/buttonTable';
import { PAGE_IDS } from '@tarvo/core/domains/content/ids/pages';
import type { RouteParams } from '@tarvo/core/navigation/routes';
import { TEST_IDS } from '@tarvo/ui/testIds';
import type { TransportOption } from '../../components/TransportOptionsList';

/**
 * Takes over the option's display fields but drops onPress, so an entry stays plain data and the
 * handler is added where navigation is at hand.
 */
export interface TransportChoice extends Omit<TransportOption, 'onPress'> {
  /** Its name in the crash log. */
  name: string;
  /**
   * A complete target inside GeneralStack, screen and params together, so it can be handed to the
   * navigator as it stands.
   */
  opens: RouteParams['GeneralStack'];
  /**
   * Optional, so code that logs taps must cope with its absence: the last mainland entry has none.
   */
  tap?: ButtonName;
}

const { transportOptions: LOCAL_IDS, mainlandMacaoTransport: MAINLAND_IDS } = TEST_IDS.toFromAirportPage;

/**
 * Builds the route for an option whose target is a content page. Without "as const" the screen
 * name would widen to string and no longer match the route type of opens.
 */
const page = (pageId: string) => ({ screen: 'ContentfulPageScreen', params: { pageId } }) as const;

/**
 * Four of these open content pages by id; the public bus has a screen of its own, which is given
 * empty params.
 */
export const LOCAL_CHOICES: TransportChoice[] = [
  {
    name: 'Airport Express',
    titleKey: 'transport_to_and_from_airport_transport_option_airport_express',
    imageKey: 'icAirportExpress/icAirportExpress',
    testId: LOCAL_IDS.AIRPORT_EXPRESS,
    opens: page(PAGE_IDS.AIRPORT_EXPRESS),
    tap: 'airportExpress',
  },
  {
    name: 'Taxis',
    titleKey: 'transport_to_and_from_airport_transport_option_taxis',
    imageKey: 'icTaxi/icTaxi',
    testId: LOCAL_IDS.TAXIS,
    opens: page(PAGE_IDS.TAXIS),
    tap: 'taxis',
  },
  {
    name: 'Public Buses',
    titleKey: 'transport_to_and_from_airport_transport_option_public_bus',
    imageKey: 'icBus/icBus',
    testId: LOCAL_IDS.PUBLIC_BUS,
    opens: { screen: 'PublicBusScreen', params: {} },
    tap: 'publicBus',
  },
  {
    name: 'Transport For Special Needs',
    titleKey: 'transport_to_and_from_airport_transport_option_transport_for_special_needs',
    imageKey: 'icTransportSpecialNeeds/icTransportSpecialNeeds',
    testId: LOCAL_IDS.TRANSPORT_FOR_SPECIAL_NEEDS,
    opens: page(PAGE_IDS.TRANSPORT_FOR_SPECIAL_NEEDS),
    tap: 'transportForSpecialNeeds',
  },
  {
    name: 'Resident Coaches',
    titleKey: 'transport_to_and_from_airport_transport_option_resident_coaches',
    imageKey: 'icResidentsCoaches/icResidentsCoaches',
    testId: LOCAL_IDS.RESIDENT_COACHES,
    opens: page(PAGE_IDS.RESIDENTS_COACHES),
    tap: 'residentsCoaches',
  },
];

/**
 * These entries also set imageMode to cover, which the local ones leave out.
 */
export const MAINLAND_CHOICES: TransportChoice[] = [
  {
    name: 'Marivo Terminal Ferry',
    titleKey: 'transport_to_and_from_airport_transport_option_Marivo_ferry',
    imageKey: 'icMarivoFerry/fERRY',
    imageMode: 'cover',
    testId: MAINLAND_IDS.MARIVO_FERRY,
    opens: { screen: 'FerryListScreen' },
    tap: 'mainlandFerry',
  },
  {
    name: 'Chinese Mainland / Macao Coaches',
    titleKey: 'transport_to_and_from_airport_transport_option_Mainland_Macao_coaches',
    imageKey: 'icMainlandCoach/ic_mainland_coach',
    imageMode: 'cover',
    testId: MAINLAND_IDS.MAINLAND_MACAO_COACHES,
    opens: { screen: 'CoachListScreen', params: {} },
    tap: 'mainlandCoaches',
  },
  {
    name: 'Corvanta',
    titleKey: 'transport_to_and_from_airport_transport_option_Corvanta',
    imageKey: 'icCorvanta/ic_corvanta',
    imageMode: 'cover',
    testId: MAINLAND_IDS.CORVANTA,
    opens: page(PAGE_IDS.CORVANTA),
    tap: 'mainlandCorvanta',
  },
  {
    name: 'Marivo Terminal Transfer Coach',
    titleKey: 'transport_to_and_from_airport_transport_option_marivo_coach',
    imageKey: 'icMarivoCoach/BUS',
    imageMode: 'cover',
    testId: MAINLAND_IDS.MARIVO_COACH,
    opens: { screen: 'MarivoTransferCoachScreen' },
  },
];
