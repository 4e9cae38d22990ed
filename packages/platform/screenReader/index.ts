import { AccessibilityInfo, Platform, type Role } from 'react-native';
import type { ScreenReaderPort } from './types';

// To iOS these are no controls at all.
const SUBSTITUTES: Partial<Record<Role, Role>> = Platform.select({
  ios: { tab: 'button', menuitem: 'button' },
  default: {},
});

export const screenReader: ScreenReaderPort = {
  // On iOS a text that is not queued cuts off the last one, or is cut off itself by what has just been pressed.
  announce: (text) => AccessibilityInfo.announceForAccessibilityWithOptions(text, { queue: true }),
  knownRole: (role) => (role && SUBSTITUTES[role]) ?? role,
  coveredPage: (isCovered) => ({ 'aria-hidden': isCovered }),
};
