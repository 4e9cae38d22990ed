/*
 * Serves an airline's request to share travel documents. It loads the presentation request
 * together with the usable stored documents, then shows one of three pages: loading or failure
 * with a way back, adding if no document is usable, or sharing with a suggested document. An added
 * document triggers a reload, after which the same component arrives at sharing. Both exported
 * flows run this code and differ in the registry that supplies their callbacks.
 */
import { getPresentationRequest, isUsable, TravelDocumentManager } from '@tarvo/wallet-core';
import { AddDocument } from '../adding/AddDocument';
import { CustomButton } from '../components/CustomButton';
import { WalletPage } from '../components/WalletPage';
import { useLoaded } from '../hooks/useLoaded';
import { LoadingState } from '../notices/LoadingState';
import { NoticeHost } from '../notices/NoticeHost';
import { SharePage } from '../sharing/SharePage';
import { useT } from '../texts/translate';
import {
  type ShareCallbacks,
  walletWithoutTravelDocumentCallbackRegistry,
  walletWithTravelDocumentCallbackRegistry,
} from './callbackRegistries';

interface ImportParams {
  url: string;
  followRedirectUri: boolean | string | null;
  callbackId: string;
}

/**
 * `onContinueCheckIn` is optional because only the registry for users without a document asks for
 * it.
 */
type ImportProps = ImportParams & { callbacks: ShareCallbacks & { onContinueCheckIn?(): void } };

async function loadImport(url: string) {
  // If either call fails the whole load fails, so no page has to cope with just one of the two.
  const [request, stored] = await Promise.all([getPresentationRequest(url), TravelDocumentManager.list()]);
  return { request, documents: stored.filter(isUsable) };
}

/** The request is read first, so that nobody scans a passport for a link that leads nowhere. */
function Import({ url, followRedirectUri, callbacks }: ImportProps) {
  const t = useT();
  // `onError` hears of each failed attempt, so a retry that fails is reported again.
  const { value, error, reload } = useLoaded(() => loadImport(url), callbacks.onError);
  const exit = { onClose: callbacks.onCancel };

  if (!value) {
    const wayBack = (
      <CustomButton variant="secondary" onPressed={callbacks.onBackToAirline}>
        {t('cancelBackToAirline')}
      </CustomButton>
    );
    return (
      <WalletPage title={t('shareTravelDocuments')} exit={exit} footer={wayBack}>
        <LoadingState error={error} onRetry={reload} />
      </WalletPage>
    );
  }

  // Filtering keeps the order of the stored list, so the suggestion is the first document in it
  // that is still usable.
  const [suggested] = value.documents;
  // The old value stays during a reload, so the add page remains up until the new document has
  // been read.
  if (!suggested)
    return (
      <AddDocument
        exit={exit}
        onAdded={reload}
        onContinueCheckIn={callbacks.onContinueCheckIn}
        onError={callbacks.onError}
      />
    );
  return (
    <SharePage {...value} suggested={suggested} followRedirectUri={followRedirectUri} callbacks={callbacks} />
  );
}

/** Keyed, so that a second link starts afresh: consent never carries over to another request. */
const importFlow =
  (registry: { get(callbackId: string): ImportProps['callbacks'] }) =>
  ({ route: { params } }: { route: { params: ImportParams } }) => (
    <NoticeHost key={params.callbackId}>
      <Import {...params} callbacks={registry.get(params.callbackId)} />
    </NoticeHost>
  );

export const WalletWithTravelDocumentFlow = importFlow(walletWithTravelDocumentCallbackRegistry);

export const WalletWithoutTravelDocumentFlow = importFlow(walletWithoutTravelDocumentCallbackRegistry);
