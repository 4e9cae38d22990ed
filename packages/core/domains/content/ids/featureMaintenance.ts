/** A record under one of these ids means that the feature is under maintenance. */
export const FEATURE_MAINTENANCE_IDS = {
  CAR_PARK_BOOKING: 'CarParkBooking',
  LUGGO: 'Luggo',
  LUGGO_PRO: 'Luggo Pro',
  VALET_PARKING: 'ValetParking',
  FLIGHT: 'Flight',
  LUGGO_ANNOUNCEMENT: 'Luggo Announcement',
  HOT_PICKS: 'HotPicks',
  EXCLUSIVE_FOR_YOU: 'ExclusiveForYou',
  CAR_PARK_4_ANNOUNCEMENT: 'CarPark4 Announcement',
  YOU_MAY_ALSO_LIKE: 'YouMayAlsoLike',
  CHATBOT: 'Chatbot',
  DIGITAL_WALLET: 'Digital Wallet',
} as const;

export type FeatureMaintenanceId = (typeof FEATURE_MAINTENANCE_IDS)[keyof typeof FEATURE_MAINTENANCE_IDS];
