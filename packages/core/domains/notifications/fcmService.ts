/*
 * Asks for the notification permission and fetches the cloud messaging token. Failures become
 * plain answers, false for a permission and null for a token, so callers check the value instead
 * of catching. Whether the user was prompted before is the caller's to remember; only a token
 * request under way is kept here.
 */
import { cloudMessaging } from '@tarvo/platform/cloudMessaging';
import { permissions } from '@tarvo/platform/permissions';
import type { PermissionStatus } from '@tarvo/platform/permissions/types';
import { checkPermission } from '../../device/permissionChecks';
import { isAndroid } from '../../device/platform';
import { debugLogger } from '../../logging/debugLogger';

const debug = debugLogger('tarvo:core:services:fcmService');

/**
 * A status that can't be read counts as denied, so a caller that skips denied phones won't prompt
 * then.
 */
async function readStatus(): Promise<PermissionStatus> {
  try {
    return await checkPermission('notifications');
  } catch (error) {
    debug('Failed to check notification permission status', error);
    return 'denied';
  }
}

export async function checkNotificationPermissionStatus() {
  const status = await readStatus();
  debug('Notification permission status:', status);
  return {
    status,
    isGranted: status === 'granted' || status === 'limited',
    isDenied: status === 'denied',
    isBlocked: status === 'blocked',
  };
}

async function askAndroid(alreadyRequested: boolean) {
  const current = await checkPermission('notifications');
  // A repeated call answers with the status just read and shows no prompt.
  const status = alreadyRequested ? current : await permissions.request('notifications');
  debug('[requestPermission] Android status:', status);
  return status === 'granted';
}

async function askIOS(alreadyRequested: boolean) {
  const status = await (alreadyRequested
    ? cloudMessaging.authorization()
    : cloudMessaging.requestAuthorization());
  debug('[requestPermission] iOS status:', status);
  // Provisional counts as allowed: iOS then delivers quietly without having asked the user.
  return status === 'authorized' || status === 'provisional';
}

/** Prompts only where `alreadyRequested` is false. Never rejects. */
export async function requestPermission(alreadyRequested = false, skipIfDeniedOrBlocked = true) {
  try {
    // With skipping on, a denied or blocked status ends the call before any prompt, even if none
    // was ever shown. With it off, `known` stays undefined and the platform is asked directly.
    const known = skipIfDeniedOrBlocked ? await checkNotificationPermissionStatus() : undefined;
    if (known?.isDenied || known?.isBlocked) {
      debug('[requestPermission] Permission is denied or blocked, skipping request');
      return false;
    }
    return await (isAndroid() ? askAndroid : askIOS)(alreadyRequested);
  } catch (error) {
    debug('Failed to request FCM permission', error);
    return false;
  }
}

async function fetchToken() {
  try {
    // A token can be had only once the device is registered for remote messages.
    if (!cloudMessaging.isRegistered()) await cloudMessaging.register();
    return await cloudMessaging.token();
  } catch (error) {
    debug('Failed to get token', error);
    return null;
  }
}

let pendingToken: Promise<string | null> | undefined;

/** Shared by callers at the same time, since a second registration makes the first fail. */
export function getToken() {
  // Cleared once settled, so that a null from a failed attempt isn't kept and the next call tries
  // afresh.
  pendingToken ??= fetchToken().finally(() => {
    pendingToken = undefined;
  });
  return pendingToken;
}
