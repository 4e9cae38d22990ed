/*
 * Tests the path of a bot message from raw data to chat items: reading, collecting chunks and
 * mapping. The last group sets the device to another time zone, to show that day lines and flight
 * times follow the airport's clock.
 */
import { withDeviceZone } from '@tarvo/testing/deviceZone';
import { aFlight } from '@tarvo/testing/flights';
import { translate } from '../../../language/engine';
import { getAppFlightIdsParam } from '../conversation/injectParams';
import { readBotMessage } from '../protocol/botMessage';
import { accumulateBotMessageChunk } from './chunks';
import { dayLineText } from './dayLine';
import { getMappedBotMessage } from './mapBotMessage';

/**
 * The shared request id puts these chunks under one buffer key, and each claims a total of 3.
 */
const chunk = (chunk_index: number | undefined, word: string, timestamp = 1) =>
  readBotMessage({
    timestamp,
    details: { request_id: 'r' },
    message: { text: { response: [word], chunk_index, chunk_total: 3 } },
  });

test('chunks appear only together and in order, and a repeated one is not doubled', () => {
  // The second chunk 2 replaces "old", so the buffer holds two indices until chunk 3 completes it.
  // The merged timestamp is 9, from chunk 1, because the latest wins and not that of the last
  // chunk.
  const buffer = new Map();
  const results = [chunk(2, 'old'), chunk(1, 'a', 9), chunk(2, 'b'), chunk(3, 'c')].map((payload) =>
    accumulateBotMessageChunk(buffer, payload),
  );
  expect(results).toMatchObject([
    null,
    null,
    null,
    { timestamp: 9, message: { text: { response: ['a', 'b', 'c'] } } },
  ]);
  expect(buffer.size).toBe(0);
});

// With a total of 3, 0 is below the range, 4 is above it and undefined gives no place at all.
// Getting the same object back shows that nothing was merged.
test.each([0, 4, undefined])('a chunk with the index %s is shown by itself', (index) => {
  const payload = chunk(index, 'alone');
  expect(accumulateBotMessageChunk(new Map(), payload)).toBe(payload);
});

const flight = { type: 'flight' };
const image = { type: 'image', payload: { url: 'https://pictures.example/a.png' } };

// Each row pairs a raw message with the items expected of it. The long response shows that the QR
// code splits the flights into two rows and that the unknown kind disappears; the parsing error
// also drops the image.
test.each<[unknown, object[]]>([
  [{ text: 'A &amp; B', action: 'survey:idle' }, [{ respondType: 'rich_text' }]],
  [{ action: 'docSearchWait', survey: 'Without a request id' }, [{ respondType: 'docSearchWait' }]],
  [
    {
      text: {
        response: [
          'a',
          flight,
          flight,
          { type: 'facility' },
          { type: 'qrcode', topic: 'Gate' },
          flight,
          { type: '?' },
        ],
      },
    },
    [
      { text: 'a' },
      { elements: [flight, flight] },
      { respondType: 'facility' },
      { text: '[QR Code: Gate]' },
      { elements: [flight] },
    ],
  ],
  [
    { text: { response: ['Parsing Error. Please try again'] }, attachment: image },
    [{ text: 'Something went wrong. Please try again.' }],
  ],
  [{ text: [null, 7, [], 'kept'], attachment: 'none', action: {} }, [{ text: 'kept' }]],
  [
    { text: [{ type: 'facility', name: {}, key: 7, friendly_url: ' javascript:alert(1)' }] },
    [{ elements: [{ name: undefined, key: '7', friendly_url: undefined }] }],
  ],
  ['not a message', []],
])('%j is mapped', (message, items) => {
  // Fields that a row does not list are not checked, but the arrays must agree in length, so an
  // item that should have been dropped fails the test.
  expect(getMappedBotMessage(readBotMessage({ message })).messages).toMatchObject(items);
});

describe('on a phone west of UTC', () => {
  withDeviceZone('America/Los_Angeles');

  test('day lines follow the airport’s calendar', () => {
    // This moment is 07:00 on the same date in Los Angeles.
    jest.useFakeTimers({ now: Date.parse('2031-05-10T22:00:00+08:00') });
    // A bare date parsed as UTC midnight would fall on the evening before on this phone, turning 3
    // May into 2 May.
    const lines = ['2031-05-10', '2031-05-09', '2031-05-03'].map((day) =>
      dayLineText((key) => translate(key), day, 'en'),
    );
    expect(lines).toEqual(['Today', 'Yesterday', '3 May 2031']);
  });

  test('tracked flights are timed at the airport, earliest first', () => {
    // Three flights go in and two come out: the one without any date is left out, and the one
    // without a time counts from midnight, so it comes before 10:00.
    const flights = [
      aFlight('late'),
      aFlight('untimed', { displayTime: '' }),
      aFlight('undated', { displayDate: '', scheduledDate: '' }),
    ];
    expect(JSON.parse(getAppFlightIdsParam(flights.map((flight) => ({ flight }))))).toEqual([
      { id: 'Q7101', timestamp: Date.parse('2031-05-10T00:00:00+08:00') },
      { id: 'Q7101', timestamp: Date.parse('2031-05-10T10:00:00+08:00') },
    ]);
  });
});
