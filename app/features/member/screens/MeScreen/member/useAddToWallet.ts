import { isIOS } from '@tarvo/core/device/platform';
import {
  useProfileGenerateGoogleMembershipCardQuery,
  useProfileUserGenerateMembershipCardQuery,
} from '@tarvo/core/domains/member/passQueries';
import { logUserAction } from '@tarvo/core/logging/crashLog';
import { debugLogger } from '@tarvo/core/logging/debugLogger';
import { useFrontCheck } from '@tarvo/core/navigation/front';
import { phoneWallet } from '@tarvo/platform/phoneWallet';
import { useGenericErrorAlert } from '@tarvo/ui/hooks/useGenericErrorAlert';
import { delay } from 'es-toolkit';
import { useEffect, useRef, useState } from 'react';

const debug = debugLogger('tarvo:app:screens:MeScreenPostLogin');

/** The wallet cannot present its own sheet while the card's dialog is still fading out. */
const DIALOG_FADE_MS = 300;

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
  const isAwaited = useRef(false);
  useEffect(() => {
    isAwaited.current = isCardShown;
  }, [isCardShown]);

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
    const add = await preparePass().catch(() => isAwaited.current && showFailure());
    setIsPreparingPass(false);
    if (!isAwaited.current) return;
    closeCard();
    await delay(DIALOG_FADE_MS);
    // Only the name of the failure: its message may quote the pass.
    if (add && isInFront()) await add().catch((error: Error) => debug('error', error.name));
  }

  return { isPreparingPass, addToWallet };
}
