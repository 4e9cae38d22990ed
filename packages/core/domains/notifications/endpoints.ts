import type { EndpointPlatform, NotificationStatusReport, RegisteredEndpoint } from '@tarvo/api/records';
import { KEYCHAIN_PATIENCE_MS } from '@tarvo/platform/keychain/types';
import { getUserCredentialsStore, type UserCredentials } from '../../auth/credentials';
import { debug, logFailure } from './debug';
import { getEndpointPlatform } from './endpointPlatform';
import { getToken as getFcmToken } from './fcmService';
import { getToken as getJPushToken } from './jpushService';
import type { PushSession } from './PushSession';
import { isMissingSettingsError, subscriptionSettingsInitialValue } from './subscriptionSettings';

const FETCH_TOKEN: Record<EndpointPlatform, () => Promise<string | null>> = {
  APNS: getFcmToken,
  FCM: getFcmToken,
  JPUSH: getJPushToken,
};

const endpointOf = (endpoint: string, platform: EndpointPlatform) => ({
  endpoint,
  platform,
  payloadTypes: ['notification'],
});

const buildEndpointUpdate = ({ endpoint, platform }: RegisteredEndpoint, token: string) => ({
  oldEndpoint: { endpoint, ...platform },
  newEndpoint: { endpoint: token, ...platform },
});

/** The enabled end points of a platform; nothing when the list could not be read. */
export async function readEndpoints({ backend }: PushSession, platform: EndpointPlatform) {
  const { isSuccess, data } = await backend.readEndpoints();
  if (!isSuccess) return undefined;
  return (data.data?.endpoints ?? []).filter(
    (entry) => entry.enabled && entry.platform.platform === platform,
  );
}

async function ensureSubscriptionSettings({ backend }: PushSession) {
  const { error } = await backend.readSettings();
  if (isMissingSettingsError(error))
    await backend.storeSettings({ body: { settings: subscriptionSettingsInitialValue } });
}

async function createEndpoint(session: PushSession, token: string, platform: EndpointPlatform) {
  await session.backend.createEndpoint({ body: endpointOf(token, platform) });
  await ensureSubscriptionSettings(session);
}

/** Makes the backend's end point for this phone hold the token. Rejects when a write fails. */
export async function registerEndpoint(session: PushSession, token: string) {
  // While the keychain is being read, a member passes for a guest, and would miss what is pushed to them.
  await getUserCredentialsStore(KEYCHAIN_PATIENCE_MS);
  const platform = await getEndpointPlatform();
  const registered = (await readEndpoints(session, platform))?.[0];

  if (!registered) {
    await createEndpoint(session, token, platform);
  } else if (registered.endpoint !== token) {
    await session.backend.updateEndpoint(buildEndpointUpdate(registered, token));
  } else if (platform !== 'JPUSH') {
    await ensureSubscriptionSettings(session);
    await session.backend.readSettings();
  }
}

const knownToken = ({ state }: PushSession) => state.fcmToken ?? state.jpushToken;

/** An iPhone has an end point to move only once a set-up has asked for its token. */
async function resolvePushToken(session: PushSession) {
  const platformValue = await getEndpointPlatform();
  const fetchToken = platformValue === 'APNS' ? () => null : FETCH_TOKEN[platformValue];
  return { token: knownToken(session) ?? (await fetchToken()), platformValue };
}

/** Registers the phone under whoever is logged in by now, unless it is. Rejects when that fails. */
export async function ensureEndPoint(session: PushSession) {
  const { token } = await resolvePushToken(session);
  if (token) await registerEndpoint(session, token);
}

export async function clearEndPoints(session: PushSession, sender?: UserCredentials) {
  try {
    const { token, platformValue } = await resolvePushToken(session);
    if (token)
      await session.backend.deleteEndpoint({ body: endpointOf(token, platformValue), _sender: sender });
  } catch (error) {
    logFailure('Failed to delete endpoint:', error);
  }
}

export async function linkEndPoints(session: PushSession) {
  try {
    const { token, platformValue } = await resolvePushToken(session);
    if (token) await createEndpoint(session, token, platformValue);
  } catch (error) {
    logFailure('Failed to create endpoint or initialize notification settings:', error);
  }
}

export async function reportNotificationStatus(
  session: PushSession,
  nid: string | undefined,
  status: NotificationStatusReport['status'],
) {
  // A push that launched the app is ahead of the set-up, but proves that there is a token.
  const token = knownToken(session) ?? (await FETCH_TOKEN[await getEndpointPlatform()]());
  if (!token || !nid) return debug('Invalid token or nid:', { hasToken: Boolean(token), nid });
  session.backend.postStatus({
    body: { nid, status, timestamp: Math.floor(Date.now() / 1000), endpoint: token },
  });
}
