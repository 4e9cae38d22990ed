import type { BottomSheetModal } from '@gorhom/bottom-sheet';
import { useLatest } from '@tarvo/core/storage/useLatest';
import { backKey } from '@tarvo/platform/backKey';
import { keyboard } from '@tarvo/platform/keyboard';
import { useEffect, useEffectEvent, useLayoutEffect, useRef } from 'react';

/** Longer than a sheet takes to leave. */
const LEAVING_MS = 1000;

type Phase = 'hidden' | 'requested' | 'shown' | 'leaving';

/**
 * Makes a sheet follow `visible`. The library's sheet never comes up again once it was told to leave while
 * not on the screen, and ignores being presented while it leaves, so such a request waits for its turn.
 */
export function useSheetPresentation(
  visible: boolean,
  isClosable: boolean,
  onDismiss: (() => void) | undefined,
) {
  const sheetRef = useRef<BottomSheetModal>(null);
  const phase = useRef<Phase>('hidden');
  const waiting = useRef<'present' | 'dismiss'>(undefined);
  const reminder = useRef<ReturnType<typeof setTimeout>>(undefined);
  // The library reports through the callbacks of the drawing in which an animation began.
  const latestOnDismiss = useLatest(onDismiss);

  function present() {
    waiting.current = phase.current === 'leaving' ? 'present' : undefined;
    if (phase.current !== 'hidden') return;
    phase.current = 'requested';
    // The sheet would come up beneath it.
    keyboard.dismiss();
    sheetRef.current?.present();
  }

  /** Again until it has gone: the library ignores this before the sheet's first frame, and a finger can undo it. */
  function leave(sheet = sheetRef.current) {
    phase.current = 'leaving';
    reminder.current = setTimeout(() => leave(sheet), LEAVING_MS);
    sheet?.dismiss();
  }

  function dismiss() {
    waiting.current = phase.current === 'requested' ? 'dismiss' : undefined;
    if (phase.current === 'shown') leave();
  }

  /** Takes away a sheet that has not come up. For that the library wants to be told twice. */
  function withdraw() {
    sheetRef.current?.dismiss();
    sheetRef.current?.dismiss();
  }

  function onMoved() {
    if (phase.current !== 'requested') return;
    phase.current = 'shown';
    if (waiting.current === 'dismiss') withdraw();
  }

  function onDismissed() {
    // The library may report a sheet twice.
    if (phase.current === 'hidden' || phase.current === 'requested') return;
    clearTimeout(reminder.current);
    phase.current = 'hidden';
    if (waiting.current === 'present') present();
    else latestOnDismiss.current?.();
  }

  const follow = useEffectEvent((isWanted: boolean) => (isWanted ? present() : dismiss()));
  useEffect(() => follow(visible), [visible]);

  // By itself the library would still show a sheet whose page goes before its first movement.
  const goWithPage = useEffectEvent(() => {
    if (phase.current !== 'requested') return dismiss();
    phase.current = 'hidden';
    withdraw();
  });
  useLayoutEffect(() => () => goWithPage(), []);

  // The back key never reaches the screen under a sheet, not even under one that it may not close.
  const takeBackKey = useEffectEvent(() => {
    const isUp = phase.current !== 'hidden';
    if (isClosable) dismiss();
    return isUp;
  });
  useEffect(() => (visible ? backKey.subscribe(() => takeBackKey()) : undefined), [visible]);

  const isLeaving = () => phase.current === 'leaving';

  return { sheetRef, dismiss, isLeaving, onMoved, onDismissed };
}
