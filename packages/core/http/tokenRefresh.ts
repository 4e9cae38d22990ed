import { client } from '@tarvo/api/client';
import { PERSONAL_ADDRESS } from '@tarvo/api/generated/personal.gen';
import { issControllerRefreshAccessToken } from '@tarvo/api/operations';
import type { AxiosError, AxiosResponse, InternalAxiosRequestConfig } from 'axios';
import { atom } from 'jotai';
import {
  currentIdentity,
  getUserCredentialsStore,
  setUserCredentialsStore,
  storedMemberIdAtom,
  type UserCredentials,
} from '../auth/credentials';
import { patiently } from '../device/patiently';
import { debugLogger } from '../logging/debugLogger';
import { globalStore } from '../storage/globalStore';
import { answerOf } from './failure';

declare module 'axios' {
  interface AxiosRequestConfig {
    /** False on the refresh call and on a re-send, whose failures start no refresh. */
    _shouldRefreshAccessToken?: boolean;
    /** `currentIdentity()` when the request left. */
    _identity?: number;
    /** Sends the request as this user, who may have logged out by now. Without a token that is a guest. */
    _sender?: UserCredentials;
  }
}

const debug = debugLogger('tarvo:core:utils:api');

const REFRESH_FAILED = 'Failed to refresh access token';

const FIRST_PAUSE_MS = 2000;
const LONGEST_PAUSE_MS = 30_000;

interface Renewal {
  identity: number;
  isRenewed: Promise<boolean>;
  /** Until then whoever asks shares its outcome. */
  sharedUntil: number;
  /** How often in a row nobody has answered. */
  failures: number;
}

const latestRenewalAtom = atom<Renewal | null>(null);

let onLoginExpired = async () => {};

/** The client itself can only find that a login has expired. */
export function setLoginExpiredHandler(handler: () => Promise<void>) {
  onLoginExpired = handler;
}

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
    if (!answerOf(error)) throw error;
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
  // The same member has logged in afresh on a web site, which the answer to the old login says nothing of.
  if ((await getUserCredentialsStore())?.accessToken !== credentials.accessToken) return true;
  if (accessToken) void setUserCredentialsStore(accessToken);
  else await onLoginExpired();
  return Boolean(accessToken);
}

/**
 * Renews the member's access token, once for all who ask meanwhile. False when the login has ended, of which the
 * member has then been told. Rejects when it is not known whether it has: the login stays, and a struggling service is
 * left alone for a while, longer each time.
 */
export function renewLogin() {
  const label = '[Interceptor] Response error';
  const identity = currentIdentity();
  const latest = globalStore.get(latestRenewalAtom);
  const own = latest?.identity === identity ? latest : undefined;
  if (own && performance.now() < own.sharedUntil) {
    debug(
      label,
      'invalid access token error, refresh access token request is already in progress, wait for the result',
    );
    return own.isRenewed;
  }

  debug(label, 'invalid access token error, try to refresh the access token now');
  const renewal: Renewal = {
    identity,
    isRenewed: renew(identity),
    sharedUntil: Number.POSITIVE_INFINITY,
    failures: own?.failures ?? 0,
  };
  globalStore.set(latestRenewalAtom, renewal);
  renewal.isRenewed.then(
    () => Object.assign(renewal, { sharedUntil: 0, failures: 0 }),
    () => {
      const pause = Math.min(FIRST_PAUSE_MS * 2 ** renewal.failures, LONGEST_PAUSE_MS);
      Object.assign(renewal, { sharedUntil: performance.now() + pause, failures: renewal.failures + 1 });
    },
  );
  return renewal.isRenewed;
}

function resend(request: InternalAxiosRequestConfig) {
  debug('Retry the request after refresh access token, %s: %s', request.method?.toUpperCase(), request.url);
  return client.instance.request({ ...request, _shouldRefreshAccessToken: false });
}

/** For what a guest may ask too, which must not wait long for a login that hardly matters to it. */
const renewLoginSoon = patiently(renewLogin);

/**
 * Gives a request whose token had expired its one second chance: as the member, or as a guest while the login cannot be
 * renewed, or no longer. What depends on who asks then just fails, for it must not go out under the next user's name,
 * unless it names its sender.
 */
export async function refreshAndResend(request: InternalAxiosRequestConfig, expired: AxiosError) {
  if (request._sender) {
    const accessToken = await attemptRefreshAccessToken(request._sender);
    if (!accessToken) throw expired;
    return resend({ ...request, _sender: { ...request._sender, accessToken } });
  }

  const isPersonal = PERSONAL_ADDRESS.test(request.url ?? '');
  const isSenderHere = () => request._identity === currentIdentity();
  async function isRenewed() {
    const accessToken = (await getUserCredentialsStore())?.accessToken;
    // The refusal was slow, and others have had the login renewed since.
    if (accessToken && request.headers.get('Authorization') !== `Bearer ${accessToken}`)
      return isSenderHere();
    try {
      return isSenderHere() && (await (isPersonal ? renewLogin() : renewLoginSoon())) && isSenderHere();
    } catch (error) {
      debug('[Interceptor] Refresh access token error', error instanceof Error ? error.message : error);
      if (isPersonal) throw error;
      return false;
    }
  }

  if (await isRenewed()) return resend(request);
  if (isPersonal) throw expired;
  return resend({ ...request, _sender: {} });
}

/** A guest was asked in the place of a member, and knows nothing of what is theirs. */
export const isOfStandIn = ({ config }: AxiosResponse) =>
  config._sender !== undefined && globalStore.get(storedMemberIdAtom) !== undefined;
