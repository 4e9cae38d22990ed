/*
 * Plays what a member does with the account: logging in and out, changing the password, keeping
 * the card in the phone's wallet, and earning or spending rewards. The login runs through the
 * simulated web page, which is sent back with a code from the sandbox. Scenes start with a
 * member's session unless they set isGuest, and those that end the login name in forgets what may
 * leave the phone with it.
 */
import { deviceLog } from '@tarvo/platform/simulator/deviceLog';
import { simulatedWebPage } from '@tarvo/platform/webView/index.web';
import { memberNamed } from '@tarvo/sandbox/services/identity/members';
import type { SampleMemberName } from '@tarvo/sandbox/services/identity/sampleMembers';
import { issueCode } from '@tarvo/sandbox/services/identity/tokens';
import { settings } from '@tarvo/settings';
import { perform } from '../again';
import type { Scenes } from '../scene';
import { answer, happen, open, press, reach, scan, see, type, until } from '../steps';

export async function enterLogin(member: SampleMemberName) {
  await open('Me');
  await press('me_logIn_button');
  // The return from the login page is no press on a button, so it is handed over together with its
  // own test: it is possible while a web page shows.
  await perform({
    isPossible: simulatedWebPage.props,
    async perform() {
      await until('the login page', simulatedWebPage.props);
      // Issued inside the action, so that doing it again brings a new code. The encoding keeps
      // characters such as "&" or "+" from changing the query.
      const code = encodeURIComponent(issueCode(memberNamed(member)));
      await happen(() => simulatedWebPage.visit(`${settings.login.rewardsOrigin}/?code=${code}`));
    },
  });
}

/**
 * The first name comes from the sandbox's own record, so a greeting to somebody with another name
 * does not pass.
 */
export async function logIn(member: SampleMemberName) {
  await enterLogin(member);
  await see(`Hi ${memberNamed(member).details.firstname},`);
}

/**
 * The button alone does not end the login: the question has to be answered too, and the app must
 * then arrive at the home tab.
 */
export async function logOut() {
  await open('Me');
  await press('me_logOut_button');
  await answer('Yes');
  await reach('Home');
}

/**
 * Success shows in the log of the simulated device, not on the screen. Any call with ".add" in it
 * counts, which lets the Android and the iOS scene share this function.
 */
async function addCardToWallet() {
  await open('Me');
  await press('me_afterLoginPage_barCode_button', 'Add to wallet');
  await until('the pass', () => deviceLog('phoneWallet').some(({ call }) => call.includes('.add')));
}

export const MEMBER: Scenes = {
  'logging in': {
    isGuest: true,
    uses: ['userControllerDeleteEndpoints'],
    needs: ['issControllerLogin', 'userControllerGetProfile'],
    forgets: ['bookmarks'],
    // The same member whose session the setup stores for scenes without isGuest.
    play: () => logIn('mira'),
  },
  'a guest’s page': {
    isGuest: true,
    uses: ['contentfulControllerFindAllCarousel'],
    async play() {
      await open('Me');
      await see('me_logIn_button');
    },
  },
  'logging out': {
    uses: ['rewards-api', 'userControllerDeleteEndpoints', 'userControllerGetEndpoints'],
    forgets: ['the login', 'parkingBookingRecords', 'expiredMemberId', 'bookmarks'],
    play: logOut,
  },
  'the member’s page': {
    os: 'android',
    uses: [
      'issControllerGetMemberBalances',
      'issControllerGetMemberRewardsProgress',
      'issControllerGetMemberTier',
    ],
    needs: ['userControllerGetProfile', 'userControllerGenerateGoogleMembershipCard'],
    play: addCardToWallet,
  },
  'the member’s card on iOS': {
    os: 'ios',
    needs: ['userControllerGenerateMembershipCard'],
    play: addCardToWallet,
  },
  'a new password': {
    needs: ['userControllerChangePassword'],
    forgets: ['the login', 'parkingBookingRecords', 'expiredMemberId', 'bookmarks'],
    // A changed password ends the login, so the sign of success is the button for logging in
    // again.
    async play() {
      await open('Me');
      await open('EditPasswordScreen');
      await type('New Password', 'Abcdefg1');
      await type('Confirm New Password', 'Abcdefg1');
      await press('Submit');
      await see('me_logIn_button');
    },
  },
  'buying a coupon': {
    uses: ['issControllerGetMemberBalances'],
    // The store asks for it again when the traveller comes back to it.
    passing: ['issControllerGetMemberBalances'],
    needs: ['issControllerGetMemberStoresOffer', 'issControllerRedeemMemberStoresOffer'],
    // The three presses lead from the list to the details and on to the confirmation. The button
    // for the traveller's coupons appears only after the purchase.
    async play() {
      await open('RedeemScreen');
      await press('redeem_cardItem_0', 'redeem_detailPage_redeemButton', 'redeem_confirmPage_confirmButton');
      await see('redeem_confirmPage_viewMyCouponsButton');
    },
  },
  'using a coupon': {
    needs: ['loyalty'],
    waitsFor: 'loyalty',
    // The code image is what the answer from loyalty brings. While that fails or the phone is
    // offline, settle does not insist on an end to the loading.
    async play() {
      await open('MyRewardScreen');
      await press('myRewards_couponCard_active_1_selectButton', /^Use VMC/);
      await see('couponRedeem_qrCodeImage');
    },
  },
  'collecting a gift': {
    needs: ['issControllerGetMemberRewardsHistory', 'issControllerManualRedeemPromoCode'],
    // The parameter opens the gift tab directly, and the end is recognised by its route instead of
    // a text.
    async play() {
      await open('MyRewardScreen', { tabType: 'GIFT' });
      await press('Select');
      await type('myRewards_giftVerificationScreen_codeInput', '4821');
      await press('myRewards_giftVerificationScreen_confirmButton');
      await reach('GiftRedeemSuccessScreen');
    },
  },
  'a reward code': {
    needs: ['issControllerRedeemPromoCode'],
    async play() {
      await open('UseRewardCodeScreen');
      await type('Reward Code', 'COFFEE');
      await press('Use');
      await see('Successful');
    },
  },
  'a receipt': {
    needs: ['issControllerCreatePurchase'],
    async play() {
      await open('ScanToEarnPointsScreen');
      await scan('https://receipts.example/r/R1001');
      await see(/Your receipt has been registered/);
    },
  },
};
