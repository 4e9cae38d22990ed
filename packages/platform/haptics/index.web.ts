/*
 * Passes both haptic calls, by name, to the simulator's `simulateCall`.
 */
import { simulateCall } from '../simulator/deviceLog';
import type { HapticsPort } from './types';

export const haptics: HapticsPort = {
  selection: () => simulateCall('haptics.selection'),
  lightImpact: () => simulateCall('haptics.lightImpact'),
};
