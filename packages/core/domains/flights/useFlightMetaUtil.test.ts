/*
 * Loads airports and airlines twice through their loaders, the second time against faults, and
 * checks that the hook still resolves codes from what the first load stored.
 */
import { aFlight } from '@tarvo/testing/flights';
import { renderHookInApp } from '@tarvo/testing/render';
import { sandbox } from '@tarvo/testing/sandbox';
import { act } from '@testing-library/react-native';
import { globalStore } from '../../storage/globalStore';
import { airportCountryMetaAtom } from './metaAtoms';
import { useInitializeAirlines, useInitializeAirport } from './metaLoaders';
import { useFlightMetaUtil } from './useFlightMetaUtil';

test('codes resolve in the current language, also after a load that failed', async () => {
  // Only XVN can remain of these in viaPorts: QBA is the flight's far airport, and ??? has no
  // record.
  const ports = ['QBA', 'XVN', '???'].map((viaAirport, viaSequencePosition) => ({
    viaAirport,
    viaSequencePosition,
  }));
  const flight = aFlight('A', { arrival: true, departureAirport: 'QBA', arrivalAirport: 'QVX', ports });
  const { result } = await renderHookInApp(
    () => ({ meta: useFlightMetaUtil(flight), loaders: [useInitializeAirport(), useInitializeAirlines()] }),
    { language: 'ja' },
  );
  const load = () =>
    act(() => Promise.all(result.current.loaders.map(([, , initialize]) => initialize(true))));
  await load();
  // The airports fail outright, while the airlines succeed with a body that holds no list. Neither
  // may push out the records already stored.
  sandbox.fault({ operation: 'contentfulControllerFindAllAirport', status: 503 });
  sandbox.fault({ operation: 'contentfulControllerFindAllAirline', data: {} });
  await load();

  // The empty IATA code below sends getAirline to its search by ICAO code.
  const { airport, viaPorts, getAirline } = result.current.meta;
  expect(airport?.city).toBe('バスタヴィア');
  expect(viaPorts?.map(({ iata }) => iata)).toEqual(['XVN']);
  expect(getAirline('', 'ZMQ')?.name).toBe('ズモ航空');
  expect(globalStore.get(airportCountryMetaAtom)?.en?.XN?.name).toBe('Norland');
});
