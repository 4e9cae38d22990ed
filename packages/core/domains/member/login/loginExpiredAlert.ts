import { alerts } from '@tarvo/platform/alerts';
import { atom } from 'jotai';
import { currentIdentity } from '../../../auth/credentials';
import { getI18nRef, translate } from '../../../language/engine';
import { logError } from '../../../logging/crashLog';
import { globalStore } from '../../../storage/globalStore';
import { expireLogin } from './logoutUser';

const isShowingAtom = atom(false);

const showAlert = () =>
  new Promise<void>((resolve) =>
    alerts.show({
      title: translate('login_expired_title'),
      message: translate('login_expired_message'),
      buttons: [{ text: translate('login_expired_logout_button'), onPress: resolve }],
      onDismiss: resolve,
    }),
  );

/** True once the member is logged out through this alert. False at once when one is showing, or has no texts yet. */
export async function showLoginExpiredAlert() {
  if (globalStore.get(isShowingAtom) || !getI18nRef().isReady) return false;
  globalStore.set(isShowingAtom, true);
  const identity = currentIdentity();
  try {
    await showAlert();
    // Whoever has logged in meanwhile stays. The member is logged out even when a step of it fails.
    if (identity === currentIdentity()) await expireLogin().catch(logError);
    return true;
  } finally {
    globalStore.set(isShowingAtom, false);
  }
}

/** For a session that cannot be renewed. */
export async function handleRefreshAccessTokenError() {
  // The member is logged out even when one of the steps fails, and must be told why.
  await expireLogin().catch(logError);
  void showLoginExpiredAlert();
}
