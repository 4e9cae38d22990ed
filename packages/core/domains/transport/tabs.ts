/**
 * Names the transport tabs; the type of their values is derived from this object, so the two
 * cannot drift apart.
 */
export const TRANSPORT_FROM_TO_TABS = {
  AIRPORT_TRANSPORT: 'airportTransport',
  MAINLAND_TRANSPORT: 'mainlandTransport',
  PARKING: 'carpark',
  VALET: 'valetparking',
} as const;

export type TransportTab = (typeof TRANSPORT_FROM_TO_TABS)[keyof typeof TRANSPORT_FROM_TO_TABS];
