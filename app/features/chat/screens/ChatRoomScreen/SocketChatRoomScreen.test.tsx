/*
 * Runs the whole chat room screen against a fake socket client, with the tests playing the server.
 * The helpers build on each other: openRoom mounts the screen and connects, openGreetedRoom adds
 * the bot's greeting, and reachTerms goes on to the live chat terms. After that a test feeds
 * events in through receive and checks what is on screen and what the newest socket emitted.
 * Sockets of earlier openings stay in the shared list, so the order of opening, losing and
 * reconnecting matters in each test.
 */
import { globalStore } from '@tarvo/core/storage/globalStore';
import { simulatedAppState } from '@tarvo/platform/appState/index.web';
import { simulatedNetwork } from '@tarvo/platform/network/index.web';
import { deviceLog } from '@tarvo/platform/simulator/deviceLog';
import { chat } from '@tarvo/sandbox/services/chat/conversations';
import { deviceDetails } from '@tarvo/testing/deviceDetails';
import { startAs } from '@tarvo/testing/member';
import { renderScreen } from '@tarvo/testing/render';
import { sandbox } from '@tarvo/testing/sandbox';
import { lastSocket, sockets } from '@tarvo/testing/socketClient';
import { pressButton } from '@tarvo/testing/steps';
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { createStore } from 'jotai';
import { SocketChatRoomScreen } from './SocketChatRoomScreen';

// Jest lifts this call above the imports, so the factory has to require the fake itself and cannot
// use an imported name.
jest.mock('socket.io-client', () => require('@tarvo/testing/socketClient'));

/**
 * The event goes to the newest socket, looked up at the time of the call, so after a reconnect the
 * same helper reaches the new one. The act wrapper lets React finish its updates before the next
 * step.
 */
const receive = (event: string, argument?: unknown) => act(() => lastSocket().receive(event, argument));
/**
 * The timestamp is read at the call, so a test that mocks Date.now also sets the time of the
 * message.
 */
const botSays = (message: unknown, details = {}) =>
  receive('bot_message', { timestamp: Date.now(), details, message });
/**
 * Counts on the newest socket only, so it starts over when a new one is opened.
 */
const sentCount = () => lastSocket().emitted.length;

async function openRoom() {
  // Taken before the render, because a test that reopens the room still has its earlier sockets in
  // the list. Connecting before the new one exists would reach the old socket.
  const before = sockets.length;
  await renderScreen('ChatRoomScreen', SocketChatRoomScreen);
  await waitFor(() => expect(sockets).toHaveLength(before + 1));
  await receive('connect');
}

/**
 * Returns only once the welcome cards' text is there, so tests can press a card such as Dining at
 * once.
 */
async function openGreetedRoom() {
  await openRoom();
  await botSays({ text: 'Hello' });
  await screen.findByText('Please select');
}

async function ask(text: string) {
  await fireEvent.changeText(screen.getByPlaceholderText(/Type your message/), text);
  await pressButton('Send');
}

/**
 * The order counts: the text that follows livechat:tnc is the one shown as the terms. An empty
 * array gives terms without answers.
 */
async function reachTerms(quick_replies = [{ title: 'No', payload: 'no' }]) {
  await pressButton('Enter live chat');
  await botSays({ action: 'livechat:tnc' });
  await botSays({ text: 'The terms', quick_replies });
}

/**
 * Takes the first "text" found in the JSON of each emitted argument, and gives undefined for one
 * that has none. A text with a quotation mark in it would be cut off there.
 */
const sentTexts = () =>
  lastSocket().emitted.map(([, argument]) => JSON.stringify(argument).match(/"text":"([^"]*)/)?.[1]);

// Two presses on the same card while disconnected add one socket, not two, and put one question in
// the queue. The cards stay on screen until the question has really gone out.
test('what is pressed while the socket is down goes out once it is back', async () => {
  await openGreetedRoom();
  await receive('disconnect', 'transport close');
  await pressButton(/Dining/);
  await pressButton(/Dining/);
  expect(screen.getByText('Please select')).toBeOnTheScreen();
  expect(sockets).toHaveLength(2);
  await receive('connect');
  expect(sentTexts()).toEqual(['Where can I eat?']);
});

// The same words twice are two messages and must be read twice, so new messages cannot be told by
// their text. The member's own "Where?" is not read, tags are dropped, and reopening adds nothing
// because the stored messages count as known from the start.
test('each answer is read out as it comes, but not again when the room reopens', async () => {
  await openGreetedRoom();
  await ask('Where?');
  await botSays({ text: 'Gate <b>12</b>' });
  await botSays({ text: 'Gate <b>12</b>' });
  await screen.unmount();
  await openRoom();
  const spoken = deviceLog('screenReader.announce').map(({ detail }) => detail);
  expect(spoken).toEqual([expect.stringMatching(/^Hello/), 'Gate 12', 'Gate 12']);
});

// After the reason "io server disconnect" a socket.io client does not reconnect by itself, so the
// press has to bring the connection back. It is held until connect, sent once, and the button goes
// away while the hand-over is awaited.
test('the way into live chat takes a press after an idle hour', async () => {
  await openGreetedRoom();
  await receive('error', { code: 'SESSION_IDLE_TIMEOUT' });
  await receive('disconnect', 'io server disconnect');
  await pressButton('Enter live chat');
  await receive('connect');
  expect(sentTexts()).toEqual(['Enter live chat']);
  expect(screen.queryByRole('button', { name: 'Enter live chat' })).toBeNull();
});

// Covers a failed connection and a lost network, both after a press that was still waiting. The
// "hi" is only typed and never sent, so the empty list at the end shows that the Dining press was
// dropped and did not go out with the next connect.
test.each([
  ['the connection fails', () => receive('connect_error', new Error('No route'))],
  ['the line is lost', () => act(() => simulatedNetwork.set(false))],
])('what was pressed is forgotten when %s', async (_, fail) => {
  await openGreetedRoom();
  await receive('disconnect', 'transport close');
  await pressButton(/Dining/);
  await fail();
  await act(() => simulatedNetwork.set(true));
  await fireEvent.changeText(screen.getByPlaceholderText(/Type your message/), 'hi');
  await receive('connect');
  expect(sentTexts()).toEqual([]);
});

// The count is compared with the one before the presses, since the greeting was already emitted on
// this socket.
test('two quick presses on a button of the bot’s send it once', async () => {
  await openGreetedRoom();
  const buttons = [{ title: 'Gates', payload: 'gates' }];
  await botSays({ attachment: { type: 'template', payload: { template_type: 'button', buttons } } });
  const before = sentCount();
  await pressButton('Gates');
  await pressButton('Gates');
  expect(sentCount()).toBe(before + 1);
});

// After a question is sent, the button to press reads "Stop answering". A second press that comes
// right after the first must therefore not emit a stop.
test('a double press on Send does not stop the answer', async () => {
  await openGreetedRoom();
  await ask('First');
  const before = sentCount();
  await pressButton('Stop answering');
  expect(sentCount()).toBe(before);
});

// An answer to the terms could not be sent without a connection, so "No" disappears and only
// "Close" is left. One socket has been added by the end, and closing the terms needs no connect.
test('terms on a lost socket can only be closed', async () => {
  await openGreetedRoom();
  await reachTerms();
  await receive('disconnect', 'transport close');
  expect(screen.queryByRole('button', { name: 'No' })).toBeNull();
  await fireEvent.press(screen.getByText('Close'));
  expect(screen.queryByText('The terms')).toBeNull();
  expect(sockets).toHaveLength(2);
});

// Three ways to fail before the first greeting. Each must end in a "Try Again" button, and the
// attempt after it sends exactly one message on its socket.
test.each([
  ['cannot be reached', () => receive('connect_error', new Error('timeout'))],
  [
    'hangs up at once',
    async () => {
      await receive('connect');
      await receive('disconnect', 'io server disconnect');
    },
  ],
  [
    'does not greet',
    async () => {
      // Fake timers start only here, after the screen has rendered and its socket exists, and real
      // ones return before the next press. In between, 30 seconds pass with a connection but no
      // greeting.
      jest.useFakeTimers();
      await receive('connect');
      await act(() => jest.advanceTimersByTime(30_000));
      jest.useRealTimers();
    },
  ],
])('a platform that %s is no empty page, and another try greets', async (_, fail) => {
  const before = sockets.length;
  await renderScreen('ChatRoomScreen', SocketChatRoomScreen);
  await waitFor(() => expect(sockets).toHaveLength(before + 1));
  await fail();
  await pressButton('Try Again');
  await receive('connect');
  expect(screen.queryByRole('button', { name: 'Try Again' })).toBeNull();
  expect(sentCount()).toBe(1);
});

// With messages to read, a mere disconnect shows no button; only the failed connection does.
// Pressing "Try Again" takes the button away before any connect has come in.
test('who reads an earlier conversation hears of a platform that fails, until it is back', async () => {
  await openGreetedRoom();
  await receive('disconnect', 'transport close');
  expect(screen.queryByRole('button', { name: 'Try Again' })).toBeNull();
  await fireEvent.changeText(screen.getByPlaceholderText(/Type your message/), 'hi');
  await receive('connect_error', new Error('timeout'));
  await pressButton('Try Again');
  expect(screen.queryByRole('button', { name: 'Try Again' })).toBeNull();
});

/** Begins each wait that locks the input, and names the button that is back once it is free. */
const WAITS: [string, () => Promise<void>, string][] = [
  ['"Enter live chat"', () => pressButton('Enter live chat'), 'Enter live chat'],
  [
    '"Exit live chat"',
    async () => {
      // The exit button exists only during a live chat, so the talk has to start first. If the
      // exit is lost with the line, the talk goes on, and this is why the button expected back is
      // the exit and not the entry.
      await botSays({ action: 'livechat:start:noor' });
      await pressButton('Exit live chat');
    },
    'Exit live chat',
  ],
  ['a question', () => ask('First'), 'Enter live chat'],
  [
    'a stop',
    async () => {
      // There has to be an awaited answer before there is anything to stop.
      await pressButton(/Dining/);
      await pressButton('Stop answering');
    },
    'Enter live chat',
  ],
];

// The wait begins, the line drops, and its reply never comes. Going to the background and back,
// then connecting, must free the input without a press or typed text.
test.each(WAITS)('a line lost under %s does not keep the input locked', async (_wait, begin, button) => {
  await openGreetedRoom();
  await begin();
  await receive('disconnect', 'transport close');
  await act(() => simulatedAppState.set('background'));
  await act(() => simulatedAppState.set('active'));
  await receive('connect');
  expect(screen.getByRole('button', { name: button })).toBeEnabled();
});

// Closed before the terms were announced, the hand-over starts over with the same button. Closed
// after livechat:tnc, it goes on: the next text is still taken as the terms, although it arrives
// in a newly opened room. The single emitted entry also shows that this room sent no greeting
// before the "no".
test('a room that closes during the hand-over offers it again, or the terms that come later', async () => {
  await openGreetedRoom();
  await pressButton('Enter live chat');
  await screen.unmount();
  await openRoom();
  await pressButton('Enter live chat');
  await botSays({ action: 'livechat:tnc' });
  await screen.unmount();
  await openRoom();
  await botSays({ text: 'The terms', quick_replies: [{ title: 'No', payload: 'no' }] });
  await pressButton('No');
  expect(lastSocket().emitted).toMatchObject([['client-message', { message: { message: { text: 'no' } } }]]);
});

// The second reachTerms begins with a press on "Enter live chat", so it also proves that
// livechat:end brought the button back. The second round has no answers to press, and closing the
// terms does the same.
test('a hand-over that ends without an agent, or whose terms have no answers, brings the button back', async () => {
  await openGreetedRoom();
  await reachTerms();
  await pressButton('No');
  await botSays({ action: 'livechat:end' });
  await reachTerms([]);
  await fireEvent.press(screen.getByText('Close'));
  expect(screen.queryByText('The terms')).toBeNull();
  expect(screen.getByRole('button', { name: 'Enter live chat' })).toBeEnabled();
});

// The greeting is emitted twice because the first went unanswered before the line was lost. Either
// answer may then come, so the one that arrives second must be dropped.
test('a greeting whose answer was lost is sent again, but only one answer shows', async () => {
  await openRoom();
  // In the first round nothing has been answered, so the reconnect emits 1 greeting; both answers
  // then arrive. In the second round the conversation is greeted, so the reconnect emits 0.
  for (const expected of [1, 0]) {
    await receive('disconnect', 'transport close');
    await fireEvent.changeText(screen.getByPlaceholderText(/Type your message/), 'hi');
    await receive('connect');
    expect(sentCount()).toBe(expected);
    if (expected) {
      // Collects the request ids in the order of the sockets, so that each answer can name the
      // greeting it belongs to.
      const sent = JSON.stringify(sockets.map(({ emitted }) => emitted));
      const [first, second] = sent.match(/(?<="request_id":")[^"]+/g) ?? [];
      await botSays({ text: 'Hello' }, { request_id: first });
      await botSays({ text: 'Hello again' }, { request_id: second });
    }
  }
  expect(screen.queryByText('Hello again')).toBeNull();
});

// Once the greeting has failed, no answer to it is due. An answer with an unknown request id must
// then show as a normal message.
test('the first answer after a failed greeting is not taken for it', async () => {
  await openRoom();
  await receive('error', { code: 'MESSAGE_SEND_FAILED' });
  await ask('First');
  await botSays({ text: 'At gate 5' }, { request_id: 'r' });
  expect(screen.getByText('At gate 5')).toBeOnTheScreen();
});

// The awaited answer outlives the closing of the room, so the first thing the reopened room emits
// is the stop and not a greeting. Its second half checks that an error without any details still
// frees the input.
test('a reopened room can still stop the awaited answer, and an error ends a wait', async () => {
  await openGreetedRoom();
  await ask('First');
  await screen.unmount();
  await openRoom();
  await pressButton('Stop answering');
  const [event, request] = lastSocket().emitted[0] ?? [];
  expect(event).toBe('stop-generation');
  // Both results carry the fields of the same request, and only one notice may appear for them.
  for (const status of ['cancelled', 'done'])
    await receive('stop-generation-result', Object.assign({ status }, request));
  expect(screen.getAllByText('Answer stopped')).toHaveLength(1);

  await ask('Second');
  await receive('error', null);
  expect(screen.getByRole('button', { name: 'Enter live chat' })).toBeEnabled();
});

// 24 hours are 86,400,000 ms. At exactly that age the conversation stays and no socket is added;
// one millisecond later the return to the front opens a second socket with a new user id, and its
// only message is marked as the first.
test('a conversation is replaced only more than 24 hours after the first question', async () => {
  await openGreetedRoom();
  const askedAt = Date.now();
  const clock = jest.spyOn(Date, 'now').mockReturnValue(askedAt);
  await ask('Still here');

  for (const [age, socketCount] of [
    [86_400_000, 1],
    [86_400_001, 2],
  ] as const) {
    clock.mockReturnValue(askedAt + age);
    await act(() => simulatedAppState.set('background'));
    await act(() => simulatedAppState.set('active'));
    expect(sockets).toHaveLength(socketCount);
  }
  clock.mockRestore();
  await receive('connect');
  expect(screen.queryByText('Still here')).toBeNull();
  expect(new Set(sockets.map(({ auth }) => auth.user_id)).size).toBe(2);
  expect(lastSocket().emitted).toMatchObject([['client-message', { message: { first_message: true } }]]);
});

// A live chat must survive a restart and must not be replaced after 24 hours as a bot conversation
// is. The agent's messages also do not lock the input or offer a stop.
test('a talk with an agent outlives the app and its first day', async () => {
  await openGreetedRoom();
  await ask('Is anyone there?');
  await botSays({ action: 'livechat:start:noor' });
  await screen.unmount();
  // Overwrites the store's methods in place with those of an empty one, so modules that already
  // hold globalStore see a restarted app. Only what was saved outside the store can come back.
  Object.assign(globalStore, createStore());

  // 86,000,000 ms is still within the first day. The later step adds 600,000 to the mocked time,
  // which makes 86,600,000 and passes the 24 hours by 200,000 ms.
  const clock = jest.spyOn(Date, 'now').mockReturnValue(Date.now() + 86_000_000);
  await openRoom();
  await botSays({ text: 'Noor here' });
  clock.mockReturnValue(Date.now() + 600_000);
  await act(() => simulatedAppState.set('background'));
  await act(() => simulatedAppState.set('active'));
  clock.mockRestore();
  expect(screen.getByText('Noor here')).toBeOnTheScreen();
  expect(screen.getByRole('button', { name: 'Exit live chat' })).toBeEnabled();
  await ask('Hello Noor');
  expect(screen.getByPlaceholderText(/Type your message/)).toHaveProp('editable', true);
  expect(screen.queryByRole('button', { name: 'Stop answering' })).toBeNull();

  // The end of the talk got lost, and the bot is back.
  await botSays({ text: { response: ['Gates close early'] } });
  expect(screen.getByRole('button', { name: 'Enter live chat' })).toBeEnabled();
});

// Only chunk 1 of 2 arrives before the connection fails. The next connection must ask for messages
// since a time before that chunk, or the answer would stay incomplete.
test('half an answer is asked for again from its first half', async () => {
  await openGreetedRoom();
  await ask('Why?');
  const half = (chunk_index: number) =>
    botSays(
      { text: { response: [`Half ${chunk_index}`], chunk_index, chunk_total: 2 } },
      { request_id: 'r' },
    );
  // Puts the half a second after the question, so that the strict comparison at the end cannot
  // fail on equal times.
  const clock = jest.spyOn(Date, 'now').mockReturnValue(Date.now() + 1000);
  const halfAt = Date.now();
  await half(1);
  clock.mockRestore();
  await receive('connect_error', new Error('No route'));
  await pressButton('Try Again');
  expect(lastSocket().auth.since).toBeLessThan(halfAt);
});

// The press goes out late, and sending normally empties the field. Here the text was typed after
// the press and is not part of it, so it has to stay.
test('words typed while a press waits for the connection stay', async () => {
  await openGreetedRoom();
  await receive('error', { code: 'SESSION_IDLE_TIMEOUT' });
  await receive('disconnect', 'io server disconnect');
  const field = screen.getByPlaceholderText(/Type your message/);
  await pressButton('Enter live chat');
  await fireEvent.changeText(field, 'My bag is lost');
  await receive('connect');
  // The screen clears the field one frame after sending, so checking earlier would pass even if
  // the text were about to vanish.
  await act(() => new Promise(requestAnimationFrame));
  expect(sentTexts()).toEqual(['Enter live chat']);
  expect(field).toHaveProp('value', 'My bag is lost');
});

// The first socket belongs to the guest and the last to the member, and they must not share a user
// id.
test('a member does not see the guest’s conversation', async () => {
  await openGreetedRoom();
  await ask('Asked as a guest');
  await screen.unmount();
  await startAs('mira');
  await openRoom();
  expect(screen.queryByText('Asked as a guest')).toBeNull();
  expect(lastSocket().auth.user_id).not.toBe(sockets[0]?.auth.user_id);
});

// Renders the screen directly, because openRoom would wait for a socket to connect. The check
// allows no socket at all, or sockets that were closed by a disconnect from this side.
test('maintenance shows only its notice and closes the socket', async () => {
  await sandbox.control('maintenance/set', { features: ['Chatbot'] });
  await renderScreen('ChatRoomScreen', SocketChatRoomScreen);
  await screen.findByText('Today');
  expect(sockets.filter(({ closedBy }) => closedBy !== 'disconnect')).toEqual([]);
  expect(screen.getByPlaceholderText(/Type your message/)).toHaveProp('editable', false);
});

// The blank survey still draws its rating. A press marks and locks the choice on screen, yet
// neither a request nor a stored survey may result from it.
test('a long press copies the plain text, and a survey without its identifiers sends nothing', async () => {
  await openGreetedRoom();
  await botSays({ text: 'Fish &amp; chips', survey: ' ' }, { request_id: 'r' });
  await fireEvent(screen.getByText('Fish & chips'), 'longPress');
  expect(deviceDetails('clipboard')).toEqual(['Fish & chips']);

  await fireEvent.press(screen.getByRole('radio', { name: /^4/ }));
  expect(screen.getByRole('radio', { checked: true })).toBeDisabled();
  expect([sandbox.requests('chat'), chat().log.surveys]).toEqual([[], []]);
});
