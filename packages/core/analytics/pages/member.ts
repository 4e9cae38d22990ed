/**
 * Event name parts of the member, coupon and reward pages, merged into the page table. They are
 * joined with underscores in the order of PAGE_PARTS: meRedeem becomes 'me_redeem_listing' before
 * the event type is applied.
 */
export const MEMBER_PAGES = {
  meLogout: { first: 'membership_guest' },
  meLogin: { first: 'membership_member' },
  meMyProfile: { first: 'membership_profile' },
  meMyRewards: { first: 'coupon_list' },
  couponCheckout: { first: 'coupon_checkout' },
  passwordChangeScreen: { first: 'password_change' },
  passwordChangeSubmitScreen: { first: 'password_change_submit' },
  couponDetailScreen: { first: 'coupon_detail' },
  meRedeem: { first: 'me', second: 'redeem', third: 'listing' },
  meRewardCode: { first: 'me', second: 'rewardCode' },
  membershipWebViewScreen: { first: 'web_view' },
  membershipSignInSuccessScreen: { first: 'membership_signin' },
};
