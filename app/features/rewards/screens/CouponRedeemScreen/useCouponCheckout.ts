/*
 * Fetches the code for the selected coupons and follows their checkout for as long as the screen
 * is mounted. The checkout object reports scans, burns, expiries and errors, which become the
 * flags and listener calls the screen works with.
 */
import { useQueryClient } from '@tanstack/react-query';
import { useMemberNumber } from '@tarvo/core/auth/useMemberId';
import { type CheckoutListeners, createCouponCheckout } from '@tarvo/core/domains/rewards/couponCheckout';
import { type CouponSelection, getCouponIds } from '@tarvo/core/domains/rewards/couponSelection';
import { renewOperations } from '@tarvo/core/http/renewal';
import { useScreenQuery } from '@tarvo/core/http/useScreenQuery';
import { LoyaltyModule } from '@tarvo/platform/loyalty';
import { useEffect, useEffectEvent, useRef, useState } from 'react';

const CODE_RETRY_MS = 3_000;

export function useCouponCheckout(
  selection: CouponSelection,
  listeners: Pick<CheckoutListeners, 'onScanned' | 'onBurnt' | 'onTimeOut'>,
) {
  const queryClient = useQueryClient();
  const memberId = useMemberNumber() ?? '';
  // Taken once at mount, so the code and the checkout concern the same ids even if the selection
  // prop changes.
  const [assetIds] = useState(() => getCouponIds(selection));
  const [isWaiting, setIsWaiting] = useState(false);
  const [hasError, setHasError] = useState(false);
  const checkout = useRef<ReturnType<typeof createCouponCheckout>>(undefined);

  // Asked for until it is there, since without the code the till has nothing to scan.
  const { data: code = '' } = useScreenQuery({
    queryKey: ['couponQRCode', memberId, assetIds],
    queryFn: () => LoyaltyModule.getCouponQRCode(memberId, assetIds),
    retry: true,
    retryDelay: CODE_RETRY_MS,
    staleTime: 'static',
    gcTime: 0,
  });

  // Called at mount, so the listeners of that first render serve the whole checkout. The two
  // handlers below the spread must stay below it, or a passed listener of the same name would
  // replace them.
  const open = useEffectEvent(() =>
    createCouponCheckout(assetIds, {
      ...listeners,
      onScanned() {
        setIsWaiting(true);
        listeners.onScanned();
      },
      onError() {
        // Ends the waiting state so that the code and the error banner can show.
        setIsWaiting(false);
        setHasError(true);
      },
    }),
  );

  useEffect(() => {
    const opened = open();
    checkout.current = opened;
    void opened.poll();
    return () => {
      opened.close();
      checkout.current = undefined;
    };
  }, []);

  // The till refuses what another phone has used, and the list behind must not offer it again.
  useEffect(() => {
    if (hasError) renewOperations(queryClient, /^loyaltyCoupons$/);
  }, [hasError, queryClient]);

  // Does nothing once the screen has unmounted, as the ref is then empty.
  return { code, isWaiting, hasError, pollAgain: () => void checkout.current?.poll() };
}
