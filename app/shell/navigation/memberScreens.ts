import { onMemberGone } from '@tarvo/core/auth/credentials';
import { leaveAll } from '@tarvo/core/navigation/leaveUnseen';
import type { RouteName } from '@tarvo/core/navigation/routes';
import { useEffect } from 'react';

/** What they show is the member's. To whoever comes next they would say that there is none. */
const MEMBER_SCREENS: RouteName[] = [
  'EditProfileScreen',
  'MyRewardScreen',
  'UseRewardCodeScreen',
  'RedeemScreen',
  'RedeemDetailScreen',
  'RedeemConfirmScreen',
  'ScanToEarnPointsScreen',
  'GiftVerificationScreen',
  'CouponTermsAndConditionsScreen',
  'CouponRedeemScreen',
  'MyFavoriteScreen',
  'MyFavoriteScreenModal',
  'LuggoCenterLandingScreen',
  'LuggoTrackBaggageScreen',
  'LuggoDetailScreen',
  'LuggoDetailModalScreen',
  'LuggoProHealthCheckScreen',
  'LuggoProLastSeenLocationScreen',
  'LuggoProSoftwareUpdateScreen',
];

/** They close with the login, however it ends. */
export const useMemberScreensClose = () => useEffect(() => onMemberGone(() => leaveAll(MEMBER_SCREENS)), []);
