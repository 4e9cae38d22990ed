import { useIsFocused } from '@react-navigation/native';
import { getTransportDataAtoms } from '@tarvo/core/domains/schedules/listAtoms';
import type { TransportType } from '@tarvo/core/domains/timetables/scheduleStore';
import { useAtomValue } from 'jotai';
import { useEffect, useEffectEvent, useMemo, useReducer, useState } from 'react';

/** Time for the rows around the target to be drawn. */
const SETTLE_MS = 300;

interface AutoScrollOptions {
  type: TransportType;
  /** Where the rows start. When it changes, so does the place of every row. */
  firstRowOffset: number;
  setHeaderPinned(isPinned: boolean): void;
  jump(): void;
}

/**
 * Jumps to now whenever the list gets rows that were asked for, and holds it behind the loading layer until it has landed.
 * The hold is no flag of its own but means "a jump is owed", so it cannot outlive its cause.
 */
export function useAutoScroll({ type, firstRowOffset, setHeaderPinned, jump }: AutoScrollOptions) {
  const { filteredDataAtom, isLoadingAtom, isRebuildPendingAtom } = getTransportDataAtoms(type);
  const { list: rows, occasion: rowsOccasion } = useAtomValue(filteredDataAtom);
  const isLoading = useAtomValue(isLoadingAtom);
  const isWaiting = useAtomValue(isRebuildPendingAtom) || isLoading;
  const isFocused = useIsFocused();
  const [requests, requestAutoScroll] = useReducer((count: number) => count + 1, 0);

  const occasion = useMemo(
    () => ({ rowsOccasion, firstRowOffset, requests }),
    [rowsOccasion, firstRowOffset, requests],
  );
  const [served, setServed] = useState<typeof occasion | null>(null);
  if (isLoading && served) setServed(null);
  const isOwed = served !== occasion;
  const suspended = isOwed || isWaiting;

  const onJump = useEffectEvent(() => {
    if (rows.length > 0) jump();
    return rows.length > 0;
  });
  const onHoldChange = useEffectEvent(setHeaderPinned);

  useEffect(() => onHoldChange(suspended), [suspended]);

  useEffect(() => {
    if (!isOwed || isWaiting || !isFocused) return;
    let timer = setTimeout(() => {
      const hasJumped = onJump();
      timer = setTimeout(() => setServed(occasion), hasJumped ? SETTLE_MS : 0);
    });
    return () => clearTimeout(timer);
  }, [occasion, isOwed, isWaiting, isFocused]);

  /** `isSettled`: the list has been shown since its last load. */
  return { isLoading, suspended, isSettled: served !== null, requestAutoScroll };
}
