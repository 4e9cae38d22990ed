import { NavigationContext } from '@react-navigation/native';
import { useContext, useEffect } from 'react';
import { getUserCredentialsStore } from '../../auth/credentials';
import { useIsConnected } from '../../device/useIsConnected';
import { logError } from '../../logging/crashLog';

/**
 * Only while the phone tells who the user is. It does nothing outside a screen, where the shell also holds the tracked
 * flights.
 */
export function useMemberRefetchOnFocus(refetch: () => void, isEnabled: boolean) {
  const navigation = useContext(NavigationContext);
  const isConnected = useIsConnected();

  useEffect(() => {
    if (!isEnabled || !isConnected || !navigation) return;
    const onFocus = () =>
      void getUserCredentialsStore()
        .then((credentials) => credentials && refetch())
        .catch(logError);
    if (navigation.isFocused()) onFocus();
    return navigation.addListener('focus', onFocus);
  }, [isEnabled, isConnected, navigation, refetch]);
}
