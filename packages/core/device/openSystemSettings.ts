/*
 * Opens the system's settings without making the caller wait; failures go to logError.
 */
import { systemSettings } from '@tarvo/platform/systemSettings';
import { logError } from '../logging/crashLog';

export const openSystemSettings = () => void systemSettings.open().catch(logError);
