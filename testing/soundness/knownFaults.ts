/** Found, and not mended yet. Strike out what you mend: the test of a fault that has gone fails. */
export const KNOWN_FAULTS: string[] = [
  'the favourites | bookmarkControllerGetBookmarks | is called when the login has lapsed',
  'looking for an update | firmwareInfoControllerGetLatestFirmware | is called when the login has lapsed',
  'looking for an update | luggoControllerGetAllTagsByUserId | is called when the login has lapsed',
  'cancelling a booking | parkingControllerGetBookings | is called when the login has lapsed',
];
