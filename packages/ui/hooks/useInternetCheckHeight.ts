import { atom, useAtom } from 'jotai';

export const internetCheckHeightAtom = atom<number | undefined>(undefined);

/** The height of the offline banner: 0 once the connection is back, none before it was first shown. */
export function useInternetCheckHeight() {
  const [internetCheckHeight, setInternetCheckHeight] = useAtom(internetCheckHeightAtom);
  return { internetCheckHeight, setInternetCheckHeight };
}
