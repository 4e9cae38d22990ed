/*
 * Runs a health check on a connected tag and exposes it as one state per step. A run is a timer
 * and a request racing each other, and both finish through the same function, which decides
 * whether the outcome still matters. The hook holds the cancel function of the latest run and
 * calls it before a new start, on a reset and on unmount.
 */
import { requestHealthCheck } from '@tarvo/core/domains/tags/pro/connections';
import type { LuggoProSystemCheck } from '@tarvo/core/domains/tags/pro/systemCheck';
import { LUGGO_PRO_SYSTEM_CHECK_STEPS } from '@tarvo/core/domains/tags/pro/systemCheck';
import { debugLogger } from '@tarvo/core/logging/debugLogger';
import type { BluetoothDevice } from '@tarvo/platform/bluetooth/types';
import { useEffect, useRef, useState } from 'react';
import type { HealthCheckState } from './healthCheckState';

const debug = debugLogger('tarvo:app:screens:LuggoProHealthCheckScreen');

const STEP_COUNT = LUGGO_PRO_SYSTEM_CHECK_STEPS.length;
/**
 * The steps share five seconds: eight of them would get 625 ms each.
 */
const STEP_MS = 5000 / STEP_COUNT;

type Progress =
  | { stage: 'idle' }
  | { stage: 'running'; litSteps: number }
  | { stage: 'finished'; at: number; answer?: LuggoProSystemCheck };

const statesOf = (progress: Progress) =>
  LUGGO_PRO_SYSTEM_CHECK_STEPS.map((step, index): HealthCheckState => {
    // A finished run without an answer has undefined here, which turns every step into a FAILURE.
    if (progress.stage === 'finished') return progress.answer?.getSuccessStatus(step) ? 'SUCCESS' : 'FAILURE';
    return progress.stage === 'running' && index < progress.litSteps ? 'CHECKING' : 'IDLE';
  });

/** Lights the steps one by one until the tag answers, and gives up after the last. A late answer still counts. */
function runCheck(device: BluetoothDevice, report: (progress: Progress) => void, onNoAnswer: () => void) {
  let litSteps = 0;
  let hasEnded = false;
  let isCancelled = false;

  const timer = setInterval(() => {
    litSteps += 1;
    // The tick after the last step ends the run, so the last step also stays lit for a full
    // STEP_MS. With eight steps that is the ninth tick, at 5625 ms.
    if (litSteps > STEP_COUNT) end();
    else report({ stage: 'running', litSteps });
  }, STEP_MS);

  function end(answer?: LuggoProSystemCheck) {
    clearInterval(timer);
    // After a timeout, a request that then fails is ignored, while a real answer passes and
    // replaces the failure. A cancelled run reports nothing.
    if (isCancelled || (hasEnded && !answer)) return;
    hasEnded = true;
    report({ stage: 'finished', at: Date.now(), answer });
    if (!answer) onNoAnswer();
  }

  report({ stage: 'running', litSteps });
  // The catch turns a rejection into undefined, so a failed request ends the run at once as
  // unanswered.
  void requestHealthCheck(device)
    .catch((error) => void debug('No answer:', error))
    .then(end);

  return () => {
    // Clearing the timer is not enough: the request cannot be recalled, and this flag makes its
    // later answer harmless to a newer run.
    isCancelled = true;
    clearInterval(timer);
  };
}

export function useHealthCheck(onNoAnswer: () => void) {
  const [progress, setProgress] = useState<Progress>({ stage: 'idle' });
  const cancel = useRef<() => void>(undefined);

  useEffect(() => () => cancel.current?.(), []);

  function reset() {
    cancel.current?.();
    setProgress({ stage: 'idle' });
  }

  function start(device: BluetoothDevice) {
    cancel.current?.();
    cancel.current = runCheck(device, setProgress, onNoAnswer);
  }

  return {
    states: statesOf(progress),
    isRunning: progress.stage === 'running',
    finishedAt: progress.stage === 'finished' ? progress.at : undefined,
    start,
    reset,
  };
}
