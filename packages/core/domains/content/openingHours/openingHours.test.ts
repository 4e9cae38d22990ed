/*
 * Checks how texts of opening hours become a status, a brand's open or closed answer, and the line
 * shown for its stores. The device is put in Los Angeles while the times are given at +08:00, so
 * code that used the phone's zone would get other days and hours.
 */
import { withDeviceZone } from '@tarvo/testing/deviceZone';
import { renderHookInApp } from '@tarvo/testing/render';
import { syncTimeFromResponseHeader } from '../../../http/serverClock';
import { useSprintfTranslation } from '../../../language/useSprintfTranslation';
import { isBrandOpen } from './isBrandOpen';
import { currentTime } from './openingHours';
import { describeOpeningStatus, describeStores, generateOpeningStatusString } from './statusTexts';

/**
 * This date is a Wednesday, clear of the weekend on either side of the ocean.
 */
const onWednesday = (time: string) => new Date(`2026-12-16T${time}+08:00`);
const translator = async () => (await renderHookInApp(useSprintfTranslation)).result.current.t;

withDeviceZone('America/Los_Angeles');

// At 21:00 exactly an hour is left, which already counts as closing; at 22:00 the range is over.
// 01:15 falls in the range that began the evening before. Hours without spaces around the dash, or
// with two ranges, give no status.
test.each([
  ['10:00 - 22:00', '09:59', 'Open at 10:00'],
  ['10:00 - 22:00', '10:00', 'Open now'],
  ['10:00 – 22:00 (last order 21:30)', '21:00', 'Closing at 22:00'],
  ['10:00 - 22:00', '22:00', 'Open at 10:00'],
  ['22:00 - 02:00', '23:30', 'Open now'],
  ['22:00 - 02:00', '01:15', 'Closing at 02:00'],
  ['22:00 - 02:00', '12:00', 'Open at 22:00'],
  ['9:00 - 18:00', '08:00', 'Open at 09:00'],
  ['00:00 - 24:00', '23:30', 'Open now'],
  ['08:00 - 08:00', '07:30', 'Open now'],
  ['10:00-22:00', '12:00', undefined],
  ['Mon - Fri', '12:00', undefined],
  ['10:00 - 14:00, 17:00 - 21:00', '12:00', undefined],
  ['', '12:00', undefined],
])('"%s" at %s reads %s', async (text, time, statusText) => {
  expect(describeOpeningStatus(await translator(), text, onWednesday(time))?.statusText).toBe(statusText);
});

// '13:00-14:00' is found as a range but cannot be read without its spaces, so it counts as open;
// with spaces it is closed at noon. One open store is enough for the brand.
test.each([
  [['', 'Temporarily Closed', '暫停服務'], false],
  [['', '24 hours'], true],
  [['13:00-14:00'], true],
  [['13:00 - 14:00'], false],
  [['13:00 - 14:00', '11:30 - 12:30'], true],
  [[], false],
])('at noon a brand with the hours %j is open: %s', (texts, isOpen) => {
  expect(isBrandOpen(texts, onWednesday('12:00'))).toBe(isOpen);
});

test("the weekend is the airport's, while the phone still has Friday or Sunday", () => {
  const hours = ['Mon-Fri 10:00 - 20:00, Sat-Sun 11:00 - 21:00'];
  // Saturday 10:30 at the airport is Friday 18:30 on the phone. The weekday range would be open,
  // but Saturday's starts at 11:00.
  expect(isBrandOpen(hours, new Date('2026-12-19T10:30+08:00'))).toBe(false);
  expect(isBrandOpen(hours, new Date('2026-12-21T10:30+08:00'))).toBe(true);
});

// Saturday 01:00 still belongs to Friday's 22:00 - 02:00. Monday 01:00 follows Sunday, whose range
// ended at 21:00. A Friday of 00:00 - 24:00 ends at midnight, so Saturday 10:00 is closed.
test.each([
  ['22:00 - 02:00', '2026-12-19T01:00', true],
  ['22:00 - 02:00', '2026-12-21T01:00', false],
  ['22:00 - 02:00', '2026-12-22T01:00', true],
  ['00:00 - 24:00', '2026-12-18T23:00', true],
  ['00:00 - 24:00', '2026-12-19T10:00', false],
])('a store with the hours %s on weekdays, at %s: %s', (weekdays, time, isOpen) => {
  const hours = [`Mon-Fri ${weekdays}, Sat-Sun 11:00 - 21:00`];
  expect(isBrandOpen(hours, new Date(`${time}+08:00`))).toBe(isOpen);
});

test("the description follows the server's clock when the phone's is wrong", async () => {
  const t = await translator();
  // By the phone's 03:00 the store would read 'Open at 10:00'; by the server's 21:30 it has half
  // an hour left.
  jest.useFakeTimers({ now: onWednesday('03:00') });
  syncTimeFromResponseHeader(onWednesday('21:30').toUTCString());

  expect(generateOpeningStatusString(t, currentTime(), '10:00 - 22:00', 'T1')).toBe(
    'Closing at 22:00 • 10:00 - 22:00 • Terminal 1',
  );
  // Hours that cannot be read give no status, and an unknown terminal is shown as it was given.
  expect(generateOpeningStatusString(t, currentTime(), 'By appointment', 'T9')).toBe('By appointment • T9');
  expect(
    describeStores(t, currentTime(), [{ openHours: '10:00 - 22:00' }, { openHours: '11:00 - 22:00' }]),
  ).toBe('2 stores');
});
