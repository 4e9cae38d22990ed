import { onIdentityChange } from '../../auth/credentials';
import { logFailure } from './debug';
import { ensureEndPoint } from './endpoints';
import type { PushSession } from './PushSession';

/** By then the end point may be moved again. */
const SETTLING_MS = 10_000;
const LONGEST_PAUSE_MS = 60_000;

/**
 * A login and a logout move the end point themselves, but a move soon after another is refused, and an expired login
 * makes none. So this looks once more when a change of identity has settled, and goes on until the phone is registered for
 * its new user: what is private would still be pushed for the last one.
 */
export function followIdentity(session: PushSession) {
  let timer: ReturnType<typeof setTimeout> | undefined;

  function checkAfter(pauseMs: number) {
    clearTimeout(timer);
    timer = setTimeout(() => void check(pauseMs), pauseMs);
  }
  async function check(pauseMs: number) {
    const thisTimer = timer;
    try {
      await ensureEndPoint(session);
    } catch (error) {
      logFailure('Failed to move the end point:', error);
      if (timer === thisTimer) checkAfter(Math.min(2 * pauseMs, LONGEST_PAUSE_MS));
    }
  }

  const stopListening = onIdentityChange(() => checkAfter(SETTLING_MS));
  return () => {
    stopListening();
    clearTimeout(timer);
    timer = undefined;
  };
}
