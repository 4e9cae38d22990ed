import { normalizeFlightGateId } from './normalizeFlightGateId';

/** The map's vocabulary: these must match the place ids of its data. */
export const KDXMapIdentifiers = {
  mainlandCoachesServiceCounter: 'mainlandCoachesServiceCounter',
  transferDeskE2: 'transferDesk_E2',
  marivoServiceCounter: 'MarivoServiceCounter',
  arrivalHallA: 'arrivalHall_A',
  arrivalHallB: 'arrivalHall_B',
  transferDesk: 'transferDesk_',
  baggagePrefix: 'baggage_',
  gatePrefix: 'gate_',
  checkinPrefix: 'checkIn_',
  zonePrefix: 'DepK_',
} as const;

/** What the map is asked to highlight. */
export type KDXParam = { poiIds: string[] } | { brandId: string } | { poiCategory: string };

export const convertToKDXParamPoiIds = (poiIds: string[]) => ({ poiIds }) satisfies KDXParam;
export const convertToKDXParamBrandId = (brandId: string) => ({ brandId }) satisfies KDXParam;
export const convertToKDXParamPoiCategory = (poiCategory: string) => ({ poiCategory }) satisfies KDXParam;

/** A flight's gate goes through this first, and then through `convertToKDXGate`. */
export const convertToKDXGateId = normalizeFlightGateId;

export const convertToKDXGate = (gateId: string) => KDXMapIdentifiers.gatePrefix + gateId.padStart(3, '0');

export const convertToKDXCheckin = (rows: string[]) =>
  rows.map((row) => KDXMapIdentifiers.checkinPrefix + row);

export const convertToKDXZone = (zones: string[]) => zones.map((zone) => KDXMapIdentifiers.zonePrefix + zone);

export const convertToKDXTransferDesk = (desk: string) => KDXMapIdentifiers.transferDesk + desk;

const HALLS = new Map<string, string>([
  ['A', KDXMapIdentifiers.arrivalHallA],
  ['B', KDXMapIdentifiers.arrivalHallB],
]);

export const convertToKDXHall = (hall: string) => HALLS.get(hall);

/** Takes one or more belt numbers, such as "5,12". */
export const convertToKDXBaggageReclaimIds = (belts: string) =>
  belts.split(',').map((belt) => KDXMapIdentifiers.baggagePrefix + belt.padStart(2, '0'));
