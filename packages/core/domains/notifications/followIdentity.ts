import { debounce } from 'es-toolkit';
import { onIdentityChange } from '../../auth/credentials';
import { logFailure } from './debug';
import { ensureEndPoint } from './endpoints';
import type { PushSession } from './PushSession';

/** By then the end point may be moved again. */
const SETTLING_MS = 10_000;

/**
 * A login and a logout move the end point themselves, but a move soon after another is refused, and an expired login
 * makes none. So this looks once more when a change of identity has settled.
 */
export function followIdentity(session: PushSession) {
  const check = debounce(
    () => ensureEndPoint(session).catch((error) => logFailure('Failed to move the end point:', error)),
    SETTLING_MS,
  );
  const stopListening = onIdentityChange(check);
  return () => {
    stopListening();
    check.cancel();
  };
}
