import { issControllerGetMemberRewardsHistory } from '@tarvo/api/operations';
import { inDeviceZone } from '../../dates/zones';
import { getResolvedLanguage } from '../../language/engine';
import { fetchCouponList } from './useCoupons';

/** Whether the member has been given a coupon or a gift since then, by the backend's clock. */
export async function hasNewReward(since: number) {
  const query = { lang: getResolvedLanguage(), status: 'active', page: 1, size: 99 } as const;
  const [gifts, coupons] = await Promise.all([
    issControllerGetMemberRewardsHistory({ query }),
    fetchCouponList(),
  ]);
  return [
    ...(gifts.data.data?.content ?? []).map(({ acquireDate }) => acquireDate),
    ...(coupons.data?.offers ?? []).map(({ assignedDate }) => assignedDate),
  ].some((date) => inDeviceZone(date || 0).valueOf() >= since);
}
