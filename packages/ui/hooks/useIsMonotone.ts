import { initConfigAtom } from '@tarvo/core/domains/content/config/initConfigAtom';
import { atom, useAtomValue } from 'jotai';

const isMonotoneAtom = atom((get) => get(initConfigAtom).monotoneConfig?.isMonotoneEnabled === true);

/** Whether the remote configuration asks for grey tones. */
export function useIsMonotone() {
  return useAtomValue(isMonotoneAtom);
}
