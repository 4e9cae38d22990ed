import type { StoreOffer } from '@tarvo/api/records';
import { useProfileRedeemMemberStoresOfferLazyQuery } from '@tarvo/core/domains/member/rewardQueries';
import { useCustomBottomSheetModal } from '@tarvo/ui/hooks/useCustomBottomSheetModal';
import { useState } from 'react';

type Phase = 'ready' | 'waiting' | 'success';

export function useRedemption({ rewardStoreId, id }: StoreOffer) {
  const [, { refetch }] = useProfileRedeemMemberStoresOfferLazyQuery(rewardStoreId, id);
  const [phase, setPhase] = useState<Phase>('ready');
  const [arePointsShort, setArePointsShort] = useState(false);
  const [isFailureShown, showFailure, hideFailure] = useCustomBottomSheetModal();

  async function confirm() {
    setPhase('waiting');
    // A second press joins the call under way. A failed call still carries the data of the one before.
    const { isSuccess, data } = await refetch({ cancelRefetch: false });
    const status = isSuccess ? data.data?.status : undefined;
    if (status === 'success') return setPhase('success');
    setPhase('ready');
    setArePointsShort(status === 'insufficient_points');
    showFailure();
  }

  return { phase, confirm, arePointsShort, isFailureShown, hideFailure };
}
