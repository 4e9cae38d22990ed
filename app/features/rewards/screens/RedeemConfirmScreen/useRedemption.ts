import type { StoreOffer } from '@tarvo/api/records';
import { useProfileRedeemMemberStoresOfferLazyQuery } from '@tarvo/core/domains/member/rewardQueries';
import { answerOf } from '@tarvo/core/http/failure';
import { useCustomBottomSheetModal } from '@tarvo/ui/hooks/useCustomBottomSheetModal';
import { useState } from 'react';

type Phase = 'ready' | 'waiting' | 'success';

/** Of one that nobody answered, the points may have been spent all the same. */
export type RedemptionFailure = 'pointsShort' | 'refused' | 'unanswered';

export function useRedemption({ rewardStoreId, id }: StoreOffer) {
  const [, { refetch }] = useProfileRedeemMemberStoresOfferLazyQuery(rewardStoreId, id);
  const [phase, setPhase] = useState<Phase>('ready');
  const [failure, setFailure] = useState<RedemptionFailure>('refused');
  const [isFailureShown, showFailure, hideFailure] = useCustomBottomSheetModal();

  async function confirm() {
    setPhase('waiting');
    // A second press joins the call under way. A failed call still carries the data of the one before.
    const { isSuccess, data, error } = await refetch({ cancelRefetch: false });
    const status = isSuccess ? data.data?.status : undefined;
    if (status === 'success') return setPhase('success');
    setPhase('ready');
    if (status === 'insufficient_points') setFailure('pointsShort');
    else setFailure(isSuccess || answerOf(error) ? 'refused' : 'unanswered');
    showFailure();
  }

  return { phase, confirm, failure, isFailureShown, hideFailure };
}
