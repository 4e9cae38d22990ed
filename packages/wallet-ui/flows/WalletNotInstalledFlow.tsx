/*
 * Takes an airline's offer from the face page to a stored document. Continuing passes `claim` to
 * `attempt`, and the claim finds the offer's holder, waits for the page to be in front, prepares
 * the offer and stores the result if `mayReplace` agrees. Once `stored` is set, the face page
 * gives way to a result page with the ways back to the airline or on into the app.
 */
import { getOfferHolder, prepareOffer } from '@tarvo/wallet-core';
import { FacePage } from '../adding/FacePage';
import { useIssuing } from '../adding/useIssuing';
import { getCredentialDisplay } from '../cards/credentialDisplay';
import { CustomButton } from '../components/CustomButton';
import { WalletPage } from '../components/WalletPage';
import { useMove } from '../hooks/useMove';
import { useFailureNotice } from '../notices/failures';
import { NoticeHost } from '../notices/NoticeHost';
import { StoreTravelDocumentsAirline } from '../stored/StoreTravelDocumentsAirline';
import { useLocale } from '../texts/locale';
import { useT } from '../texts/translate';
import { walletNotInstalledCallbackRegistry } from './callbackRegistries';

interface SaveParams {
  idvOffer: string;
  callbackId: string;
}

function SaveOffer({ idvOffer, callbackId }: SaveParams) {
  const t = useT();
  const { locale } = useLocale();
  // The registry throws for an unknown id, so whoever opens this flow must first register its
  // callbacks.
  const { onBackToAirline, onStayExplore, onCancel, onError } =
    walletNotInstalledCallbackRegistry.get(callbackId);
  const showFailure = useFailureNotice(onError);
  const move = useMove();
  const { isBusy, step, stored, attempt, mayReplace, store } = useIssuing((error) => void showFailure(error));

  async function claim(signal: AbortSignal) {
    const holder = await getOfferHolder(idvOffer);
    // The promise's resolver is handed to `move` as the next step, so the claim goes on only while
    // this page is focused. If the user has left for good it never resolves, and nothing below it
    // runs.
    await new Promise<void>(move);
    const pending = await prepareOffer(idvOffer, holder, locale);
    if (await mayReplace(pending)) await store(pending, signal);
  }

  if (stored) {
    return (
      <WalletPage title={t('storeTravelDocuments')} exit={{ onClose: onStayExplore }}>
        <StoreTravelDocumentsAirline
          displayData={getCredentialDisplay(stored, locale)}
          onBackToAirline={onBackToAirline}
          onStayExplore={onStayExplore}
        />
      </WalletPage>
    );
  }

  return (
    <FacePage
      title={t('storeTravelDocuments')}
      exit={{ onClose: onCancel }}
      isBusy={isBusy}
      step={step}
      onContinue={() => attempt(claim)}
    >
      <CustomButton variant="secondary" isDisabled={isBusy} onPressed={onBackToAirline}>
        {t('cancelBackToAirline')}
      </CustomButton>
    </FacePage>
  );
}

/** Stores a document that an airline offers. A link alone stores nothing: its holder must take a live photo. */
export function WalletNotInstalledFlow({ route: { params } }: { route: { params: SaveParams } }) {
  // Another callback id remounts the flow, so that no state of an earlier offer carries over.
  return (
    <NoticeHost key={params.callbackId}>
      <SaveOffer {...params} />
    </NoticeHost>
  );
}
