/*
 * Checks acceptance by the airport's day. The clock stands at 01:00 on 17 December there, while it
 * is still the 16th in UTC, so a comparison in UTC would misjudge what is in force.
 */
import { didAcceptMostRecentTnc } from './didAcceptMostRecentTnc';

/** Midnight of 16 December at the airport, as storage gives it back. */
const YESTERDAY = '2026-12-15T16:00:00.000Z';

test.each([
  [YESTERDAY, '2026-12-16', true],
  [YESTERDAY, '2026-12-17', false],
  [YESTERDAY, '2026-12-18T00:00', true],
  [YESTERDAY, '', false],
  [null, '2026-12-18', false],
])('accepting %s covers the terms active since "%s": %s', (accepted, activeSince, isCovered) => {
  jest.useFakeTimers({ now: new Date('2026-12-17T01:00:00+08:00') });
  expect(didAcceptMostRecentTnc(accepted, activeSince)).toBe(isCovered);
});
