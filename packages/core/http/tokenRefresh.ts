import { client } from '@tarvo/api/client';
import { issControllerRefreshAccessToken } from '@tarvo/api/operations';
import type { FailureBody } from '@tarvo/api/records';
import type { AxiosError, InternalAxiosRequestConfig } from 'axios';
import { atom } from 'jotai';
import {
  currentIdentity,
  getUserCredentialsStore,
  setUserCredentialsStore,
  type UserCredentials,
} from '../auth/credentials';
import { debugLogger } from '../logging/debugLogger';
import { globalStore } from '../storage/globalStore';
import { refusalOf } from './failure';

declare module 'axios' {
  interface AxiosRequestConfig {
    /** False on the refresh call and on a re-send, whose failures start no refresh. */
    _shouldRefreshAccessToken?: boolean;
    /** `currentIdentity()` when the request left. */
    _identity?: number;
    /** Sends the request as this user, who may have logged out by now. */
    _sender?: UserCredentials;
  }
}

const debug = debugLogger('tarvo:core:utils:api');

const INVALID_ACCESS_TOKEN = 4013;
const REFRESH_FAILED = 'Failed to refresh access token';

const pendingRenewalAtom = atom<{ identity: number; isRenewed: Promise<boolean> } | null>(null);

let onLoginExpired = async () => {};

/** The client itself can only find that a login has expired. */
export function setLoginExpiredHandler(handler: () => Promise<void>) {
  onLoginExpired = handler;
}

export const isInvalidAccessTokenResponse = (body?: FailureBody) =>
  body?.status?.code === INVALID_ACCESS_TOKEN;

/** Gives nothing when the login has ended. Rejects when a bad line or a broken backend leaves that open. */
async function attemptRefreshAccessToken(sender: UserCredentials) {
  const { accessToken, refreshToken } = sender;
  // A login taken over from a web site may come without the means to renew it.
  if (!accessToken || !refreshToken) return undefined;

  const answer = await issControllerRefreshAccessToken({
    body: { accessToken, refreshToken },
    _shouldRefreshAccessToken: false,
    _sender: sender,
  }).catch((error) => {
    if (!refusalOf(error)) throw error;
  });
  if (!answer) return undefined;
  if (answer.status !== 201) throw new Error(REFRESH_FAILED);
  debug('attemptRefreshToken', 'Refresh access token call success');
  if (!answer.data.data?.accessToken) throw new Error('No access token in refresh token response');
  return answer.data.data.accessToken;
}

async function renew(identity: number) {
  const credentials = await getUserCredentialsStore();
  if (!credentials?.accessToken) throw new Error(REFRESH_FAILED);

  const accessToken = await attemptRefreshAccessToken(credentials);
  // After a logout the token would log the member back in, and its refusal would log the next one out.
  if (identity !== currentIdentity()) return false;
  if (accessToken) void setUserCredentialsStore(accessToken);
  else await onLoginExpired();
  return Boolean(accessToken);
}

/**
 * Renews the member's access token, once for all who ask meanwhile. False when the login has ended, of which the
 * member has then been told. Rejects when it is not known whether it has: the login stays.
 */
export function renewLogin() {
  const label = '[Interceptor] Response error';
  const identity = currentIdentity();
  const pending = globalStore.get(pendingRenewalAtom);
  if (pending?.identity === identity) {
    debug(
      label,
      'invalid access token error, refresh access token request is already in progress, wait for the result',
    );
    return pending.isRenewed;
  }

  debug(label, 'invalid access token error, try to refresh the access token now');
  const isRenewed: Promise<boolean> = renew(identity).finally(() =>
    globalStore.set(pendingRenewalAtom, (slot) => (slot?.isRenewed === isRenewed ? null : slot)),
  );
  globalStore.set(pendingRenewalAtom, { identity, isRenewed });
  return isRenewed;
}

function resend(request: InternalAxiosRequestConfig) {
  debug('Retry the request after refresh access token, %s: %s', request.method?.toUpperCase(), request.url);
  return client.instance.request({ ...request, _shouldRefreshAccessToken: false });
}

/**
 * Gives a request whose token had expired its one second chance. Once its sender has logged out it just fails, for
 * it must not go out under the next user's name, unless it names its sender.
 */
export async function refreshAndResend(request: InternalAxiosRequestConfig, expired: AxiosError) {
  if (request._sender) {
    const accessToken = await attemptRefreshAccessToken(request._sender);
    if (!accessToken) throw expired;
    return resend({ ...request, _sender: { ...request._sender, accessToken } });
  }

  const hasSenderLeft = () => request._identity !== currentIdentity();
  if (hasSenderLeft()) throw expired;
  const isRenewed = await renewLogin().catch((error) => {
    debug('[Interceptor] Refresh access token error', error instanceof Error ? error.message : error);
    throw error;
  });
  if (!isRenewed || hasSenderLeft()) throw expired;
  return resend(request);
}
