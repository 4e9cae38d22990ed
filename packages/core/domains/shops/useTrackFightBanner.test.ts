/*
 * Checks when the flight tracking banner is due. The helper mounts the hook, may record a
 * dismissal in the past, asks for a decision and reads it from the shared atom.
 */
import type { ImageBanner } from '@tarvo/api/records';
import { renderHookInApp } from '@tarvo/testing/render';
import { HOUR_MS } from '../../dates/units';
import { globalStore } from '../../storage/globalStore';
import { gatesAtom, showTrackFlightBannerAtom, useTrackFightBanner } from './useTrackFightBanner';

async function isShown(banner: ImageBanner, closedHoursAgo?: number) {
  const { result } = await renderHookInApp(() => useTrackFightBanner(banner));
  if (closedHoursAgo !== undefined)
    result.current.setFlightTrackingTipDismissalDateTimestamp(Date.now() - closedHoursAgo * HOUR_MS);
  result.current.shouldShowFlightTrackingTip();
  return globalStore.get(showTrackFlightBannerAtom);
}

// With 12 hours set, 11.99 hours after closing is too early and 12 is enough. Without a set time,
// closing it in this run keeps it hidden, even when the closing is dated 100 hours back.
test.each([
  [12, undefined, true],
  [12, 11.99, false],
  [12, 12, true],
  [undefined, undefined, true],
  [undefined, 100, false],
])(
  'due again after %s hours and closed %s hours ago, it shows: %s',
  async (reappearAfterHours, closed, expected) => {
    expect(await isShown({ canBeDismissed: true, reappearAfterHours }, closed)).toBe(expected);
  },
);

test('a stored gate hides it', async () => {
  globalStore.set(gatesAtom, ['5']);
  expect(await isShown({})).toBe(false);
});
