/**
 * Supplies ids for browsing, confirming and using rewards, and for the list of rewards already
 * held. Cards in the redeem list are identified by position alone, while cards in the member's own
 * list also carry a status. The functions for a card's inner parts extend that card's id with a
 * suffix, so the card and its parts must be given the same index to line up.
 */
export const redeemPage = {
  landingPage: {
    BACK_ICON: 'redeem_landingPage_backIcon',
    LANDING_PAGE_VIEW: 'redeem_landingPage_pageView',
    SCROLL_VIEW: 'redeem_landingPage_scrollView',
    filterBar: {
      COUPON: 'redeem_coupon_filterBar',
      GIFT: 'redeem_gift_filterBar',
    },
    // This string is also the start of the ids for the card's parts and of higher positions:
    // 'redeem_cardItem_1' begins 'redeem_cardItem_10' too. Tests need an exact match here, not a
    // prefix match.
    getCardItem: (index: number) => `redeem_cardItem_${index}`,
    POINT_BALANCE: 'redeem_pointBalance_text',
    POINT_TOTAL_POINT: 'redeem_pointTotalPoint_text',
    SORT_PICKER: 'redeem_sortPicker',
    // Appends to the getCardItem form: index 3 gives 'redeem_cardItem_3_imageContainer'.
    getImageContainer: (index: number) => `redeem_cardItem_${index}_imageContainer`,
    couponItem: {
      // The _container suffix keeps this apart from getCardItem, which returns the bare card id
      // for the same index.
      getContainer: (index: number) => `redeem_cardItem_${index}_container`,
      getTitle: (index: number) => `redeem_cardItem_${index}_title`,
      getDescription: (index: number) => `redeem_cardItem_${index}_description`,
      // Names the points on a list card; the detail page has its own fixed REWARD_POINTS id, which
      // needs no index because one reward is shown.
      getRewardPoints: (index: number) => `redeem_cardItem_${index}_rewardPoints`,
    },
  },
  detailPage: {
    DETAIL_BACK_ICON: 'redeem_detailPage_backIcon',
    SCROLL_VIEW: 'redeem_detailPage_scrollView',
    REDEEM_BUTTON: 'redeem_detailPage_redeemButton',
    IMAGE: 'redeem_detailPage_image',
    TITLE: 'redeem_detailPage_title',
    BRAND_DESCRIPTION: 'redeem_detailPage_brandDescription',
    DESCRIPTION: 'redeem_detailPage_description',
    REWARD_POINTS: 'redeem_detailPage_rewardPoints',
    POINT_BALANCE_TEXT: 'redeem_detailPage_pointBalanceText',
    POINT_BALANCE_VALUE: 'redeem_detailPage_pointBalanceValue',
  },
  confirmPage: {
    BACK_ICON: 'redeem_confirmPage_backIcon',
    CONFIRM_BUTTON: 'redeem_confirmPage_confirmButton',
    VIEW_MY_COUPONS_BUTTON: 'redeem_confirmPage_viewMyCouponsButton',
    EXPLORE_MORE_BUTTON: 'redeem_confirmPage_exploreMoreButton',
  },
  couponRedeemPage: {
    MAIN_CONTAINER: 'couponRedeem_mainContainer',
    CONTENT_CONTAINER: 'couponRedeem_contentContainer',
    HEADER_TITLE: 'couponRedeem_headerTitle',
    SCAN_MESSAGE: 'couponRedeem_scanMessage',
    QR_CODE_CONTAINER: 'couponRedeem_qrCodeContainer',
    QR_CODE_IMAGE: 'couponRedeem_qrCodeImage',
    SELECTED_COUPONS_TITLE: 'couponRedeem_selectedCouponsTitle',
    COUPON_LIST: 'couponRedeem_couponList',
    BOTTOM_CONTAINER: 'couponRedeem_bottomContainer',
    headerLeftButtonTestID: 'couponRedeem_headerLeftButtonTestID',
  },
};

/**
 * The filter ids here parallel those of the redeem list but start with myRewards_, so the COUPON
 * and GIFT filters of the two screens don't clash.
 */
export const myRewardsPage = {
  landingPage: {
    LANDING_PAGE_VIEW: 'myRewards_landingPage_pageView',
    BACK_ICON: 'myRewards_landingPage_backIcon',
    REDEEM_BUTTON: 'myRewards_redeem_button',
    lastUpdateInfoText: 'myRewards_lastUpdateInfoText',
  },
  filterBar: {
    COUPON: 'myRewards_coupon_filterBar',
    GIFT: 'myRewards_gift_filterBar',
    ACTIVE: 'myRewards_active_filterBar',
    USED: 'myRewards_used_filterBar',
    EXPIRED: 'myRewards_expired_filterBar',
  },
  couponCard: {
    // Status and position together identify a card: getCard('used', 0) gives
    // 'myRewards_couponCard_used_0'. The status keeps lists that each count from zero apart. It is
    // inserted verbatim, so screen and test must agree on its spelling and case.
    getCard: (status: string, index: number) => `myRewards_couponCard_${status}_${index}`,
    // Must receive the same status and index as getCard, since the link between a card and its
    // price is just the shared start of the string.
    getPrice: (status: string, index: number) => `myRewards_couponCard_${status}_${index}_price`,
    // For status 'active' and index 2 this gives 'myRewards_couponCard_active_2_selectButton',
    // which lets a test select one coupon before using the checkout button, whose id is shared by
    // the whole screen.
    getSelectButton: (status: string, index: number) =>
      `myRewards_couponCard_${status}_${index}_selectButton`,
    getCouponType: (status: string, index: number) => `myRewards_couponCard_${status}_${index}_couponType`,
    getCondition: (status: string, index: number) => `myRewards_couponCard_${status}_${index}_condition`,
    getDateString: (status: string, index: number) => `myRewards_couponCard_${status}_${index}_dateString`,
    // Names the element by the card it sits on; the number of pieces itself isn't part of the id.
    getTotalPieces: (status: string, index: number) => `myRewards_couponCard_${status}_${index}_totalPieces`,
  },
  checkoutButton: 'myRewards_checkout_button',
  CouponTermsAndConditionsScreen: {
    headerLeftButtonTestID: 'myRewards_couponTermsAndConditionsScreen_headerLeftButtonTestID',
  },
  GiftVerificationScreen: {
    headerLeftButtonTestID: 'myRewards_giftVerificationScreen_headerLeftButtonTestID',
    codeInput: 'myRewards_giftVerificationScreen_codeInput',
    confirmButton: 'myRewards_giftVerificationScreen_confirmButton',
  },
};
