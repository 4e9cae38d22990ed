/*
 * Drives a ChatbotConnection through a fake socket client and fake timers, and checks when it
 * opens, replaces or leaves a socket. Each test connects first, then plays events on the newest
 * socket and lets the timers run. The list of sockets shows how many were opened and how each was
 * closed; the expected counts need that list to be empty when a test begins.
 */
import { lastSocket, sockets } from '@tarvo/testing/socketClient';
import { ChatbotConnection, type ConnectionInputs } from './ChatbotConnection';

// Jest lifts this call above the imports, so the factory cannot use imported names and requires
// the module itself.
jest.mock('socket.io-client', () => require('@tarvo/testing/socketClient'));

const INPUTS: ConnectionInputs = { userId: 'first', enabled: true, isOnline: true };

function connect() {
  // The fake clock must be in place before the connection starts its first timer.
  jest.useFakeTimers();
  const connection = new ChatbotConnection(() => {});
  connection.update(INPUTS);
  lastSocket().receive('connect');
  return connection;
}

const refuse = () => lastSocket().receive('connect_error', new Error('refused'));

/**
 * Hanging up before the five-second trial has passed makes this a failure, although the connect
 * succeeded.
 */
function hangUp() {
  lastSocket().receive('connect');
  lastSocket().receive('disconnect', 'io server disconnect');
}

/** The seconds before each of the next attempts, all of which fail. */
const retryDelays = (count: number, fail: () => void) =>
  Array.from({ length: count }, () => {
    const before = Date.now();
    // The faked clock jumps to the pending retry, so the difference in time is exactly its delay.
    jest.advanceTimersToNextTimer();
    fail();
    return (Date.now() - before) / 1000;
  });

test.each([
  ['refuses', refuse],
  ['accepts and hangs up', hangUp],
])('a platform that %s is tried every 30 seconds in the end; after 15 minutes it starts over', (_, fail) => {
  connect();
  lastSocket().receive('disconnect', 'transport close');
  // The first four delays add up to 30 seconds, and 29 more of 30 seconds reach exactly 900, which
  // is not yet over the limit. The thirtieth fires at 930 and resets the series, so 2 and 4
  // follow.
  expect(retryDelays(36, fail)).toEqual([2, 4, 8, 16, ...Array(30).fill(30), 2, 4]);
});

test.each([
  ['spoken', () => lastSocket().receive('bot_message', {})],
  ['held', () => jest.advanceTimersByTime(5000)],
])('a line that has %s starts over too', (_, prove) => {
  connect();
  lastSocket().receive('disconnect', 'transport close');
  // Four more failures raise the next delay to 30 seconds, so the 2 and 4 expected below can only
  // come from a reset.
  retryDelays(4, hangUp);
  jest.advanceTimersToNextTimer();
  lastSocket().receive('connect');
  prove();
  lastSocket().receive('disconnect', 'transport close');
  expect(retryDelays(2, refuse)).toEqual([2, 4]);
});

test('stays away after an idle time-out until asked, and then says what it has received by now', () => {
  const connection = connect();
  expect(lastSocket().auth).not.toHaveProperty('since');
  connection.update({ ...INPUTS, lastReceivedBotMessageAt: 1234 });
  // The error comes before the disconnect, and its code is what keeps the connection from
  // retrying.
  lastSocket().receive('error', { code: 'SESSION_IDLE_TIMEOUT' });
  lastSocket().receive('disconnect', 'io server disconnect');
  jest.runAllTimers();
  expect(sockets).toHaveLength(1);

  // The second call finds the socket already connecting and must not open a third.
  connection.reconnectIfNeeded();
  connection.reconnectIfNeeded();
  expect(sockets.map(({ auth }) => auth.since)).toEqual([undefined, 1234]);
});

test('does not retry offline, and opens one socket when the network is back', () => {
  const connection = connect();
  connection.update({ ...INPUTS, isOnline: false });
  lastSocket().receive('disconnect', 'transport close');
  jest.runAllTimers();
  expect(sockets).toHaveLength(1);
  connection.update(INPUTS);
  jest.runAllTimers();
  expect(sockets).toHaveLength(2);
});

// Each row gives a change and how every socket was closed in the end; undefined stands for a new
// socket that is still open.
test.each<[string, (connection: ChatbotConnection) => void, (string | undefined)[]]>([
  [
    'another user',
    (connection) => connection.update({ ...INPUTS, userId: 'second' }),
    ['disconnect', undefined],
  ],
  ['being disabled', (connection) => connection.update({ ...INPUTS, enabled: false }), ['disconnect']],
  ['closing the room', (connection) => connection.close(), ['transport']],
  [
    'closing the room offline',
    (connection) => {
      connection.update({ ...INPUTS, isOnline: false });
      connection.close();
    },
    ['transport'],
  ],
])('%s ends the socket for good', (_, change, closings) => {
  const connection = connect();
  const socket = lastSocket();
  change(connection);
  // A late event from the old socket must not bring a retry.
  socket.receive('disconnect', 'transport close');
  jest.runAllTimers();
  expect(sockets.map(({ closedBy }) => closedBy)).toEqual(closings);
});
