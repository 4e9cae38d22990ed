/*
 * Passes a message to the user action log, with the screen's name fixed as the second argument.
 */
import { logUserAction } from '@tarvo/core/logging/crashLog';

export const logSearchAction = (message: string) => logUserAction(message, 'UniversalSearchScreen');
