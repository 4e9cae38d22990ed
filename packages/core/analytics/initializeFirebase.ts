import { analytics } from '@tarvo/platform/analytics';
import { permissions } from '@tarvo/platform/permissions';
import { isIOS } from '../device/platform';
import { logAnalyticsFailure } from './logAnalyticsFailure';

/** On iOS collection is off until the user consents, or the system has no consent to ask for. */
export async function setupATTrackingPermission() {
  if (!isIOS()) return;
  try {
    const stored = await permissions.check('tracking');
    const isUndecided = stored === 'denied';
    const status = isUndecided ? await permissions.request('tracking') : stored;
    if (status === 'granted' || status === 'unavailable') await analytics.enableCollection();
  } catch (error) {
    console.log(error);
  }
}

export async function initializeAnalytics() {
  await analytics.logAppOpen();
}

/** Never rejects, so the root need not wait for it. */
export async function initializeFirebase() {
  console.log('Initializing Firebase...');
  await setupATTrackingPermission();
  await initializeAnalytics().catch(logAnalyticsFailure);
}
