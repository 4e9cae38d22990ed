import type { PushSubscriptionSettings } from '@tarvo/api/records';
import {
  isMissingSettingsError,
  pushSubscriptionSettingsAtom,
  subscriptionSettingsInitialValue,
  usePushSubscriptionSettingsMutation,
  usePushSubscriptionSettingsOptionsQuery,
} from '@tarvo/core/domains/notifications/subscriptionSettings';
import { useIsNotificationPermissionGranted } from '@tarvo/core/domains/notifications/useIsNotificationPermissionGranted';
import { globalStore } from '@tarvo/core/storage/globalStore';
import { useAtom } from 'jotai';
import { useEffect, useEffectEvent, useRef } from 'react';

/** The phone's copy of the push settings, kept in step with the backend's. */
export function usePushSettings() {
  const isGranted = useIsNotificationPermissionGranted();
  const [settings, setSettings] = useAtom(pushSubscriptionSettingsAtom);
  const [answer, read] = usePushSubscriptionSettingsOptionsQuery();
  const [, write] = usePushSubscriptionSettingsMutation();
  const lastConfirmed = useRef(settings);

  function save(next: PushSubscriptionSettings) {
    setSettings(next);
    write.mutateAsync({ body: { settings: next } }).then(
      () => {
        lastConfirmed.current = next;
      },
      () => {
        // A newer change is on its way, and what is read now may come after it.
        if (globalStore.get(pushSubscriptionSettingsAtom) !== next) return;
        setSettings(lastConfirmed.current);
        // The backend may have stored them, and only its answer got lost.
        void read.refetch();
      },
    );
  }

  const adoptAnswer = useEffectEvent(() => {
    if (!answer?.settings || write.isPending) return;
    lastConfirmed.current = answer.settings;
    setSettings(answer.settings);
  });
  // An answer cached before this screen opened may be older than the last change.
  const answeredAt = read.isFetchedAfterMount && read.isSuccess ? read.dataUpdatedAt : 0;
  useEffect(() => {
    if (answeredAt) adoptAnswer();
  }, [answeredAt]);

  const saveDefaults = useEffectEvent(() => save(subscriptionSettingsInitialValue));
  const needsDefaults = isGranted && isMissingSettingsError(read.error) && !read.isFetching && write.isIdle;
  useEffect(() => {
    if (needsDefaults) saveDefaults();
  }, [needsDefaults]);

  return { isGranted: isGranted ?? false, settings, save };
}
