/*
 * Persists two facts about start-up: when the reference data were last loaded, and whether the
 * biometric permission was requested. The setter works outside components too.
 */
import { globalStore } from '../storage/globalStore';
import { persistedAtom } from '../storage/persistedAtom';

/**
 * The initial lastUpdatedTime, before any load was recorded.
 */
export const NEVER_LOADED = -1;

/** When the current language's reference data were last all loaded. */
export const offlineDataInfoAtom = persistedAtom('offlineDataInfo', { lastUpdatedTime: NEVER_LOADED });

export const isBiometricPermissionRequestedAtom = persistedAtom('isBiometricPermissionRequested', false);

export function setIsBiometricPermissionRequested(isRequested: boolean) {
  globalStore.set(isBiometricPermissionRequestedAtom, isRequested);
}
