import { SCRIPT_TO_POST_MESSAGE_FETCH_COOKIES } from './sessionScripts';

test('the cookies are posted once, whole, when the member id has joined the token', () => {
  jest.useFakeTimers();
  const document = { cookie: 'tarvoaccesstoken=abc==' };
  const postMessage = jest.fn();
  const run = new Function('document', 'window', 'console', SCRIPT_TO_POST_MESSAGE_FETCH_COOKIES);
  run(document, { ReactNativeWebView: { postMessage } }, { log: jest.fn() });

  jest.advanceTimersByTime(1000);
  document.cookie += '; tarvosalesforceid=7';
  // Four more ticks pass. The first one posts, and the other three would post again if the timer
  // still ran.
  jest.advanceTimersByTime(2000);

  expect(postMessage.mock.calls).toEqual([['{"tarvosalesforceid":"7","tarvoaccesstoken":"abc=="}']]);
});
