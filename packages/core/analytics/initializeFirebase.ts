import { analytics } from '@tarvo/platform/analytics';
import { permissions } from '@tarvo/platform/permissions';
import { checkPermission } from '../device/permissionChecks';
import { isIOS } from '../device/platform';
import { logAnalyticsFailure } from './logAnalyticsFailure';

/** On iOS the app measures only while the user consents, or where the system has no consent to ask for. */
export async function followTrackingConsent({ mayAsk = false } = {}) {
  if (!isIOS()) return;
  try {
    const stored = await checkPermission('tracking');
    const isUndecided = stored === 'denied';
    const status = isUndecided && mayAsk ? await permissions.request('tracking') : stored;
    await analytics.setCollectionEnabled(status === 'granted' || status === 'unavailable');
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
  await followTrackingConsent({ mayAsk: true });
  await initializeAnalytics().catch(logAnalyticsFailure);
}
