/*
 * Opens the system settings without waiting; a failure is only logged.
 */
import { logError } from '@tarvo/core/logging/crashLog';
import { systemSettings } from '@tarvo/platform/systemSettings';

export const openSystemSettings = () => void systemSettings.open().catch(logError);
