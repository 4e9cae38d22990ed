/*
 * Fixed data for the tab bar of the airport transport screen, in the order of the array. An entry
 * ties a tab id from the shared constants to its label, its icon and the page name used for
 * analytics. The labels are translation keys, not finished text, so whatever renders a tab has to
 * translate them first.
 */
import type { PageName } from '@tarvo/core/analytics/pages/pageTable';
import { TRANSPORT_FROM_TO_TABS, type TransportTab } from '@tarvo/core/domains/transport/tabs';
import type { TranslationKey } from '@tarvo/i18n/keys';
import type { ImageKey } from '@tarvo/ui/assets/images';

interface Tab {
  id: TransportTab;
  label: TranslationKey;
  icon: ImageKey;
  /**
   * Set per tab rather than shared: the entries use 50, 35 and 40.
   */
  iconSize: number;
  pageName: PageName;
}

export const TABS: Tab[] = [
  {
    id: TRANSPORT_FROM_TO_TABS.AIRPORT_TRANSPORT,
    label: 'transport_to_and_from_airport_local_transport',
    icon: 'icLocalTransport/icLocalTransport',
    iconSize: 50,
    pageName: 'airportTransport',
  },
  {
    id: TRANSPORT_FROM_TO_TABS.MAINLAND_TRANSPORT,
    label: 'transport_to_and_from_airport_mainland_macao_transport',
    icon: 'icMainlandAndMacauTransport/icMainlandAndMacauTransport',
    iconSize: 50,
    pageName: 'mainlandTransport',
  },
  {
    id: TRANSPORT_FROM_TO_TABS.PARKING,
    label: 'transport_to_and_from_airport_parking',
    icon: 'icPrivateVehicle/icPrivateVehicle',
    iconSize: 35,
    pageName: 'parking',
  },
  {
    id: TRANSPORT_FROM_TO_TABS.VALET,
    label: 'transport_to_and_from_airport_valet_parking_title',
    icon: 'Valet_Parking/icMoreItemValetParking/ValetIconblue_80_55',
    iconSize: 40,
    pageName: 'valetParking',
  },
];
