import { useAuth } from '@tarvo/core/auth/authContext';
import { useChangePasswordMutation } from '@tarvo/core/domains/member/useChangePasswordMutation';
import { currentTab } from '@tarvo/core/navigation/currentTab';
import { useTypedNavigation } from '@tarvo/core/navigation/useTypedNavigation';
import { useState } from 'react';

const TIME_TO_READ_MS = 2_000;

export function usePasswordSubmission() {
  const navigation = useTypedNavigation();
  const { logout } = useAuth();
  const { changePassword, isChangingPassword } = useChangePasswordMutation();
  const [banner, setBanner] = useState<'success' | 'error'>();
  const [failures, setFailures] = useState(0);

  async function onSuccess() {
    const tab = currentTab();
    setBanner('success');
    await logout();
    // Outlives the screen: the profile under it must not stay open after the logout. Another tab has closed both.
    setTimeout(() => {
      if (currentTab() === tab) navigation.navigate('BottomTab', { screen: 'Me' });
    }, TIME_TO_READ_MS);
  }

  function onError() {
    setFailures((count) => count + 1);
    setBanner('error');
  }

  return {
    submit: (password: string) => changePassword(password, { onSuccess, onError }),
    isChangingPassword,
    failures,
    banner,
    hideBanner: () => setBanner(undefined),
  };
}
