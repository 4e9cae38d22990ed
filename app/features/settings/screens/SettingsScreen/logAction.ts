/*
 * Tags every action logged through it with this screen's name.
 */
import { logUserAction } from '@tarvo/core/logging/crashLog';

export const logAction = (action: string) => logUserAction(action, 'SettingsScreen');
