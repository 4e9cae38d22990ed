/*
 * Leads from a flight back to a list, by one of two routes. If the screen below is a list opened
 * with a back button, it returns there and changes no list settings. Otherwise it goes to the
 * Flights tab, after first writing the date, tab and airport filter to the shared store when a
 * returning or connecting flight is wanted.
 */
import type { OperatingFlightSegment } from '@tarvo/api/records';
import { getDateInContentfulDate } from '@tarvo/core/dates/namedFormats';
import { inHomeZone } from '@tarvo/core/dates/zones';
import { useFlightMetaUtil } from '@tarvo/core/domains/flights/useFlightMetaUtil';
import { flightListFilterSelectedAtom } from '@tarvo/core/domains/schedules/flights/filter/filterState';
import { getTransportFilterAtoms } from '@tarvo/core/domains/schedules/listAtoms';
import { LIST_TAB } from '@tarvo/core/domains/schedules/narrowItems';
import { clearSearch } from '@tarvo/core/domains/schedules/searchActions';
import { useTypedNavigation } from '@tarvo/core/navigation/useTypedNavigation';
import { useStore } from 'jotai';

const { DEPARTURES, ARRIVALS } = LIST_TAB;
const KEEP_LIST = { type: 'flight', refetchOnFocus: false } as const;

/** The way back from a flight to a flight list, which it can preset for the returning or a connecting flight. */
export function useFlightNavigation(flight?: OperatingFlightSegment) {
  const { airport } = useFlightMetaUtil(flight);
  const navigation = useTypedNavigation();
  const store = useStore();

  function isOverSearchResults() {
    const { routes, index } = navigation.getState();
    // At index 0 this reads routes[-1], which is undefined, and the optional chaining below turns
    // that into a plain "no".
    const below = routes[index - 1];
    return (
      below?.name === 'FlightListScreen' &&
      below.params &&
      'showBackBtn' in below.params &&
      below.params.showBackBtn
    );
  }

  function presetList(daysLater: number, tab: number) {
    const { selectedDateAtom, selectedTabAtom, isDatePresetAtom } = getTransportFilterAtoms('flight');
    store.set(
      selectedDateAtom,
      getDateInContentfulDate(inHomeZone(flight?.displayDate || undefined).add(daysLater, 'day')),
    );
    store.set(isDatePresetAtom, true);
    store.set(selectedTabAtom, tab);
    // The number by which this flight was found would hide every other flight.
    clearSearch('flight');
  }

  function back(isReturning?: boolean, isConnecting?: boolean) {
    if (isOverSearchResults()) {
      navigation.navigate('GeneralStack', {
        screen: 'FlightListScreen',
        params: { ...KEEP_LIST, showBackBtn: true },
      });
      return;
    }

    // A connecting flight is sought among the departures of the same day, a returning one on the
    // day after. For a flight shown on 10 May these are 10 and 11 May. With no arguments nothing
    // is preset.
    if (isReturning !== undefined && isConnecting) presetList(0, DEPARTURES);
    else if (isReturning !== undefined) {
      const code = airport?.iata;
      // Checked before anything is written, so that without an airport code both the list and the
      // current screen stay as they are.
      if (!code) return;
      presetList(1, isReturning ? ARRIVALS : DEPARTURES);
      // Replaces the airports alone and keeps the other filter choices.
      store.set(flightListFilterSelectedAtom, (filter) => ({ ...filter, airports: [code] }));
    }
    navigation.navigate('BottomTab', { screen: 'Flights', params: KEEP_LIST });
  }

  return { back };
}
