/*
 * Ties a ChatbotConnection to a component: inputs go in after each render, the status comes back
 * as state, and unmounting closes the line.
 */
import { useEffect, useState } from 'react';
import { useIsConnected } from '../../../device/useIsConnected';
import { ChatbotConnection, type ConnectionInputs, IDLE } from './ChatbotConnection';

type Options = Omit<ConnectionInputs, 'isOnline' | 'enabled'> & { enabled?: boolean };

export function useChatbotSocket({ enabled = true, ...options }: Options) {
  const isOnline = useIsConnected() === true;
  const [status, setStatus] = useState(IDLE);
  const [connection] = useState(() => new ChatbotConnection(setStatus));

  // Has no dependency list because the options are a new object at each render; update itself
  // ignores repeats.
  useEffect(() => connection.update({ ...options, enabled, isOnline }));
  // Kept apart from the effect above, whose cleanup would close the socket at every render.
  useEffect(() => () => connection.close(), [connection]);

  // These are arrow functions on the instance, so they keep their this when taken off it.
  const { sendClientMessage, stopGeneration, reconnectIfNeeded, giveUp } = connection;
  return { ...status, sendClientMessage, stopGeneration, reconnectIfNeeded, giveUp };
}
