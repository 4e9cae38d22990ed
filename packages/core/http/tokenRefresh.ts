import { client } from '@tarvo/api/client';
import { issControllerRefreshAccessToken } from '@tarvo/api/operations';
import type { FailureBody } from '@tarvo/api/records';
import { type AxiosError, type InternalAxiosRequestConfig, isAxiosError } from 'axios';
import { atom } from 'jotai';
import { currentIdentity, getUserCredentialsStore, setUserCredentialsStore } from '../auth/credentials';
import { debugLogger } from '../logging/debugLogger';
import { globalStore } from '../storage/globalStore';

declare module 'axios' {
  interface AxiosRequestConfig {
    /** False on the refresh call and on a re-send, whose failures start no refresh. */
    _shouldRefreshAccessToken?: boolean;
    /** `currentIdentity()` when the request left. */
    _identity?: number;
  }
}

const debug = debugLogger('tarvo:core:utils:api');

const INVALID_ACCESS_TOKEN = 4013;
const REFRESH_FAILED = 'Failed to refresh access token';

const pendingRefreshAtom = atom<{ identity: number; done: Promise<void> } | null>(null);

export const isInvalidAccessTokenResponse = (body?: FailureBody) =>
  body?.status?.code === INVALID_ACCESS_TOKEN;

async function attemptRefreshAccessToken() {
  const { accessToken, refreshToken } = (await getUserCredentialsStore()) ?? {};
  if (!accessToken || !refreshToken) return undefined;

  const { status, data: envelope } = await issControllerRefreshAccessToken({
    body: { accessToken, refreshToken },

    _shouldRefreshAccessToken: false,
  });
  if (status !== 201) throw new Error(REFRESH_FAILED);
  debug('attemptRefreshToken', 'Refresh access token call success');
  if (!envelope.data?.accessToken) throw new Error('No access token in refresh token response');
  return envelope.data.accessToken;
}

async function refreshAndStore(identity: number) {
  const accessToken = await attemptRefreshAccessToken();
  if (!accessToken) throw new Error(REFRESH_FAILED);
  // Storing it after a logout would log the member back in.
  if (identity === currentIdentity()) await setUserCredentialsStore(accessToken);
}

/** One refresh serves every request of a member that fails while it runs. */
function sharedRefresh(identity: number) {
  const label = '[Interceptor] Response error';
  const pending = globalStore.get(pendingRefreshAtom);
  if (pending?.identity === identity) {
    debug(
      label,
      'invalid access token error, refresh access token request is already in progress, wait for the result',
    );
    return pending.done;
  }

  debug(label, 'invalid access token error, try to refresh the access token now');
  const done: Promise<void> = refreshAndStore(identity).finally(() =>
    globalStore.set(pendingRefreshAtom, (slot) => (slot?.done === done ? null : slot)),
  );
  globalStore.set(pendingRefreshAtom, { identity, done });
  return done;
}

/**
 * Gives a request whose token had expired its one second chance. Once its sender has logged out it just fails:
 * it must neither go out under the next user's name nor log that user out.
 */
export async function refreshAndResend(
  request: InternalAxiosRequestConfig,
  expired: AxiosError,
  onLoginExpired: () => Promise<void>,
) {
  const hasSenderLeft = () => request._identity !== currentIdentity();
  if (hasSenderLeft()) throw expired;

  try {
    await sharedRefresh(currentIdentity());
  } catch (error) {
    debug('[Interceptor] Refresh access token error', error instanceof Error ? error.message : error);
    // A line that fails refuses nobody, and a logout would forget the member's bookings.
    if (!isAxiosError(error) || !error.response) throw error;
    if (!hasSenderLeft()) await onLoginExpired();
    throw expired;
  }
  if (hasSenderLeft()) throw expired;

  debug('Retry the request after refresh access token, %s: %s', request.method?.toUpperCase(), request.url);
  return client.instance.request({ ...request, _shouldRefreshAccessToken: false });
}
