/*
 * Pins the place ids made from flight data.
 */
import {
  convertToKDXBaggageReclaimIds,
  convertToKDXGate,
  convertToKDXGateId,
  convertToKDXHall,
} from './identifiers';

test("flight data becomes the map's place ids", () => {
  const gates = ['G12', '201', '1234', 'g1'].map((gate) => convertToKDXGate(convertToKDXGateId(gate)));
  // Only a leading capital G is dropped before padding to three places, so 'g1' becomes '0g1' and
  // '1234' stays whole.
  expect(gates).toEqual(['gate_012', 'gate_201', 'gate_1234', 'gate_0g1']);
  expect(convertToKDXBaggageReclaimIds('5,12')).toEqual(['baggage_05', 'baggage_12']);
  expect(['B', 'C'].map(convertToKDXHall)).toEqual(['arrivalHall_B', undefined]);
});
