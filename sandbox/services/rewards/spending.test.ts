/*
 * Loses the answer to a gift's collection and expects the audit to name that gift, then reads the
 * history once more and expects no breach.
 */
import {
  issControllerGetMemberRewardsHistory,
  issControllerManualRedeemPromoCode,
} from '@tarvo/api/operations';
import { storeSessionOf } from '@tarvo/testing/member';
import { sandbox } from '@tarvo/testing/sandbox';

test('the books show a gift whose collection the app has never heard of', async () => {
  await storeSessionOf('mira');
  const readGifts = () => issControllerGetMemberRewardsHistory({ query: { status: 'active' } });
  const userOfferId = (await readGifts()).data.data?.content?.[0]?.userOfferId ?? '';
  sandbox.fault({ operation: 'issControllerManualRedeemPromoCode', loseAnswer: true });
  await issControllerManualRedeemPromoCode({ body: { userOfferId } }).catch(() => undefined);
  expect(sandbox.takeBreaches()).toEqual([expect.stringContaining('never heard')]);
  // A history answer that arrives after the spending counts as telling of the gift.
  await readGifts();
  expect(sandbox.takeBreaches()).toEqual([]);
});
