/*
 * Keeps the number on the icon and the session's badgeCount in step by writing both.
 */
import { jpush } from '@tarvo/platform/jpush';
import { isAndroid } from '../../device/platform';
import { setSystemBadge } from './display';
import type { PushSession } from './PushSession';

function showBadge(count: number) {
  setSystemBadge(count);
  if (isAndroid()) jpush.setBadge(count);
}

/**
 * The default is worked out at each call: with 2 stored, 3 is shown and stored.
 */
export function setBadge(session: PushSession, count = session.state.badgeCount + 1) {
  showBadge(count);
  session.dispatch({ type: 'SET_BADGE', payload: count });
}

export function clearBadge(session: PushSession) {
  showBadge(0);
  session.dispatch({ type: 'CLEAR_BADGE' });
}
