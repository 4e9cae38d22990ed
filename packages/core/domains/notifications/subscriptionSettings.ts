/*
 * Holds the push subscription levels and the requests around them. The persisted atom keeps the
 * settings on the phone, starting from the initial value, while the hooks read and store the
 * backend's copy. A 404 refusal is told apart from other errors, as it means that there is nothing
 * to read yet.
 */
import {
  notificationControllerCreateNotificationStatusHistoryMutation,
  subscriptionControllerGetSubscriptionSettingsOptions,
  subscriptionControllerSetSubscriptionSettingsMutation,
} from '@tarvo/api/queries';
import type { PushSubscriptionLevel, PushSubscriptionSettings } from '@tarvo/api/records';
import { refusalOf } from '../../http/failure';
import { usePayloadMutation, usePayloadQuery } from '../../http/payloadHooks';
import { persistedAtom } from '../../storage/persistedAtom';

/**
 * Gives all four topics the same level.
 */
export const settingsAtLevel = (level: PushSubscriptionLevel): PushSubscriptionSettings => ({
  announcement: level,
  flights: level,
  traffic: level,
  user: level,
});

/**
 * Every topic starts at 'FLIGHTS_ONLY', announcements and traffic included, not just flights.
 */
export const subscriptionSettingsInitialValue = settingsAtLevel('FLIGHTS_ONLY');

export const pushSubscriptionSettingsAtom = persistedAtom(
  'pushSubscriptionSettings',
  subscriptionSettingsInitialValue,
);

/** The backend's way of saying that this phone has stored no settings yet. */
export const isMissingSettingsError = (error: unknown) => refusalOf(error)?.httpStatus === 404;

export function usePushSubscriptionSettingsOptionsQuery() {
  return usePayloadQuery(subscriptionControllerGetSubscriptionSettingsOptions());
}

export function usePushSubscriptionSettingsMutation() {
  // TanStack Query queues by the scope's id, so the order holds across all components that use
  // this hook, not only within one.
  return usePayloadMutation({
    ...subscriptionControllerSetSubscriptionSettingsMutation(),
    // One after the other, so that the last one holds.
    scope: { id: 'pushSubscriptionSettings' },
  });
}

export function usePushNotificationHistoryStatusMutation() {
  return usePayloadMutation(notificationControllerCreateNotificationStatusHistoryMutation());
}
