import { connectDevice, disconnectDevice, requestActivation } from '@tarvo/core/domains/tags/pro/connections';
import { useLuggoUpdateTagMutation } from '@tarvo/core/domains/tags/tagMutations';
import { useLuggoGetTagByTagIdQuery } from '@tarvo/core/domains/tags/tagQueries';
import { refusalOf } from '@tarvo/core/http/failure';
import { debugLogger } from '@tarvo/core/logging/debugLogger';
import type { BluetoothDevice } from '@tarvo/platform/bluetooth/types';
import { useGenericErrorAlert } from '@tarvo/ui/hooks/useGenericErrorAlert';
import { useEffect, useEffectEvent, useState } from 'react';
import type { LuggoProPairingDevice } from './useTagSearch';

const debug = debugLogger('tarvo:app:screens:LuggoProBluetoothPairingScreen');

const ANOTHER_ACCOUNT = 403;

type Outcome = 'occupied' | 'recovered' | 'activated' | 'failed';

export type PairingStage = 'lookingUp' | 'connecting' | Exclude<Outcome, 'failed'>;

interface Attempt {
  tag: LuggoProPairingDevice;
  device: BluetoothDevice;
  stage: PairingStage;
}

async function activate(device: BluetoothDevice, signal: AbortSignal) {
  const letGo = () => void disconnectDevice(device);
  // At once, since later it would take the tag from the next attempt.
  signal.addEventListener('abort', letGo);
  const isActivated = await connectDevice(device, signal)
    .then(requestActivation)
    .catch((error) => void debug('Connection error:', error));
  signal.removeEventListener('abort', letGo);
  if (!isActivated && !signal.aborted) letGo();
  return isActivated ? 'activated' : 'failed';
}

/** Takes a chosen tag from the question of whose it is to its activation. A failed attempt leaves nothing behind. */
export function usePairingAttempt(onEnd: (outcome: Outcome, tag: LuggoProPairingDevice) => void) {
  const [attempt, setAttempt] = useState<Attempt>();
  const [, tagQuery] = useLuggoGetTagByTagIdQuery(attempt?.tag.id);
  const [, update] = useLuggoUpdateTagMutation(attempt?.tag.id ?? '');
  const [showErrorAlert] = useGenericErrorAlert();

  // Only a fresh answer will do: a cached one may be from before the other account gave the tag up.
  if (attempt?.stage === 'lookingUp' && tagQuery.isFetched && !tagQuery.isFetching)
    setAttempt({ ...attempt, stage: 'connecting' });

  async function markFound() {
    try {
      await update.mutateAsync({ lost: false });
      return true;
    } catch {
      showErrorAlert();
      return false;
    }
  }

  const pair = useEffectEvent(async ({ tag, device }: Attempt, signal: AbortSignal): Promise<Outcome> => {
    if (refusalOf(tagQuery.error)?.code === ANOTHER_ACCOUNT) return 'occupied';
    // Whoever it belongs to must be known before it is touched.
    if (!tagQuery.isSuccess) return 'failed';
    if (tag.lost && (await markFound())) return 'recovered';
    return activate(device, signal);
  });

  const end = useEffectEvent((ended: Attempt, outcome: Outcome) => {
    setAttempt(outcome === 'failed' ? undefined : { ...ended, stage: outcome });
    onEnd(outcome, ended.tag);
  });

  useEffect(() => {
    if (attempt?.stage !== 'connecting') return;
    const controller = new AbortController();
    const { signal } = controller;
    void pair(attempt, signal).then((outcome) => !signal.aborted && end(attempt, outcome));
    return () => controller.abort();
  }, [attempt]);

  return {
    attempt,
    begin: (tag: LuggoProPairingDevice, device: BluetoothDevice) =>
      setAttempt((running) => running ?? { tag, device, stage: 'lookingUp' }),
    abandon: () => setAttempt(undefined),
    /** What has ended stays in view while the next page comes. */
    breakOff: () =>
      setAttempt((latest) =>
        latest?.stage === 'lookingUp' || latest?.stage === 'connecting' ? undefined : latest,
      ),
  };
}
