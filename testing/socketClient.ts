/**
 * Stands in for the socket.io client: io hands out a socket that sends nothing, but records what
 * was emitted and how it was closed. A test gets it from lastSocket and plays the server through
 * receive, which calls the listener registered with on.
 */
type Listener = (argument?: unknown) => void;

/** The sockets opened so far in this test. */
export const sockets: FakeSocket[] = [];

beforeEach(() => {
  // Emptied in place, because importers hold this same array.
  sockets.length = 0;
});

/** A socket.io client socket whose far end the test plays. The browser journeys use the real pair. */
class FakeSocket {
  connected = false;
  closedBy?: 'disconnect' | 'transport';
  readonly emitted: [event: string, argument: unknown][] = [];
  /**
   * Closing by either way calls no listener. A test that wants the app to hear of it calls receive
   * with disconnect.
   */
  readonly io = { engine: { close: () => this.close('transport') } };
  private readonly listeners = new Map<string, Listener>();

  constructor(readonly auth: Record<string, unknown>) {}

  on(event: string, listener: Listener) {
    // One listener is kept per event: a second one replaces the first.
    this.listeners.set(event, listener);
    return this;
  }

  emit(event: string, argument: unknown) {
    this.emitted.push([event, argument]);
  }

  removeAllListeners() {
    this.listeners.clear();
  }

  disconnect() {
    this.close('disconnect');
  }

  receive(event: string, argument?: unknown) {
    // Set before the listener runs, so that it already sees the new state.
    if (event === 'connect' || event === 'disconnect') this.connected = event === 'connect';
    this.listeners.get(event)?.(argument);
  }

  private close(how: FakeSocket['closedBy']) {
    this.connected = false;
    this.closedBy = how;
  }
}

/** For `jest.mock('socket.io-client', () => require('@tarvo/testing/socketClient'))`. */
export function io(_origin: string, { auth }: { auth: Record<string, unknown> }) {
  const socket = new FakeSocket(auth);
  sockets.push(socket);
  return socket;
}

export function lastSocket() {
  const socket = sockets.at(-1);
  if (!socket) throw new Error('No socket has been opened');
  return socket;
}
