/*
 * Keeps the email address and asks the service to mail a code to it, then turns the answer into
 * form state. An answer and a refusal are reduced to one number in send, whose outcome decides
 * whether requestCode starts the countdown and marks the code as sent. The service may also switch
 * the form to transfer mode for one address, and the next request for that address then carries
 * the transfer flag.
 */
import { useAuth } from '@tarvo/core/auth/authContext';
import { useLuggoRequestEmailVerificationMutation } from '@tarvo/core/domains/tags/emailMutations';
import { useLuggoGetTagsQuery } from '@tarvo/core/domains/tags/useLuggoGetTagsQuery';
import { refusalOf } from '@tarvo/core/http/failure';
import { useSprintfTranslation } from '@tarvo/core/language/useSprintfTranslation';
import { readCode } from '@tarvo/core/text/codes';
import { keyboard } from '@tarvo/platform/keyboard';
import { useSnackbar } from '@tarvo/ui/providers/snackbar/snackbarContext';
import { useState } from 'react';
import { useSheets } from '../../hooks/useSheets';
import { useCountdown } from './useCountdown';

export enum LuggoRegisterMode {
  Normal,
  AccountTransfer,
}

const COOLDOWN_SECONDS = 60;
const ADDRESS_IN_USE = 4091;
const USED_ON_ANOTHER_DEVICE = 4092;
const FIRST_ERROR_CODE = 400;

/** The address, and the mailing of a code to it. */
export function useCodeRequest(isAccountReconnect: boolean) {
  const { t } = useSprintfTranslation();
  const { showSnackbar } = useSnackbar();
  const { isLoggedIn } = useAuth();
  const [tagList] = useLuggoGetTagsQuery();
  const [, request] = useLuggoRequestEmailVerificationMutation();
  // It waits for the first mailed code, since a cooldown before that would block nothing.
  const countdown = useCountdown(COOLDOWN_SECONDS, 0, { autoStart: false });
  const sheets = useSheets<'newAccount' | 'requestLogin'>();
  const [email, setEmail] = useState('');
  const [mode, setMode] = useState(LuggoRegisterMode.Normal);
  const [isCodeSent, setIsCodeSent] = useState(false);
  // What the service said holds only for the address that it was asked about.
  const [addressInUse, setAddressInUse] = useState<string>();
  const [addressToTransfer, setAddressToTransfer] = useState<string>();
  // Derived rather than stored, so it holds only while the field shows the very address that the
  // service named.
  const transfer = email === addressToTransfer;

  /** A service that stays silent has neither sent a code nor refused the address. */
  async function send(address: string): Promise<'sent' | 'inUse' | 'refused' | 'unanswered'> {
    const code = await request.mutateAsync({ email: address, transfer }).then(
      ({ status }) => status.code,
      (error) => {
        const refusal = refusalOf(error);
        // The service's own code is preferred to the HTTP status. Without a refusal the result is
        // undefined, which is how send tells silence from a refusal.
        return refusal && (refusal.code ?? refusal.httpStatus);
      },
    );

    // This code and the next one must be tested before the general check, because 4091 and 4092
    // are also above 400 and would end up as plain refusals.
    if (code === ADDRESS_IN_USE) {
      setAddressInUse(address);
      if (!isLoggedIn) sheets.open('requestLogin');
      return 'inUse';
    }
    if (code === USED_ON_ANOTHER_DEVICE) {
      // The field must hold the same address as the transfer, or transfer would stay false and the
      // next request would go out without the flag.
      setEmail(address);
      setAddressToTransfer(address);
      setMode(LuggoRegisterMode.AccountTransfer);
      return 'sent';
    }
    if (code === undefined || code >= FIRST_ERROR_CODE) {
      showSnackbar({ type: 'error', message: t('luggo_otp_resend_code_resend_error_message') });
      return code === undefined ? 'unanswered' : 'refused';
    }
    // A tag list that has not been loaded counts as empty here, just like one without tags.
    if (!transfer && isAccountReconnect && !tagList?.tags?.length) sheets.open('newAccount');
    return 'sent';
  }

  async function requestCode(address: string) {
    keyboard.dismiss();
    const outcome = await send(address);
    if (outcome === 'sent') {
      // The countdown starts anew with each sent code, also when an earlier one is still running.
      countdown.start();
      setIsCodeSent(true);
    }
    return outcome;
  }

  return {
    email,
    mode,
    transfer,
    isCodeSent,
    countdown,
    sheets,
    // Just a refusal gives false. An address in use gives true, and so does silence.
    requestCode: async (address: string) => (await requestCode(address)) !== 'refused',
    emailError: email === addressInUse ? t('luggo_register_email_already_in_use_error') : '',
    isSending: request.isPending,
    changeEmail(text: string) {
      const address = readCode(text);
      // Without this, typing another address and then the old one again would bring the transfer
      // back.
      if (address !== email) setAddressToTransfer(undefined);
      setEmail(address);
    },
    /** The form comes back for the code, or to tell what is wrong with the address. */
    async requestTransfer() {
      const outcome = await requestCode(email);
      // After a refusal or silence the mode stays as it is, so the transfer can be tried again.
      if (outcome === 'sent' || outcome === 'inUse') setMode(LuggoRegisterMode.Normal);
    },
    acceptNewAccount: () => setIsCodeSent(true),
  };
}
