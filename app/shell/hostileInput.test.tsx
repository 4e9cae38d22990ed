/*
 * Feeds generated input to the code that reads links, pushes, barcodes, Bluetooth frames, chat
 * messages and Markdown, and checks that none of it throws. Pushes must also open nothing but the
 * app's own links, and Markdown must let no script parts into the drawn tree. Purely random text
 * would seldom get far into a reader, so `madeOf` mixes pieces that mean something to it with
 * short noise.
 */
import { getMappedBotMessage } from '@tarvo/core/domains/chat/messages/mapBotMessage';
import { readBotMessage } from '@tarvo/core/domains/chat/protocol/botMessage';
import { getFlightScanResult } from '@tarvo/core/domains/flights/boardingPass';
import { processNotification } from '@tarvo/core/domains/notifications/routing';
import {
  decodeRequestActivationResponse,
  decodeResponse,
  decodeSystemStatusResponse,
} from '@tarvo/core/domains/tags/pro/frames';
import { deviceLog } from '@tarvo/platform/simulator/deviceLog';
import { renderInApp } from '@tarvo/testing/render';
import { Markdown } from '@tarvo/ui/organisms/Markdown/Markdown';
import { screen } from '@testing-library/react-native';
import fc from 'fast-check';
import { getStateFromLink } from './links/navigateToLink';

// A fixed seed, so that a failure is the code's and not the day's.
fc.configureGlobal({ seed: 2026, numRuns: 300 });

/**
 * Joins up to 12 parts. Each is one of the given pieces four times out of five, as their weight is
 * 4 against the default of 1, and otherwise up to three random characters. `map`, `?` and `%` can
 * so become `map?%`, which ends in a broken escape.
 */
const madeOf = (...pieces: string[]) =>
  fc
    .array(
      fc.oneof(
        { arbitrary: fc.constantFrom(...pieces), weight: 4 },
        fc.string({ unit: 'binary', maxLength: 3 }),
      ),
      { maxLength: 12 },
    )
    .map((parts) => parts.join(''));

const linkText = madeOf(
  '/',
  '?',
  '&',
  '=',
  '%',
  '%E0',
  '#',
  '..',
  ':',
  'web',
  'url',
  'map',
  'apps',
  'flightDetail',
  'inbox-message',
  '__proto__',
  'constructor',
  'javascript:',
);

test('no link crashes the path table', () => {
  fc.assert(fc.property(linkText, (path) => expect(() => getStateFromLink(`tarvo://${path}`)).not.toThrow()));
});

test('a push opens nothing but the app’s own links', async () => {
  jest.useFakeTimers();
  const data = fc.dictionary(fc.constantFrom('deepLink', 'type', 'contentId', 'id'), linkText);
  await fc.assert(
    fc.asyncProperty(data, async (fields) => {
      // Under fake timers a wait inside the handler ends only when the clock is moved, so both run
      // side by side. Awaiting the handler first could hang.
      await Promise.all([processNotification({ data: fields }), jest.advanceTimersByTimeAsync(2000)]);
    }),
  );

  const opened = [...deviceLog('links.open'), ...deviceLog('urlOpener.open')].map(({ detail }) =>
    String(detail),
  );
  // Without this the next check would also pass if no push had opened anything.
  expect(opened).not.toHaveLength(0);
  expect(opened.filter((url) => !url.startsWith('tarvo://'))).toEqual([]);
});

test('no barcode crashes the boarding pass reader', () => {
  // By default fast-check keeps strings far shorter than `maxLength`; `size: 'max'` lets them grow
  // to the full 80 characters.
  const barcode = fc.string({ minLength: 0, maxLength: 80, size: 'max' });
  fc.assert(fc.property(barcode, (code) => expect(() => getFlightScanResult(code)).not.toThrow()));
});

test.each([decodeResponse, decodeSystemStatusResponse, decodeRequestActivationResponse])(
  'no Bluetooth frame crashes %p',
  (decode) => {
    fc.assert(fc.property(fc.uint8Array(), (frame) => expect(() => decode(frame)).not.toThrow()));
  },
);

test('no chat message crashes the mapping', () => {
  const key = fc.constantFrom(
    'text',
    'response',
    'quick_replies',
    'attachment',
    'payload',
    'type',
    'buttons',
    'action',
    'url',
  );
  // The keys apply at each depth, so a known field can hold a value of the wrong type, such as a
  // number for `buttons`.
  const message = fc.anything({ key, maxDepth: 4 });
  fc.assert(
    fc.property(message, (body) =>
      expect(() => getMappedBotMessage(readBotMessage({ message: body }))).not.toThrow(),
    ),
  );
});

test('no content crashes the page or reaches it as a script', async () => {
  const markup = madeOf(
    '<script>run()</script>',
    '<img src=x onerror=run()>',
    '<table><td colspan="-1">',
    '</td>',
    '<ol start="x"><li>',
    '<a href="javascript:run()">',
    '<iframe src="',
    '">',
    '[',
    '](',
    ')',
    '![',
    '\n\n',
    '- ',
    '|',
    '**',
  );
  for (const content of fc.sample(markup, 40)) {
    const { unmount } = await renderInApp(<Markdown>{`${content}\n\nThe end`}</Markdown>);
    // Text on the page may well contain these words. The replacer empties `children` that begin
    // with a string, so only element types and props are left to match.
    expect(
      JSON.stringify(screen.toJSON(), (name, value) =>
        name === 'children' && typeof value?.[0] === 'string' ? [] : value,
      ),
    ).not.toMatch(/"(script|iframe|onerror|dangerouslySetInnerHTML)"/);
    await unmount();
  }
});
