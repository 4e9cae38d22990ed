/*
 * Keeps one PushSession for the life of the mounted provider and publishes its state and
 * operations through context. Components act on the session through operations bound to it, while
 * the effects connect it to local notification events and identity changes. Whatever these
 * dispatch lands in the session's atom, whose new value re-renders the provider and its consumers.
 */
import { localNotifications } from '@tarvo/platform/localNotifications';
import { useAtomValue } from 'jotai';
import { type PropsWithChildren, useEffect, useState } from 'react';
import { clearBadge, setBadge } from './badge';
import { sendNotification } from './display';
import { clearEndPoints, linkEndPoints } from './endpoints';
import { followIdentity } from './followIdentity';
import { NotificationContext, type NotificationOperations } from './notificationContext';
import { checkInitialNotification, onLocalNotificationEvent } from './opening';
import { PushSession } from './PushSession';
import { setupNotificationHandlers, setupNotificationManually } from './setup';
import { useForegroundCheck } from './useForegroundCheck';
import { usePushBackend } from './usePushBackend';
import { useSetupOnceAllowed } from './useSetupOnceAllowed';

/**
 * Each function closes over the session, not over a render's state, so a single set of them stays
 * valid: anything that changes is read from the session at the time of the call.
 */
const operationsOf = (session: PushSession): NotificationOperations => ({
  setupNotificationHandlers: (skip, force) => setupNotificationHandlers(session, skip, force),
  setupNotificationManually: (skip) => setupNotificationManually(session, skip),
  isNotificationHandlersSetupRef: session.handlersSetUp,
  checkInitialNotification: () => checkInitialNotification(session),
  sendNotification,
  clearEndPoints: (sender) => clearEndPoints(session, sender),
  linkEndPoints: () => linkEndPoints(session),
  setBadge: (count) => setBadge(session, count),
  clearBadge: () => clearBadge(session),
  clearError: () => session.dispatch({ type: 'CLEAR_ERROR' }),
  clearLastMessage: () => session.dispatch({ type: 'CLEAR_MESSAGE' }),
  setPayload: (payload) => session.dispatch({ type: 'SET_PAYLOAD', payload }),
  addMessage: (payload) => session.dispatch({ type: 'ADD_MESSAGE', payload }),
  clearMessages: () => session.dispatch({ type: 'CLEAR_MESSAGES' }),
});

/** Sits outside the auth provider, which moves the push end point at every login and logout. */
export function NotificationProvider({ children }: PropsWithChildren) {
  const backend = usePushBackend();
  const [session] = useState(() => new PushSession(backend));
  const [operations] = useState(() => operationsOf(session));
  const state = useAtomValue(session.stateAtom);

  // The session was built with the first render's backend, and handlers read session.backend when
  // they run. Without this hand-over they would go on using that first one.
  useEffect(() => session.setBackend(backend), [session, backend]);
  // Opening also resets isClosed. When React runs the effects again on the same session, as
  // StrictMode does in development, a session left closed would refuse to install its push
  // handlers.
  useEffect(() => session.open(), [session]);
  useEffect(() => followIdentity(session), [session]);
  useEffect(
    () => localNotifications.onForegroundEvent((event) => onLocalNotificationEvent(session, event)),
    [session],
  );
  useForegroundCheck(operations.checkInitialNotification);
  useSetupOnceAllowed(operations.setupNotificationHandlers);

  return <NotificationContext value={{ ...state, ...operations }}>{children}</NotificationContext>;
}
