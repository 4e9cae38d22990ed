import { atom } from 'jotai';
import { patiently } from '../device/patiently';
import { debugLogger } from '../logging/debugLogger';
import { globalStore } from '../storage/globalStore';
import { SECURE_VALUE_KEYS } from '../storage/storageKeys';
import { getSecureValue, removeSecureValue, setSecureValue } from './secureValues';

export interface UserCredentials {
  accessToken?: string;
  refreshToken?: string;
  /** The member id. */
  salesforceId?: string;
}

const debug = debugLogger('tarvo:core:utils:auth');

/** In the order of access token, refresh token and member id. */
const SERVICES = [
  SECURE_VALUE_KEYS.ACCESS_TOKEN_KEY,
  SECURE_VALUE_KEYS.REFRESH_TOKEN_KEY,
  SECURE_VALUE_KEYS.SALESFORCE_ID_KEY,
];

/** The copy that spares each request the keychain. Null until that was read. */
const copyAtom = atom<UserCredentials | null>(null);

/** The member as whom requests are sent. Known before any screen shows. */
export const storedMemberIdAtom = atom((get) => {
  const credentials = get(copyAtom);
  return credentials?.accessToken ? credentials.salesforceId : undefined;
});

const startUpReadAtom = atom<{ pending?: Promise<UserCredentials | null> }>({});
const wasUnreadableAtom = atom(false);
const identityAtom = atom(0);

const copy = {
  getValue: () => globalStore.get(copyAtom),
  setValue: (credentials: UserCredentials | null) => globalStore.set(copyAtom, credentials),
};

/** Changes with every change of who the app takes the user for. An answer asked for under another value is someone else's. */
export const currentIdentity = () => globalStore.get(identityAtom);

export const onIdentityChange = (listener: () => void) => globalStore.sub(identityAtom, listener);

/** Calls back when a member logs out or another one follows, however that comes about. Not when a guest logs in. */
export function onMemberGone(listener: () => void) {
  let memberId = globalStore.get(storedMemberIdAtom);
  return globalStore.sub(storedMemberIdAtom, () => {
    const leaving = memberId;
    memberId = globalStore.get(storedMemberIdAtom);
    if (leaving) listener();
  });
}

// Counted outside the store, so that a value never comes round again when the store starts afresh.
let lastIdentity = 0;
const changeIdentity = () => globalStore.set(identityAtom, ++lastIdentity);

const readKeychain = patiently(async () => {
  const [accessToken, refreshToken, salesforceId] = await Promise.all(SERVICES.map(getSecureValue));
  // A login or logout while the keychain was being read is the newer truth.
  if (copy.getValue()) return;
  // A login that was cut off while it was being stored is none: half of one would be a member here and a guest there.
  const isLogin = Boolean(accessToken && salesforceId);
  copy.setValue(isLogin ? { accessToken, refreshToken, salesforceId } : {});
  if (isLogin && globalStore.get(wasUnreadableAtom)) changeIdentity();
});

/** Null when the keychain cannot be read, or not soon; the next call tries again. */
export async function getUserCredentialsStore(patienceMs?: number): Promise<UserCredentials | null> {
  if (copy.getValue()) return copy.getValue();
  try {
    await readKeychain(patienceMs);
  } catch (error) {
    // An iPhone that a push has started before its first unlock. Until then the member passes for a guest.
    globalStore.set(wasUnreadableAtom, true);
    debug('getUserCredentialsStore error', error);
  }
  return copy.getValue();
}

/** Changes only the values given. The next request carries them, even if nobody waits for the keychain. */
export async function setUserCredentialsStore(
  accessToken?: string,
  refreshToken?: string,
  salesforceId?: string,
) {
  const old = copy.getValue();
  copy.setValue({
    accessToken: accessToken ?? old?.accessToken,
    refreshToken: refreshToken ?? old?.refreshToken,
    salesforceId: salesforceId ?? old?.salesforceId,
  });
  if (salesforceId !== undefined && salesforceId !== old?.salesforceId) changeIdentity();

  const values = [accessToken, refreshToken, salesforceId];
  const write = (service: string, value?: string) => value !== undefined && setSecureValue(service, value);
  try {
    await Promise.all(SERVICES.map((service, index) => write(service, values[index])));
  } catch (error) {
    debug('setUserCredentialsStore error', error);
  }
}

/** False when the keychain still holds them. This run has forgotten them either way. */
export async function removeUserCredentialsStore() {
  copy.setValue({});
  changeIdentity();
  try {
    await Promise.all(SERVICES.map(removeSecureValue));
    return true;
  } catch (error) {
    debug('removeUserCredentialsStore error', error);
    return false;
  }
}

export const UserCredentialsSingleton = {
  getInstance: () => copy,
  /** Starts the first read. */
  init() {
    const pending = getUserCredentialsStore();
    globalStore.set(startUpReadAtom, { pending });
    return pending;
  },
  /** The first read, the same for every caller. */
  ready(): Promise<UserCredentials | null> {
    return globalStore.get(startUpReadAtom).pending ?? UserCredentialsSingleton.init();
  },
};
