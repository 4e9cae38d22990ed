/*
 * Gathers what the taps on the member's page do, so that its sections stay free of navigation and
 * logging. Most handlers write a line to the crash log, some also report the tap to analytics, and
 * then they open a screen or a rewards page. Showing the card is left to the caller, and the
 * logout runs just after a confirmation.
 */
import type { ContentfulCarouselItem } from '@tarvo/api/records';
import { useLogTap } from '@tarvo/core/analytics/useLogTap';
import { useAuth } from '@tarvo/core/auth/authContext';
import { performOAuthRevokeAccessToken } from '@tarvo/core/auth/oauth';
import { OfferTypes } from '@tarvo/core/domains/rewards/offerTypes';
import { useSprintfTranslation } from '@tarvo/core/language/useSprintfTranslation';
import { logUserAction } from '@tarvo/core/logging/crashLog';
import { useAlerts } from '@tarvo/core/navigation/useAlerts';
import { useTypedNavigation } from '@tarvo/core/navigation/useTypedNavigation';
import { useOpenRewardsPage } from '../../../hooks/useOpenRewardsPage';

const note = (action: string) => logUserAction(action, 'MeScreenPostLogin');

export function useMemberActions(showCard: () => void) {
  const { t } = useSprintfTranslation();
  const alerts = useAlerts();
  const navigation = useTypedNavigation();
  const { userProfile, logout } = useAuth();
  const logTap = useLogTap();
  const openRewardsPage = useOpenRewardsPage();

  async function logOutAndGoHome() {
    // First, because it sends the token that the logout removes. Nobody waits for the line.
    void performOAuthRevokeAccessToken();
    // Awaited, so the home tab opens once the logout is through and not while the member is still
    // logged in.
    await logout();
    navigation.navigate('BottomTab', { screen: 'Home' });
  }

  return {
    editProfileButtonClick() {
      note('Pressed edit profile button');
      // The edit screen needs a profile to start from. Without one the press is noted in the crash
      // log, but it does not count as a tap in analytics.
      if (!userProfile) return;
      logTap('editProfile');
      navigation.navigate('EditProfileScreen', { profile: userProfile });
    },
    barCodeButtonClick() {
      note('Pressed QR code button');
      logTap('myProfile');
      showCard();
    },
    scanButtonClick() {
      logTap('qrCode');
      navigation.navigate('ScanToEarnPointsScreen');
    },
    onEarnPointsPress() {
      note('Pressed "Earn Point" button');
      openRewardsPage('earn');
    },
    onRedeemPress() {
      note('Pressed "Redeem" button');
      navigation.navigate('RedeemScreen', { tabType: OfferTypes.Coupon });
    },
    onMyRewardsPress() {
      note('Pressed "My Rewards" button');
      navigation.navigate('MyRewardScreen', {});
    },
    // RewardsMenu looks this handler up by exactly this spelling, so both have to change together.
    onPrivilagePress() {
      note('Pressed "Privilage" button');
      openRewardsPage('privileges');
    },
    // Leaves a trace and does not navigate. A title of Spa with the identifier a1 is noted as
    // "Spa" (a1).
    onCarouselPress({ title, identifier }: ContentfulCarouselItem) {
      note(`Pressed carousel item: "${title}" (${identifier})`);
    },
    // The tap is reported when the question appears, whatever the answer. The button for no
    // carries no handler, so it leaves the session as it is.
    logoutButtonClick() {
      logTap('logout');
      alerts.show({
        title: t('logout_confirmation_title'),
        message: t('logout_confirmation_message'),
        buttons: [
          { text: t('generic_no') },
          { text: t('generic_yes'), onPress: () => void logOutAndGoHome() },
        ],
      });
    },
  };
}

/**
 * Derived from the hook, so a handler added or renamed above changes the props of the page's
 * sections at once.
 */
export type MemberActions = ReturnType<typeof useMemberActions>;
