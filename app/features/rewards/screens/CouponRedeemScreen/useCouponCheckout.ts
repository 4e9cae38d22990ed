import { useAuth } from '@tarvo/core/auth/authContext';
import { useMemberId } from '@tarvo/core/auth/useMemberId';
import { type CheckoutListeners, createCouponCheckout } from '@tarvo/core/domains/rewards/couponCheckout';
import { type CouponSelection, getCouponIds } from '@tarvo/core/domains/rewards/couponSelection';
import { debugLogger } from '@tarvo/core/logging/debugLogger';
import { LoyaltyModule } from '@tarvo/platform/loyalty';
import { useEffect, useEffectEvent, useRef, useState } from 'react';

const debug = debugLogger('tarvo:app:screens:CouponRedeemScreen');

export function useCouponCheckout(
  selection: CouponSelection,
  listeners: Pick<CheckoutListeners, 'onScanned' | 'onBurnt' | 'onTimeOut'>,
) {
  const { logout } = useAuth();
  const memberId = useMemberId() ?? '';
  const [code, setCode] = useState('');
  const [isWaiting, setIsWaiting] = useState(false);
  const [hasError, setHasError] = useState(false);
  const checkout = useRef<ReturnType<typeof createCouponCheckout>>(undefined);

  const open = useEffectEvent(() => {
    const assetIds = getCouponIds(selection);
    LoyaltyModule.getCouponQRCode(memberId, assetIds).then(setCode, (error) =>
      debug('The code did not load: %s', error),
    );
    return createCouponCheckout(assetIds, {
      ...listeners,
      onUnauthorized: logout,
      onScanned() {
        setIsWaiting(true);
        listeners.onScanned();
      },
      onError() {
        setIsWaiting(false);
        setHasError(true);
      },
    });
  });

  useEffect(() => {
    const opened = open();
    checkout.current = opened;
    void opened.poll();
    return opened.close;
  }, []);

  return { code, isWaiting, hasError, pollAgain: () => void checkout.current?.poll() };
}
