/*
 * Keeps a return link in the global store as a promise, so that it can be opened later even if the
 * search for it is still running.
 */
import { urlOpener } from '@tarvo/platform/urlOpener';
import { atom } from 'jotai';
import { debugLogger } from '../../logging/debugLogger';
import { globalStore } from '../../storage/globalStore';

const debug = debugLogger('tarvo:app:utils:airlineReturn');

type Scheme = string | undefined;

/**
 * Empty at first, in which case opening returns at once.
 */
const returnSchemeAtom = atom<{ lookup?: Promise<Scheme> }>({});

/** The link that leads back to the airline app which started a wallet flow, or the search for it. */
export function setAirlineReturnScheme(scheme: Scheme | Promise<Scheme>) {
  // Promise.resolve takes a ready link and a pending one alike. A failed search becomes undefined,
  // so awaiting it later cannot throw.
  const lookup = Promise.resolve(scheme).catch((error) => {
    debug('airlineReturn: scheme lookup failed: %s', error);
    return undefined;
  });
  globalStore.set(returnSchemeAtom, { lookup });
}

export async function openAirlineReturnSchemeIfAny() {
  const { lookup } = globalStore.get(returnSchemeAtom);
  if (!lookup) return;
  const scheme = await lookup;
  if (!scheme) return debug('airlineReturn: no scheme for this session — staying in Tarvo');
  await urlOpener
    .open(scheme)
    .catch((error) => debug('airlineReturn: could not open scheme=%s: %s', scheme, error));
}
