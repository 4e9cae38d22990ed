import { useQueryClient } from '@tanstack/react-query';
import { LoyaltyModule } from '@tarvo/platform/loyalty';
import { LoginNeededError } from '../../http/failure';
import { useScreenQuery } from '../../http/useScreenQuery';
import { useLanguage } from '../../language/useLanguage';
import { askLoyaltyService } from './askLoyaltyService';
import {
  type CouponListAnswer,
  covertToCouponsFromResponse,
  isCouponResponseUnauthorized,
} from './couponAnswers';

/** Rejects when nobody is logged in. The service then sends no list, which would say that there are no coupons. */
export async function fetchCouponList() {
  const answer: CouponListAnswer = await askLoyaltyService((accessToken) =>
    LoyaltyModule.getCouponList(accessToken),
  );
  if (isCouponResponseUnauthorized(answer.returnCode, answer.error_code)) throw new LoginNeededError();
  return answer;
}

/** The member's e-coupons, their query, and a way to load them afresh once they no longer hold. */
export function useCoupons(isWanted: boolean) {
  const language = useLanguage();
  const queryClient = useQueryClient();
  const queryKey = ['loyaltyCoupons', language];
  const query = useScreenQuery({
    queryKey,
    queryFn: async () => covertToCouponsFromResponse((await fetchCouponList()).data, language),
    enabled: isWanted,
    gcTime: 0,
    staleTime: Number.POSITIVE_INFINITY,
  });
  // Drops a request under way too: an answer from before a checkout would bring the spent pieces back.
  const reload = () => void queryClient.resetQueries({ queryKey });
  return [query.data, query, reload] as const;
}
