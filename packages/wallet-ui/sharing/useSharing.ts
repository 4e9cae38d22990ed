/*
 * Carries out the two answers to a request, sharing a document or refusing. Sharing calls present
 * with an authentication prompt; success reports the shared claims and may open an address,
 * failure unlocks the page and explains the error. Refusing asks for confirmation first, then
 * sends the refusal and goes back to the airline. Both answers leave the page through move.
 */
import {
  declineRequest,
  errorCodeOf,
  type PresentationRequestInfo,
  present,
  type TravelDocument,
} from '@tarvo/wallet-core';
import { useState } from 'react';
import { Images } from '../assets/Images';
import { openPage } from '../components/InlineLink';
import type { ShareCallbacks } from '../flows/callbackRegistries';
import { authenticationPrompt } from '../hooks/authenticationPrompt';
import { useMove } from '../hooks/useMove';
import { useFailureNotice } from '../notices/failures';
import { useNotice } from '../notices/NoticeHost';
import { useLocale } from '../texts/locale';
import { inLocale, useT } from '../texts/translate';

export interface SharingOptions {
  request: PresentationRequestInfo;
  /** True opens the address that the airline answers with; a text is opened in its place. */
  followRedirectUri: boolean | string | null;
  callbacks: ShareCallbacks;
}

export function useSharing({ request, followRedirectUri, callbacks }: SharingOptions) {
  const t = useT();
  const { locale } = useLocale();
  const showNotice = useNotice();
  const move = useMove();
  const showFailure = useFailureNotice(callbacks.onError);
  const [isSharing, setIsSharing] = useState(false);

  // showFailure calls onError itself, so the direct call below serves just the two codes handled
  // here. For 'invalidData' the text about failed sharing takes the place of the one in the
  // failure table.
  async function explain(error: unknown) {
    if (!['failed', 'invalidData'].includes(errorCodeOf(error))) return showFailure(error);
    callbacks.onError(error);
    const texts = { title: t('sharingFailed'), message: t('problemSharingDocument') };
    if (
      await showNotice({
        picture: Images.HyperlinkExclamation,
        ...texts,
        confirm: 'backToAirlineApp',
        dismiss: 'close',
      })
    )
      callbacks.onBackToAirline();
  }

  function share(document: TravelDocument) {
    // Stays true after a success, so the page remains locked while it is being left; a failure
    // sets it back.
    setIsSharing(true);
    present(request, document, authenticationPrompt('authenticateToShareDocuments')).then(
      ({ redirectUri }) =>
        move(() => {
          callbacks.onSuccess([
            { credentialId: document.credentialInfo.credentialId, claims: request.claims },
          ]);
          // True takes the airline's redirectUri and a text is used as it is. With false or null
          // nothing is opened.
          const destination = followRedirectUri === true ? redirectUri : followRedirectUri;
          if (destination) openPage(destination);
        }),
      (error: unknown) => {
        setIsSharing(false);
        void explain(error);
      },
    );
  }

  async function decline(document: TravelDocument) {
    const verifierName = inLocale(request.airlineName, locale);
    const message = verifierName
      ? t('fasterContactlessExperience', { verifierName })
      : t('fasterContactlessExperienceNoAirline');
    if (
      !(await showNotice({
        title: t('areYouSureNoShare'),
        message,
        confirm: 'yesDontShare',
        dismiss: 'cancel',
      }))
    )
      return;
    // Awaited, so the move does not start before the refusal has gone through.
    await declineRequest(request, document);
    move(callbacks.onBackToAirline);
  }

  return { isSharing, share, decline };
}
