import { atom } from 'jotai';
import { openExternalBrowser } from '../links/openLinks';
import { debugLogger } from '../logging/debugLogger';
import { globalStore } from '../storage/globalStore';

const debug = debugLogger('tarvo:app:utils:airlineReturn');

type Scheme = string | undefined;

const returnSchemeAtom = atom<{ lookup?: Promise<Scheme> }>({});

/** The link that leads back to the airline app which started a wallet flow, or the search for it. */
export function setAirlineReturnScheme(scheme: Scheme | Promise<Scheme>) {
  const lookup = Promise.resolve(scheme).catch((error) => {
    debug('airlineReturn: scheme lookup failed: %s', error);
    return undefined;
  });
  globalStore.set(returnSchemeAtom, { lookup });
}

export async function openAirlineReturnSchemeIfAny() {
  const scheme = await globalStore.get(returnSchemeAtom).lookup;
  if (scheme) await openExternalBrowser(scheme);
  else debug('airlineReturn: no scheme, staying in the app');
}
