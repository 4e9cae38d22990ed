/** Found, and not mended yet. Strike out what you mend: the test of a fault that has gone fails. */
export const KNOWN_FAULTS: string[] = [
  'verifying an address | luggoControllerVerifyEmailValidation | acts, but its answer is lost',
  'registering a tag | luggoControllerRegisterTag | acts, but its answer is lost',
  'linking a tag | luggoControllerPostFlightLinks | acts, but its answer is lost',
  'untracking a tag’s flight | luggoControllerDeleteFlightLink | acts, but its answer is lost',
  'reporting a tag lost | luggoControllerPatchTagByUserIdAndTagId | acts, but its answer is lost',
  'unregistering a tag | luggoControllerDeleteTagByUserIdAndTagId | acts, but its answer is lost',
  'registering a Pro tag | luggoControllerRegisterTag | acts, but its answer is lost',
  'a new password | userControllerChangePassword | acts, but its answer is lost',
  'buying a coupon | issControllerRedeemMemberStoresOffer | acts, but its answer is lost',
  'collecting a gift | issControllerManualRedeemPromoCode | acts, but its answer is lost',
  'a reward code | issControllerRedeemPromoCode | acts, but its answer is lost',
  'a receipt | issControllerCreatePurchase | acts, but its answer is lost',
  'the favourites | bookmarkControllerGetBookmarks | is called when the login has lapsed',
  'looking for an update | firmwareInfoControllerGetLatestFirmware | is called when the login has lapsed',
  'looking for an update | luggoControllerGetAllTagsByUserId | is called when the login has lapsed',
  'cancelling a booking | parkingControllerGetBookings | is called when the login has lapsed',
];
