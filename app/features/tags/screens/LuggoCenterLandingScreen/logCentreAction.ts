/*
 * Passes a message to logUserAction together with the landing screen's name.
 */
import { logUserAction } from '@tarvo/core/logging/crashLog';

export const logCentreAction = (message: string) => logUserAction(message, 'LuggoCenterLandingScreen');
