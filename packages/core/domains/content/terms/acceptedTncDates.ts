import { globalStore } from '../../../storage/globalStore';
import { persistedAtom } from '../../../storage/persistedAtom';

/** The day of the accepted version: a date, or its ISO text once it has been through storage. */
export type AcceptedDate = Date | string | null | undefined;

export const acceptedTncDatesAtom = persistedAtom<Record<string, AcceptedDate>>('tnc', {
  tc_main: null,
  tc_luggo: null,
  tc_luggo_useof: null,
  tc_pics: null,
});

/** The consent that early versions of the app stored. Nothing sets it any more. */
export const consentAtom = persistedAtom('consent', false);

export function saveAcceptedTncDate(id: string, date: Date | null) {
  globalStore.set(acceptedTncDatesAtom, (dates) => ({ ...dates, [id]: date }));
}

export const deleteAcceptedTncDate = (id: string) => saveAcceptedTncDate(id, null);
