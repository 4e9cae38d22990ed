/*
 * Opens the chat socket, passes on what arrives and replaces the socket after a loss. update takes
 * in the inputs and decides whether to open, close or leave the socket; socket events then move
 * the status, which is handed to onStatus. An unexpected loss ends in scheduleRetry, which lets
 * Backoff choose the delay before a fresh socket is opened. Callbacks are looked up in the current
 * inputs when an event arrives, so new ones need no new socket. The last platform error is
 * remembered because it decides whether the disconnect after it is retried.
 */
import type { Socket } from 'socket.io-client';
import { debugLogger } from '../../../logging/debugLogger';
import { type BotMessagePayload, readBotMessage } from '../protocol/botMessage';
import {
  type ClientMessagePayload,
  readStopGenerationResult,
  type StopGenerationResult,
  withEnvelope,
} from '../protocol/clientMessage';
import {
  CHATBOT_ERROR_CODES,
  type ChatbotError,
  logChatbotError,
  readChatbotError,
} from '../protocol/errors';
import { Backoff } from './Backoff';
import { ChatbotSocketTeardownMode, closeSocket, createSocket } from './chatbotSocket';

const debug = debugLogger('tarvo:app:hooks:useChatbotSocket');
const { Explicit, PreserveGrace } = ChatbotSocketTeardownMode;

export interface ConnectionInputs {
  userId: string | null;
  enabled: boolean;
  isOnline: boolean;
  lastReceivedBotMessageAt?: number | null;
  onReconnect?(): void;
  onBotMessage?(payload: BotMessagePayload): void;
  onStopGenerationResult?(result: StopGenerationResult): void;
  onError?(error: ChatbotError): void;
}

export interface ConnectionStatus {
  isConnected: boolean;
  isConnecting: boolean;
  lastError: ChatbotError | null;
}

export const IDLE: ConnectionStatus = { isConnected: false, isConnecting: false, lastError: null };
const NO_INPUTS: ConnectionInputs = { userId: null, enabled: false, isOnline: false };
/**
 * Holds no lastError, so merging it into the status leaves the error of the lost line in view.
 */
const DOWN = { isConnected: false, isConnecting: false };
const TRIAL_MS = 5000;

/** Keeps one socket open for as long as its inputs allow. A socket that was lost is replaced, never revived. */
export class ChatbotConnection {
  private inputs = NO_INPUTS;
  private status = IDLE;
  private socket?: Socket;
  private lastPlatformError?: ChatbotError;
  /**
   * Never set back, so every connect after the first calls onReconnect, even on a socket for
   * another user.
   */
  private hasConnected = false;
  /** The platform has spoken on this line, or has kept it open for a while. A failing one may accept and hang up. */
  private isProven = false;
  private trial?: ReturnType<typeof setTimeout>;
  private readonly backoff = new Backoff();

  constructor(private readonly onStatus: (status: ConnectionStatus) => void) {}

  /**
   * The inputs are stored even when the method returns early, which keeps the callbacks and
   * lastReceivedBotMessageAt current. Only a change of userId, enabled or isOnline touches the
   * socket.
   */
  update(inputs: ConnectionInputs) {
    const before = this.inputs;
    this.inputs = inputs;
    const isSameClient = inputs.userId === before.userId && inputs.enabled === before.enabled;
    if (isSameClient && inputs.isOnline === before.isOnline) return;

    // A waiting retry belongs to the old inputs and would otherwise replace the socket opened
    // below.
    this.backoff.cancel();
    // Going offline leaves the socket to notice the loss by itself.
    if (isSameClient && !inputs.isOnline) return;
    // For the same client coming back online only the transport of the old socket is closed; a
    // changed user or enabled flag disconnects it explicitly. If the new inputs allow no
    // connection, openSocket merely logs and the connection stays down.
    this.tearDown(isSameClient ? PreserveGrace : Explicit);
    this.backoff.reset();
    this.openSocket();
  }

  /**
   * With the inputs emptied, a later reconnectIfNeeded finds no user to connect. The instance can
   * still be used again: an update with real inputs differs from the empty ones and opens a
   * socket.
   */
  close() {
    this.inputs = NO_INPUTS;
    this.backoff.cancel();
    this.tearDown(PreserveGrace);
  }

  /** Tells whether the message went out. Nothing is queued. */
  sendClientMessage = (payload: ClientMessagePayload) => {
    if (!this.status.isConnected) {
      debug('sendClientMessage: socket not connected');
      return false;
    }
    const envelope = withEnvelope(payload);
    debug('sendClientMessage: sending message %O', envelope);
    this.socket?.emit('client-message', envelope);
    return true;
  };

  /**
   * The outcome does not come back from this call but as a 'stop-generation-result' event, through
   * onStopGenerationResult.
   */
  stopGeneration = (requestId: string) => {
    if (this.status.isConnected) this.socket?.emit('stop-generation', { request_id: requestId });
    else debug('stopGeneration: socket not connected');
  };

  /**
   * Clears the shown error even when no socket is opened. The way back after an idle time-out, it
   * also cuts short a waiting retry. The count of attempts is kept, so another failure still waits
   * longer than the one before, up to the cap.
   */
  reconnectIfNeeded = () => {
    this.lastPlatformError = undefined;
    if (this.status.lastError) this.setStatus({ lastError: null });
    debug('try to reconnect');
    if (this.status.isConnecting || this.status.isConnected || !this.allowedUserId()) return;
    debug('reconnecting in %d', Date.now());
    this.backoff.cancel();
    this.openSocket();
  };

  /** For a platform that keeps the line but does not answer. */
  giveUp = () => this.handleFailure(new Error('No answer'));

  /**
   * Opening and retrying both ask here; null means that the connection has to stay down.
   */
  private allowedUserId() {
    const { userId, enabled, isOnline } = this.inputs;
    return enabled && isOnline ? userId : null;
  }

  private setStatus(change: Partial<ConnectionStatus>) {
    this.status = { ...this.status, ...change };
    this.onStatus(this.status);
  }

  /**
   * closeSocket removes the listeners, so no disconnect event will follow and the status must be
   * lowered here.
   */
  private tearDown(mode: ChatbotSocketTeardownMode) {
    if (this.socket) closeSocket(this.socket, mode);
    this.socket = undefined;
    this.goDown();
  }

  /**
   * The trial timer must go with its socket, or it could declare the next one proven too early.
   */
  private goDown() {
    clearTimeout(this.trial);
    this.isProven = false;
    this.setStatus(DOWN);
  }

  private openSocket() {
    const userId = this.allowedUserId();
    if (!userId) return debug('openSocket: cannot connect to chatbot socket');
    if (this.socket?.connected) return debug('openSocket: socket already connected or active');
    // Drops a socket that is lost or still connecting, so that its events cannot mix with those of
    // the new one.
    this.tearDown(Explicit);
    this.setStatus({ isConnecting: true });
    this.lastPlatformError = undefined;

    // Fixed at the opening, so that the log on connect shows the moment the platform was really
    // given.
    const since = this.inputs.lastReceivedBotMessageAt;
    this.socket = createSocket(userId, since)
      .on('connect', () => this.handleConnect(since))
      .on('disconnect', (reason) => this.handleDisconnect(reason))
      .on('connect_error', (cause) => this.handleFailure(cause))
      .on('error', (received) => this.handlePlatformError(readChatbotError(received)))
      .on('stop-generation-result', (received) =>
        this.inputs.onStopGenerationResult?.(readStopGenerationResult(received)),
      )
      .on('bot_message', (received) => {
        debug('received bot_message %O', received);
        this.prove();
        this.inputs.onBotMessage?.(readBotMessage(received));
      });
  }

  private handleConnect(since?: number | null) {
    debug('connected %s %s', new Date().toISOString(), since ?? '');
    this.lastPlatformError = undefined;
    this.setStatus({ isConnected: true, isConnecting: false });
    // A connect alone neither resets the backoff nor clears lastError. If it did, a platform that
    // accepts and hangs up would be tried every 2 seconds without end.
    this.trial = setTimeout(() => this.prove(), TRIAL_MS);
    if (this.hasConnected) this.inputs.onReconnect?.();
    this.hasConnected = true;
  }

  /**
   * Reached by the trial timer or the first bot message, whichever comes first. The early return
   * spares a status change for every further message and leaves an error that has arrived since in
   * place.
   */
  private prove() {
    if (this.isProven) return;
    clearTimeout(this.trial);
    this.isProven = true;
    this.backoff.reset();
    this.setStatus({ lastError: null });
  }

  private handleDisconnect(reason: string) {
    debug('disconnected %s', reason);
    // Must be read before goDown, which clears it.
    const wasProven = this.isProven;
    this.goDown();
    // After an idle time-out no retry is planned; the connection stays down until
    // reconnectIfNeeded or a change of inputs opens it.
    const hasIdledOut = this.lastPlatformError?.code === CHATBOT_ERROR_CODES.SESSION_IDLE_TIMEOUT;
    if (reason === 'io client disconnect' || hasIdledOut) return debug('skip handleUnexpectedDisconnect');
    // An unproven line that drops is reported as a connection error, while a proven one is retried
    // without an error.
    if (!wasProven) return this.handleFailure(new Error(reason));
    this.scheduleRetry();
  }

  private handlePlatformError(error: ChatbotError) {
    debug('error');
    this.lastPlatformError = error;
    this.report(error);
  }

  /**
   * The socket is torn down before the report, so onError runs when the connection is already
   * down. A cause without a message is shown as 'Connection failed'.
   */
  private handleFailure(cause: Error) {
    debug('connect_error');
    this.tearDown(Explicit);
    this.report(
      { code: CHATBOT_ERROR_CODES.CONNECT_ERROR, message: cause.message || 'Connection failed' },
      cause,
    );
    this.scheduleRetry();
  }

  private report(error: ChatbotError, ...causes: Error[]) {
    this.setStatus({ lastError: error });
    logChatbotError(error, ...causes);
    this.inputs.onError?.(error);
  }

  /**
   * The failure is counted first, so the first loss waits 2 seconds. Offline it is counted but
   * nothing is scheduled; the update that brings the network back opens the socket.
   */
  private scheduleRetry() {
    this.backoff.noteFailure();
    debug('handleUnexpectedDisconnect %d', this.backoff.attempts);
    if (this.allowedUserId()) this.backoff.schedule(() => this.openSocket());
  }
}
