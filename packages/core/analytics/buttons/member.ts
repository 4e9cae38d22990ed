/**
 * Links profile, reward, coupon and password buttons to their event bases. The success base
 * 'coupon_checkout' is also the beginning of 'coupon_checkout_close' and
 * 'coupon_checkout_expired', so matching events by that prefix gathers all three rather than
 * successes alone.
 */
export const MEMBER_BUTTONS = {
  editProfile: 'membership_profile_edit',
  qrCode: 'membership_qr_code',
  myProfile: 'membership_details',
  redeem: 'redeem',
  myRewards: 'myRewards',
  rewardCode: 'rewardCode',
  myFavorites: 'myFavorites',
  logout: 'membership_signout',
  guestTravelDoc: 'me_guest_traveldocument',
  memberTravelDoc: 'me_mytraveldocument',

  couponFilter: 'coupon_filter',
  couponSelect: 'coupon_selected',

  couponDetailScreenClose: 'coupon_detail_close',

  couponCheckoutClose: 'coupon_checkout_close',
  couponCheckoutExpired: 'coupon_checkout_expired',
  couponCheckoutProceed: 'coupon_proceed_checkout',
  couponCheckoutSuccess: 'coupon_checkout',

  changePassword: 'password_change_edit',
  sumbitPassword: 'password_change_submit',
  closePasswordScreen: 'password_change_screen_close',
};
