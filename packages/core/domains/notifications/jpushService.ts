/*
 * Gets the JPush registration id, from storage if it was saved before, else from the service. An
 * empty id is not stored, so the next call asks again.
 */
import { jpush } from '@tarvo/platform/jpush';
import { mmkvStorage } from '../../storage/mmkvStorage';

const STORAGE_KEY = 'jpushToken';

export async function getToken() {
  try {
    const stored = mmkvStorage.getItem(STORAGE_KEY);
    if (stored) return stored;
    const registrationId = await jpush.registrationId();
    if (registrationId) mmkvStorage.setItem(STORAGE_KEY, registrationId);
    return registrationId || null;
  } catch (error) {
    console.error('[JPush Service] Failed to get token:', error);
    return null;
  }
}
