/*
 * Only logs announcements; roles pass through unchanged, and a covered page gets no extra props.
 */
import { simulateCall } from '../simulator/deviceLog';
import type { ScreenReaderPort } from './types';

export const screenReader: ScreenReaderPort = {
  announce: (text) => simulateCall('screenReader.announce', text),
  knownRole: (role) => role,
  coveredPage: () => ({}),
};
