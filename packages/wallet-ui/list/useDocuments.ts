/*
 * Keeps the list of stored documents current and offers deleting and reordering. Storage leads: a
 * change goes to `TravelDocumentManager` first, and a reload then brings the list in line with it.
 * The list is also read again whenever the page gains focus, and at mount revoked documents are
 * looked up and removed once the user has been told.
 */
import { useIsFocused } from '@react-navigation/native';
import { AppLogger, isUsable, type TravelDocument, TravelDocumentManager } from '@tarvo/wallet-core';
import { useEffect, useEffectEvent } from 'react';
import { Images } from '../assets/Images';
import { documentNameOf, getCredentialDisplay } from '../cards/credentialDisplay';
import { useLoaded } from '../hooks/useLoaded';
import { useFailureNotice } from '../notices/failures';
import { useNotice } from '../notices/NoticeHost';
import { useT } from '../texts/translate';

/** The stored documents, and what can be done with them. */
export function useDocuments() {
  const t = useT();
  const showNotice = useNotice();
  const showFailure = useFailureNotice();
  const { value: documents, error, reload } = useLoaded(() => TravelDocumentManager.list());

  // A flow that a link opens over this page may store a document.
  const isFocused = useIsFocused();
  const renew = useEffectEvent(reload);
  useEffect(() => {
    // If the page is focused at mount, this replaces the load that `useLoaded` has just begun,
    // whose answer is then dropped.
    if (isFocused) renew();
  }, [isFocused]);

  const removeRevoked = useEffectEvent(async () => {
    const revoked = await TravelDocumentManager.findRevoked();
    if (revoked.length === 0) return;
    // Awaited so that nothing disappears before the user has seen why. The answer isn't used:
    // closing the notice either way leads to the removal.
    await showNotice({
      picture: Images.PassportExclamation,
      title: t('revokedCredentials'),
      message: t('revokedDocumentsWillBeRemoved'),
    });
    await TravelDocumentManager.remove(revoked);
    reload();
  });

  // The list works without a connection, so the check is simply made again next time.
  useEffect(() => {
    removeRevoked().catch((failure) => AppLogger.warn('revocation:not-checked', failure));
  }, []);

  /** Asks first, and answers whether the document is gone. */
  async function remove(document: TravelDocument) {
    const message = t(
      isUsable(document) ? 'travelDocumentWillBePermanentlyDeleted' : 'confirmDeleteExpiredTravelDocument',
    );
    // The back key counts as a no, as the notice answers false to it.
    if (
      !(await showNotice({
        title: t('deleteTravelDocument'),
        message,
        confirm: 'yesDeleteIt',
        dismiss: 'noKeepIt',
      }))
    )
      return false;

    // A failed deletion becomes false instead of a rejection, so that it can be told to the user
    // and the caller keeps its page open.
    const isRemoved = await TravelDocumentManager.remove([document]).then(
      () => true,
      () => false,
    );
    const documentName = documentNameOf(getCredentialDisplay(document));
    // Not awaited, so the caller can close the document's page while this notice is still up.
    void showNotice(
      isRemoved
        ? { title: t('travelDocumentDeleted', { documentName }) }
        : { title: t('failedToDeleteTravelDocument'), message: t('pleaseTryAgain') },
    );
    reload();
    return isRemoved;
  }

  // The list is read again only after the order was saved; a failure is shown instead.
  const saveOrder = (ordered: TravelDocument[]) =>
    void TravelDocumentManager.saveOrder(ordered).then(reload, showFailure);

  return { documents, error, reload, remove, saveOrder };
}
