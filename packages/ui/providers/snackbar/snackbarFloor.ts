import { atom, useSetAtom } from 'jotai';
import { useEffect } from 'react';
import type { SnackbarChannel } from './snackbarContext';

export const snackbarFloorsAtom = atom<Partial<Record<SnackbarChannel, number>>>({});

/** Keeps a channel's bar above something of this height at the bottom of the screen. */
export function useSnackbarFloor(channel: SnackbarChannel, height: number) {
  const setFloors = useSetAtom(snackbarFloorsAtom);
  useEffect(() => {
    if (height === 0) return;
    setFloors((floors) => ({ ...floors, [channel]: height }));
    return () => setFloors((floors) => ({ ...floors, [channel]: undefined }));
  }, [channel, height, setFloors]);
}
