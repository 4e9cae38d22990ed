import { isAndroid, isIOS } from '@tarvo/core/device/platform';
import {
  useProfileGenerateGoogleMembershipCardQuery,
  useProfileUserGenerateMembershipCardQuery,
} from '@tarvo/core/domains/member/passQueries';
import { logUserAction } from '@tarvo/core/logging/crashLog';
import { debugLogger } from '@tarvo/core/logging/debugLogger';
import { phoneWallet } from '@tarvo/platform/phoneWallet';

const debug = debugLogger('tarvo:app:screens:MeScreenPostLogin');

/** The wallet cannot present its own sheet while the card's dialog is still fading out. */
const DIALOG_FADE_MS = 300;

async function addCardToGoogleWallet(token: string) {
  if (await phoneWallet.canAddPasses()) await phoneWallet.addPassToGoogleWallet(token);
}

export function useAddToWallet(closeCard: () => void) {
  const [passFile] = useProfileUserGenerateMembershipCardQuery();
  const [googlePass] = useProfileGenerateGoogleMembershipCardQuery();

  async function addToWalletButtonClick() {
    if (isIOS() && passFile) await phoneWallet.addToWallet(passFile);
    else if (isAndroid() && googlePass) await addCardToGoogleWallet(googlePass.token ?? '');
  }

  return () => {
    logUserAction('Pressed add to wallet button', 'MeScreenPostLogin');
    closeCard();
    // Only the name of the failure: its message may quote the pass.
    setTimeout(
      () => addToWalletButtonClick().catch((error: Error) => debug('error', error.name)),
      DIALOG_FADE_MS,
    );
  };
}
