import type { BottomSheetModal } from '@gorhom/bottom-sheet';
import { useLatest } from '@tarvo/core/storage/useLatest';
import { backKey } from '@tarvo/platform/backKey';
import { keyboard } from '@tarvo/platform/keyboard';
import { useEffect, useEffectEvent, useRef } from 'react';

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

  function dismiss() {
    waiting.current = phase.current === 'requested' ? 'dismiss' : undefined;
    if (phase.current !== 'shown') return;
    phase.current = 'leaving';
    sheetRef.current?.dismiss();
  }

  function onMoved() {
    if (phase.current !== 'requested') return;
    phase.current = 'shown';
    if (waiting.current === 'dismiss') dismiss();
  }

  function onDismissed() {
    phase.current = 'hidden';
    if (waiting.current === 'present') present();
    else latestOnDismiss.current?.();
  }

  const follow = useEffectEvent((isWanted: boolean) => (isWanted ? present() : dismiss()));
  useEffect(() => follow(visible), [visible]);

  // The back key never reaches the screen under a sheet, not even under one that it may not close.
  const takeBackKey = useEffectEvent(() => {
    const isUp = phase.current !== 'hidden';
    if (isClosable) dismiss();
    return isUp;
  });
  useEffect(() => (visible ? backKey.subscribe(() => takeBackKey()) : undefined), [visible]);

  return { sheetRef, dismiss, onMoved, onDismissed };
}
