import { atom, useAtomValue } from 'jotai';
import { initConfigAtom } from './initConfigAtom';

const isTerminal2EnabledAtom = atom((get) => get(initConfigAtom).terminal2Config?.isTerminal2Enabled ?? true);

/** Whether cards name a flight's terminal. They do unless the configuration says otherwise. */
export const useIsTerminal2Enabled = () => useAtomValue(isTerminal2EnabledAtom);
