/*
 * Runs the redemption of one store offer and reduces its outcome to a phase and a failure reason.
 * Confirming moves the phase from ready to waiting, and from there either to success or back to
 * ready, in most failures with the sheet opened. Answers and errors are handled in the same then,
 * so a failed request does not reject the promise that confirm returns.
 */
import type { StoreOffer } from '@tarvo/api/records';
import { useProfileRedeemMemberStoresOfferLazyQuery } from '@tarvo/core/domains/rewards/redemptions';
import { isLoginNeeded, refusalOf } from '@tarvo/core/http/failure';
import { useCustomBottomSheetModal } from '@tarvo/ui/hooks/useCustomBottomSheetModal';
import { useState } from 'react';

type Phase = 'ready' | 'waiting' | 'success';

/** Of one that nobody answered, the points may have been spent all the same. */
export type RedemptionFailure = 'pointsShort' | 'refused' | 'unanswered';

export function useRedemption({ rewardStoreId, id }: StoreOffer) {
  const [, { mutateAsync }] = useProfileRedeemMemberStoresOfferLazyQuery(rewardStoreId, id);
  const [phase, setPhase] = useState<Phase>('ready');
  const [failure, setFailure] = useState<RedemptionFailure>('refused');
  const [isFailureShown, showFailure, hideFailure] = useCustomBottomSheetModal();

  function fail(reason: RedemptionFailure) {
    setPhase('ready');
    setFailure(reason);
    showFailure();
  }

  function confirm() {
    setPhase('waiting');
    return mutateAsync().then(
      ({ data }) => {
        // An answer can still be a refusal: 'insufficient_points' becomes 'pointsShort', while
        // another status, or no data at all, becomes 'refused'.
        if (data?.status === 'success') setPhase('success');
        else fail(data?.status === 'insufficient_points' ? 'pointsShort' : 'refused');
      },
      (error) => {
        // The alert about the login tells why nothing has been redeemed.
        if (isLoginNeeded(error)) setPhase('ready');
        else fail(refusalOf(error) ? 'refused' : 'unanswered');
      },
    );
  }

  return { phase, confirm, failure, isFailureShown, hideFailure };
}
