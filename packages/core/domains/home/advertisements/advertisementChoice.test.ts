/*
 * Tries chooseDueAdvertisement at its limits under a frozen clock. The first cases each spoil one
 * field of an advertisement that would otherwise be shown, and the others vary the time since the
 * last one.
 */
import type { ContentfulAdvertisement } from '@tarvo/api/records';
import { globalStore } from '../../../storage/globalStore';
import {
  chooseDueAdvertisement,
  crazyAdBlacklistedIdsAtom,
  crazyAdLastSeenTimestampAtom,
} from './advertisementChoice';

const NOW = '2031-05-10T10:00:00Z';
const RUNNING: ContentfulAdvertisement = {
  id: 'sale',
  enabled: true,
  activeFrom: '2031-05-01',
  activeUntil: '2031-06-01',
  image: { url: '//images.example/sale.svg' },
};

beforeEach(() => jest.useFakeTimers({ now: Date.parse(NOW) }));

// Both ends of the period are exclusive, so an advertisement that starts or stops at this very
// instant is not running.
test.each<Partial<ContentfulAdvertisement>>([
  { enabled: false },
  { activeFrom: NOW },
  { activeUntil: NOW },
  { id: 'unwanted' },
  { image: undefined },
])('an advertisement with %j is not shown', (fields) => {
  globalStore.set(crazyAdBlacklistedIdsAtom, ['unwanted']);
  expect(chooseDueAdvertisement([{ ...RUNNING, ...fields }], 60)).toBeUndefined();
});

// The pause must be exceeded: after one of 60 minutes, minute 60 is too early and minute 61 is
// enough. Without a pause nothing is shown, however long ago the last one was.
test.each([
  [60, 60, undefined],
  [60, 61, RUNNING],
  [undefined, 9999, undefined],
])('with a pause of %s minutes, %i minutes after the last one', (pause, minutesAgo, shown) => {
  globalStore.set(crazyAdLastSeenTimestampAtom, Date.now() - minutesAgo * 60_000);
  expect(chooseDueAdvertisement([RUNNING], pause)).toBe(shown);
});
