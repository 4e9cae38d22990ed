/*
 * Launches the map, the notification handling, the onboarding permissions and, on iOS, the icon
 * shortcuts when the calling component mounts. Each has its own effect, so a slow or failing one
 * does not hold up the others.
 */
import { useAuth } from '@tarvo/core/auth/authContext';
import { afterInteractions } from '@tarvo/core/device/afterInteractions';
import { isIOS } from '@tarvo/core/device/platform';
import { permissionCheckAtom } from '@tarvo/core/domains/home/onboarding/permissionCheckAtom';
import { useRequestOnboardingPermissions } from '@tarvo/core/domains/home/onboarding/useRequestOnboardingPermissions';
import { useInitializeMap } from '@tarvo/core/domains/map/useInitializeMap';
import { useNotification } from '@tarvo/core/domains/notifications/notificationContext';
import { debugLogger } from '@tarvo/core/logging/debugLogger';
import { useAtom } from 'jotai';
import { useEffect, useEffectEvent } from 'react';
import { useQuickActionHandler } from './useQuickActionHandler';

const debug = debugLogger('tarvo:app:screens:HomeScreen');

/** The map takes no user id until it has had time to start. */
const MAP_USER_DELAY_MS = 2000;

function useMapStartup() {
  const { isMapInited, initializeMap, registerMapUserId } = useInitializeMap();
  const { userProfile, isFetchingUserProfile } = useAuth();
  // During a fetch the id counts as unknown, so no profile that is about to change gets
  // registered.
  const profileId = isFetchingUserProfile ? undefined : userProfile?.id;

  // As an effect event it calls the initializeMap of the latest render, while the empty dependency
  // list below keeps the effect to the mount.
  const start = useEffectEvent(initializeMap);
  useEffect(() => start(), []);

  useEffect(() => {
    if (!isMapInited || !profileId) return;
    // A change of profile or an unmount within the two seconds cancels the pending registration.
    const timer = setTimeout(() => registerMapUserId(profileId), MAP_USER_DELAY_MS);
    return () => clearTimeout(timer);
  }, [isMapInited, profileId, registerMapUserId]);
}

function usePermissionStartup() {
  const [wereAsked, setWereAsked] = useAtom(permissionCheckAtom);
  const { setupNotificationHandlers } = useNotification();
  const requestOnboardingPermissions = useRequestOnboardingPermissions();

  // The flag is set only after the awaited step succeeds. If the permission request fails, it
  // stays unset and the next mount asks again.
  const start = useEffectEvent(async () => {
    await (wereAsked ? setupNotificationHandlers() : requestOnboardingPermissions());
    setWereAsked(true);
  });
  // Nothing awaits the start, so its errors are caught and logged here.
  useEffect(
    () =>
      afterInteractions(() => void start().catch((error: unknown) => debug('Failed to initialize:', error))),
    [],
  );
}

/** What runs once the main interface shows. */
export function useHomeStartup() {
  const { checkInitialNotification } = useNotification();
  const { setQuickActionListener } = useQuickActionHandler();

  useEffect(() => void checkInitialNotification(), [checkInitialNotification]);
  useMapStartup();
  usePermissionStartup();
  // The listener function changes with the language, which releases the old subscription and
  // registers again.
  useEffect(() => (isIOS() ? setQuickActionListener() : undefined), [setQuickActionListener]);
}
