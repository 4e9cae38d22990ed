import { debugLogger } from '../../logging/debugLogger';

/** Never give it a push token or a registration id. */
export const debug = debugLogger('tarvo:core:providers:NotificationProvider');

/** A failed request carries its body, and so the token: only the message may be logged. */
export const logFailure = (label: string, error: unknown) =>
  debug(label, error instanceof Error ? error.message : 'unknown error');
