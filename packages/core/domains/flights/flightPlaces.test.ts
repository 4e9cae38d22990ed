/*
 * Checks the zones in front of check-in aisles, in the order the aisles first call for them and
 * without repeats, and the map points of departure gates.
 */
import { aFlight } from '@tarvo/testing/flights';
import { getGateOrBelt, getKerbZones } from './flightPlaces';

test.each([
  ['HJK', ['4']],
  ['DAB', ['2', '1']],
  ['MN', []],
])('the aisles %s are reached from the zones %j', (aisles, zones) => {
  expect(getKerbZones([...aisles])).toEqual(zones);
});

test.each([
  [{ gate: 'G5' }, ['gate_005']],
  [{ gate: '23' }, ['gate_023']],
  [{ gate: '', baggageBelt: '5' }, []],
])('a departure with %j is at %j', (fields, poiIds) => {
  expect(getGateOrBelt(aFlight('f1', fields)).poiIds).toEqual(poiIds);
});
