/*
 * Fetches the membership pass for the platform's wallet, closes the card on screen and then opens
 * the wallet. Fetching and opening are separate steps: the first yields a function, which waits in
 * a ref until the wallet may open. Android runs it right after asking the card to close, iOS when
 * the caller reports through onCardGone that the card has gone.
 */
import { isIOS } from '@tarvo/core/device/platform';
import {
  useProfileGenerateGoogleMembershipCardQuery,
  useProfileUserGenerateMembershipCardQuery,
} from '@tarvo/core/domains/member/passQueries';
import { logUserAction } from '@tarvo/core/logging/crashLog';
import { debugLogger } from '@tarvo/core/logging/debugLogger';
import { useFrontCheck } from '@tarvo/core/navigation/front';
import { useLatest } from '@tarvo/core/storage/useLatest';
import { phoneWallet } from '@tarvo/platform/phoneWallet';
import { useGenericErrorAlert } from '@tarvo/ui/hooks/useGenericErrorAlert';
import { useRef, useState } from 'react';

const debug = debugLogger('tarvo:app:screens:MeScreenPostLogin');

async function addCardToGoogleWallet(token: string) {
  if (await phoneWallet.canAddPasses()) await phoneWallet.addPassToGoogleWallet(token);
}

export function useAddToWallet(isCardShown: boolean, closeCard: () => void) {
  const [, , waitForPassFile] = useProfileUserGenerateMembershipCardQuery();
  const [, , waitForGooglePass] = useProfileGenerateGoogleMembershipCardQuery();
  const [showFailure] = useGenericErrorAlert();
  const isInFront = useFrontCheck();
  const [isPreparingPass, setIsPreparingPass] = useState(false);
  // Who closes the card no longer waits for the pass.
  const isAwaited = useLatest(isCardShown);
  // A ref and not state, because storing the function needs no new render and onCardGone must see
  // the latest one.
  const addPass = useRef<() => Promise<void>>(undefined);

  async function preparePass() {
    if (isIOS()) {
      const passFile = await waitForPassFile();
      return () => phoneWallet.addToWallet(passFile);
    }
    const pass = await waitForGooglePass();
    return () => addCardToGoogleWallet(pass?.token ?? '');
  }

  async function addToWallet() {
    logUserAction('Pressed add to wallet button', 'MeScreenPostLogin');
    setIsPreparingPass(true);
    // A failure is announced just to someone who still has the card open. It leaves no function to
    // run, so the card closes and the wallet stays shut.
    const add = await preparePass().catch(() => isAwaited.current && showFailure());
    setIsPreparingPass(false);
    // Read through the ref because isCardShown in this closure still has its value from the time
    // of the tap.
    if (!isAwaited.current) return;
    addPass.current = add || undefined;
    closeCard();
    // iOS shows its wallet over the window in front, and so never if that one is still on its way out.
    if (!isIOS()) openWallet();
  }

  function openWallet() {
    // Only the name of the failure: its message may quote the pass.
    if (isInFront()) addPass.current?.().catch((error: Error) => debug('error', error.name));
    // Cleared even when the screen is no longer in front. Otherwise onCardGone, coming after the
    // direct call on Android, would add the pass a second time.
    addPass.current = undefined;
  }

  return { isPreparingPass, addToWallet, onCardGone: openWallet };
}
