import { settings } from '@tarvo/settings';
import { io, type Socket } from 'socket.io-client';

export enum ChatbotSocketTeardownMode {
  /** Tells the platform that the client has left. */
  Explicit = 'explicit',
  /** Closes only the transport, so that the platform keeps the conversation open. */
  PreserveGrace = 'preserveGrace',
}

/** With `since`, the platform sends again what it said after that moment. */
export function createSocket(userId: string, since?: number | null) {
  const { socketOrigin, credential } = settings.chatbot;
  return io(socketOrigin, {
    path: '/engine/ws/socket.io/',
    auth: { api_key: credential, token: credential, user_id: userId, ...(since ? { since } : {}) },
    transports: ['websocket', 'polling'],
    tryAllTransports: true,
    timeout: 60_000,
    reconnection: false,
    forceNew: true,
  });
}

export function closeSocket(socket: Socket, mode: ChatbotSocketTeardownMode) {
  socket.removeAllListeners();
  const { engine } = socket.io;
  if (mode === ChatbotSocketTeardownMode.PreserveGrace && engine) engine.close();
  else socket.disconnect();
}
