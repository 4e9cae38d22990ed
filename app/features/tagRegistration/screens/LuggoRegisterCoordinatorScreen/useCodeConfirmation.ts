/*
 * Holds the typed code and its validity, sends the code off and, once it is accepted, rebuilds the
 * navigation. A transfer stamps its time and restarts at the tag centre; otherwise the pro flag
 * picks the next screen. A refused code stays in the field marked invalid, while a failure without
 * a refusal leaves that mark alone and shows a snackbar.
 */
import { useLogTap } from '@tarvo/core/analytics/useLogTap';
import { luggoAccountTransferTimestampAtom } from '@tarvo/core/domains/tags/accountTransfer';
import { useLuggoConfirmEmailVerificationMutation } from '@tarvo/core/domains/tags/emailMutations';
import { restartAtTagCentre } from '@tarvo/core/domains/tags/restartAtTagCentre';
import {
  useLuggoTncVersions,
  useSaveAcceptedLuggoTncDates,
} from '@tarvo/core/domains/tags/useSaveAcceptedLuggoTncDates';
import { refusalOf } from '@tarvo/core/http/failure';
import { useSprintfTranslation } from '@tarvo/core/language/useSprintfTranslation';
import { useTypedNavigation } from '@tarvo/core/navigation/useTypedNavigation';
import { keyboard } from '@tarvo/platform/keyboard';
import { useSnackbar } from '@tarvo/ui/providers/snackbar/snackbarContext';
import { useSetAtom } from 'jotai';
import { useState } from 'react';

/** The typed code, and where its confirmation leads. */
export function useCodeConfirmation({ isLuggoPro, transfer }: { isLuggoPro: boolean; transfer: boolean }) {
  const navigation = useTypedNavigation();
  const { t } = useSprintfTranslation();
  const { showSnackbar } = useSnackbar();
  const logTap = useLogTap();
  const versions = useLuggoTncVersions();
  const [saveAcceptedDates] = useSaveAcceptedLuggoTncDates();
  const [, confirmation] = useLuggoConfirmEmailVerificationMutation();
  const setTransferredAt = useSetAtom(luggoAccountTransferTimestampAtom);
  // The caller judges the form of the text and hands its verdict to changeCode. A refusal
  // overrides that verdict until the next change.
  const [{ code, isValid }, setCode] = useState({ code: '', isValid: false });

  function moveOn() {
    if (transfer) setTransferredAt(Date.now());
    // A transfer wins over the pro flag, so a pro tag that is being transferred goes to the tag
    // centre too.
    if (transfer) restartAtTagCentre(navigation);
    else if (isLuggoPro) {
      // Index 1 shows the pro registration, with the coordinator beneath it to go back to.
      navigation.reset({
        index: 1,
        routes: [{ name: 'LuggoCoordinatorScreen' }, { name: 'LuggoProRegistrationScreen', params: {} }],
      });
    } else navigation.reset({ index: 0, routes: [{ name: 'LuggoRegisterScanIntroductionScreen' }] });
  }

  function confirm() {
    // The form points out a refused code only once the field has been left.
    keyboard.dismiss();
    logTap('termsAndConditionsLuggoAcceptTap', {
      versionLuggo: versions.tc_luggo ?? '',
      versionPics: versions.tc_pics ?? '',
      versionUseOf: versions.tc_luggo_useof ?? '',
    });
    saveAcceptedDates();
    confirmation.mutateAsync({ code }).then(moveOn, (error) => {
      // The updater keeps whatever text is in the field when the refusal arrives and changes only
      // the mark.
      if (refusalOf(error)) setCode((typed) => ({ ...typed, isValid: false }));
      else showSnackbar({ type: 'error', message: t('generic_error_occurred_try_again') });
    });
  }

  return {
    code,
    isValid,
    confirm,
    isConfirming: confirmation.isPending,
    changeCode: (text: string, isWellFormed: boolean) => setCode({ code: text, isValid: isWellFormed }),
  };
}
