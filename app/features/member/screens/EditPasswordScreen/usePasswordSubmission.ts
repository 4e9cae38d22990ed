/*
 * Sends the new password and runs what follows. Success logs the member out, keeps a banner up for
 * two seconds and then goes to the Me tab; failure is counted and shows an error banner. isChanged
 * tells the logout made here from other changes of login, and so decides which navigation takes
 * place.
 */
import { useAuth } from '@tarvo/core/auth/authContext';
import { useOnLoginChange } from '@tarvo/core/auth/useOnLoginChange';
import { useChangePasswordMutation } from '@tarvo/core/domains/member/useChangePasswordMutation';
import { useOnRefocus } from '@tarvo/core/navigation/useOnRefocus';
import { useTypedNavigation } from '@tarvo/core/navigation/useTypedNavigation';
import { useState } from 'react';

const TIME_TO_READ_MS = 2_000;

export function usePasswordSubmission() {
  const navigation = useTypedNavigation();
  const { logout } = useAuth();
  const { changePassword, isChangingPassword } = useChangePasswordMutation();
  const [isChanged, setIsChanged] = useState(false);
  const [banner, setBanner] = useState<'success' | 'unconfirmed' | 'error'>();
  const [failures, setFailures] = useState(0);

  const leave = () => navigation.navigate('BottomTab', { screen: 'Me' });
  // Coming back during the wait leaves at once, as the form has served its purpose.
  useOnRefocus(() => {
    if (isChanged) leave();
  });
  // Whose login ends in any other way has no password to change here.
  useOnLoginChange(() => {
    if (!isChanged) navigation.goBack();
  });

  async function onSuccess(isCertain: boolean) {
    // Has to precede the logout: the login change would otherwise go back and take the banner away
    // before it is read.
    setIsChanged(true);
    setBanner(isCertain ? 'success' : 'unconfirmed');
    await logout();
    setTimeout(leave, TIME_TO_READ_MS);
  }

  function onError() {
    // The count rises with each failure, so a repeated one can be told apart although the banner
    // stays at 'error'.
    setFailures((count) => count + 1);
    setBanner('error');
  }

  return {
    submit: (password: string) => changePassword(password, { onSuccess, onError }),
    isChangingPassword,
    isChanged,
    failures,
    banner,
    hideBanner: () => setBanner(undefined),
  };
}
