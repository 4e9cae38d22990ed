/*
 * Runs the stored-documents screens without a navigator of its own: local state picks the page,
 * and an opened document takes precedence over it. The list and the history draw on one
 * `useDocuments` result, which `isUsable` splits into current and expired documents. A
 * `NoticeHost` surrounds the pages, so that a notice can lie over them, such as the one for a
 * lapsed offer.
 */
import { isUsable, type TravelDocument, WalletError } from '@tarvo/wallet-core';
import { useEffect, useEffectEvent, useState } from 'react';
import { AddDocument } from '../adding/AddDocument';
import { Icons } from '../assets/Assets';
import { CustomButton } from '../components/CustomButton';
import { WalletPage } from '../components/WalletPage';
import { DocumentPage } from '../details/DocumentPage';
import { DocumentList } from '../list/DocumentList';
import { HistoryPage } from '../list/HistoryPage';
import { useDocuments } from '../list/useDocuments';
import { useFailureNotice } from '../notices/failures';
import { LoadingState } from '../notices/LoadingState';
import { NoticeHost } from '../notices/NoticeHost';
import { useT } from '../texts/translate';

function Pages({ onClose }: { onClose(): void }) {
  const t = useT();
  const { documents, error, reload, remove, saveOrder } = useDocuments();
  const [page, setPage] = useState<'list' | 'add' | 'history'>('list');
  // Kept apart from `page`, so that closing a document returns to where it was opened, the list or
  // the history.
  const [opened, setOpened] = useState<TravelDocument>();
  // Undefined while there is no loaded value, at first or after a failed load. The history action
  // and the footer are then left out, and the loading state takes the list's place.
  const usable = documents?.filter(isUsable);

  const add = () => setPage('add');
  const closeDocument = () => setOpened(undefined);

  function showList() {
    // A document may have been added meanwhile, so the list is read again on the way back.
    reload();
    setPage('list');
  }

  if (opened) {
    // The page closes only after a successful removal: if the user keeps the document or the
    // deletion fails, the answer is false and it stays open.
    const onDelete = () => void remove(opened).then((isRemoved) => isRemoved && closeDocument());
    return <DocumentPage document={opened} onDelete={onDelete} onBack={closeDocument} />;
  }
  if (page === 'add') return <AddDocument exit={{ onBack: showList }} onAdded={showList} />;
  if (page === 'history')
    return (
      <HistoryPage
        expired={documents?.filter((document) => !isUsable(document)) ?? []}
        onOpen={setOpened}
        onBack={showList}
      />
    );

  return (
    <WalletPage
      title={t('myTravelDocuments')}
      exit={{ onClose }}
      action={
        usable && {
          icon: Icons.Regular.ClockClockwise,
          label: t('history'),
          onPress: () => setPage('history'),
        }
      }
      footer={
        usable && <CustomButton onPressed={add}>{t(usable.length > 0 ? 'addNew' : 'addNow')}</CustomButton>
      }
    >
      {usable ? (
        <DocumentList documents={usable} onOpen={setOpened} onOrderChange={saveOrder} onRenew={add} />
      ) : (
        <LoadingState error={error} onRetry={reload} />
      )}
    </WalletPage>
  );
}

function LapsedOfferNotice() {
  const showFailure = useFailureNotice();
  // `void` drops the promise, because React takes what an effect returns for its cleanup function.
  const show = useEffectEvent(() => void showFailure(new WalletError('sessionExpired')));
  useEffect(() => show(), []);
  return null;
}

interface TravelDocumentsFlowProps {
  navigation: { goBack(): void };
  /** Only an airline's offer that has lapsed leads here with `exitWithConfirmation`. */
  route: { params?: { exitWithConfirmation?: boolean } };
}

/** The stored documents: list, details, adding and deleting. */
export function TravelDocumentsFlow({ navigation, route }: TravelDocumentsFlowProps) {
  return (
    <NoticeHost>
      {route.params?.exitWithConfirmation && <LapsedOfferNotice />}
      <Pages onClose={() => navigation.goBack()} />
    </NoticeHost>
  );
}
