/*
 * Builds the choices of the nearby section from the phone's state and the tracked flights. One
 * place comes first, chosen by isLocated, so the list is never empty and callers can fall back on
 * its first entry. Gates follow in the order of the flights, and are derived again on each render
 * against the current time.
 */
import type { BookmarkItem } from '@tarvo/api/records';
import { useCurrentTime } from '@tarvo/core/domains/content/openingHours/useCurrentTime';
import { isOutDated } from '@tarvo/core/domains/flights/flightTimes';
import {
  GATE_OPTION_VALUE_PREFIX,
  NEARBY_AIRPORT_OPTION_VALUE,
  YOUR_LOCATION_OPTION_VALUE,
} from '@tarvo/core/domains/shops/nearby/nearbyPlaces';
import { useSprintfTranslation } from '@tarvo/core/language/useSprintfTranslation';
import type { ImageKey } from '@tarvo/ui/assets/images';
import { COLORS } from '@tarvo/ui/tokens/colors';
import type { ViewStyle } from 'react-native';

export interface NearbyOption {
  label: string;
  value: string;
  icon: ImageKey;
  style?: ViewStyle & { tintColor?: string };
}

const GATE_ICON_STYLE = { width: 20, height: 20, marginHorizontal: -5, marginBottom: -1 };

/** The phone's place or else the airport, and then the gate of each tracked flight that is still of interest. */
export function useNearbyOptions(
  isLocated: boolean,
  trackedFlights: BookmarkItem[] = [],
): [NearbyOption, ...NearbyOption[]] {
  const { t } = useSprintfTranslation();
  const now = useCurrentTime();

  const here: NearbyOption = isLocated
    ? {
        label: t('shop_and_dine_index_near_your_location'),
        value: YOUR_LOCATION_OPTION_VALUE,
        icon: 'Shop_and_dine/icYourLocation/icYourLocation',
        style: { tintColor: COLORS.darkBlue },
      }
    : {
        label: t('shop_and_dine_index_near_airport'),
        value: NEARBY_AIRPORT_OPTION_VALUE,
        icon: 'Shop_and_dine/icNearbyAirport/icNearbyAirport',
      };

  const gates = trackedFlights.flatMap(({ flight }): NearbyOption[] => {
    // An empty gate is treated like a missing one, and both drop the flight, as does a flight that
    // is out of date.
    if (!flight?.gate || isOutDated(flight, now)) return [];
    const label = t('shop_and_dine_index_near_gate_of_flight', flight.operatingAirlineFlightNumber);
    // The value names the gate and the label the flight: Q71 at G5 gives 'gate_G5'.
    return [
      { label, value: GATE_OPTION_VALUE_PREFIX + flight.gate, icon: 'icMap/icMap', style: GATE_ICON_STYLE },
    ];
  });

  return [here, ...gates];
}
