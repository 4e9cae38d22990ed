/*
 * Registers a login callback that opens the completion page in the in-app browser and returns a
 * promise for the modal's closing.
 */
import { useAuth } from '@tarvo/core/auth/authContext';
import { PROFILE_COMPLETED_URL } from '@tarvo/core/browser/addresses';
import { useVairoRewardsWebViewLocale } from '@tarvo/core/domains/rewards/useVairoRewardsWebViewLocale';
import { settings } from '@tarvo/settings';
import { useInAppBrowser } from '@tarvo/ui/organisms/InAppBrowserModal/useInAppBrowser';
import { useModal } from '@tarvo/ui/providers/modal/modalContext';
import { event } from '@tarvo/ui/providers/modal/modalEvents';

/**
 * Resolves at the first close event after the call and then removes its own listener, so repeated
 * logins leave none behind.
 */
const nextModalClose = () =>
  new Promise<void>((resolve) => {
    function onClose() {
      event.off('close', onClose);
      resolve();
    }
    event.on('close', onClose);
  });

/** Answers a login with an incomplete profile by the rewards site's completion page. The login waits until it closes. */
export function useIncompleteProfilePage() {
  const locale = useVairoRewardsWebViewLocale();
  const openBrowser = useInAppBrowser();
  const { closeModal } = useModal();

  useAuth(() => {
    closeModal();
    openBrowser({
      url: `${settings.login.rewardsOrigin}/${locale}/account/incomplete?cb=${PROFILE_COMPLETED_URL}`,
      preserveCache: true,
      hideToolBar: true,
      logoutOnUserDismiss: true,
      login: false,
      loginInitiator: 'generic',
    });
    // Begins to listen only after closeModal and openBrowser have been called, so a close event
    // raised during those calls does not end the wait.
    return nextModalClose();
  });
}
