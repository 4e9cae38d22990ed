/*
 * Loads the coupons into state with the time of arrival, and hands them out by status. `request`
 * loads if nothing is there, `reload` throws away what is there first.
 */
import { currentIdentity } from '@tarvo/core/auth/credentials';
import type { Coupon, StatusType } from '@tarvo/core/domains/rewards/coupon';
import { covertToCouponsFromResponse } from '@tarvo/core/domains/rewards/couponAnswers';
import { fetchCouponList } from '@tarvo/core/domains/rewards/loadCoupons';
import { useLanguage } from '@tarvo/core/language/useLanguage';
import { debugLogger } from '@tarvo/core/logging/debugLogger';
import { useRef, useState } from 'react';

const debug = debugLogger('tarvo:app:screens:MyRewardScreen');

export function useCouponLists() {
  const language = useLanguage();
  const [loaded, setLoaded] = useState<{ coupons: Coupon[]; at: number }>();
  // A ref, because a load in flight must see the current count and not the one from its own
  // render.
  const reloads = useRef(0);

  // Both values are noted before waiting and compared afterwards. If a load starts at count 0 and
  // `reload` raises it to 1, the late answer finds 0 against 1 and is dropped; the load started by
  // `reload` noted 1 and is kept.
  async function load() {
    const reloadsAtStart = reloads.current;
    const identity = currentIdentity();
    const { data } = await fetchCouponList();
    // Not the coupons of someone who has left since.
    if (identity !== currentIdentity()) return start();
    const coupons = covertToCouponsFromResponse(data, language);
    // An answer from before a checkout would bring the spent pieces back.
    if (reloadsAtStart === reloads.current) setLoaded({ coupons, at: Date.now() });
  }

  const start = () => void load().catch((error) => debug('The coupons did not load: %s', error));

  return {
    ofStatus: (status: StatusType) => loaded?.coupons.filter((coupon) => coupon.status === status),
    loadedAt: loaded?.at,
    /** Loads until one load has succeeded. */
    request() {
      if (!loaded) start();
    },
    reload() {
      reloads.current += 1;
      setLoaded(undefined);
      start();
    },
  };
}
