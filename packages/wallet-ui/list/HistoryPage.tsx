/*
 * Lists the expired documents it is given, with rows that open them, or shows a centred message if
 * there are none. It neither loads nor filters: `TravelDocumentsFlow` passes in what `isUsable`
 * rejects.
 */
import type { TravelDocument } from '@tarvo/wallet-core';
import { View } from 'react-native';
import { Images } from '../assets/Images';
import { DocumentRow } from '../cards/DocumentRow';
import { CustomListTitle } from '../components/CustomList';
import { Message } from '../components/Message';
import { PageBody, WalletPage } from '../components/WalletPage';
import { useT } from '../texts/translate';

interface HistoryPageProps {
  /**
   * Also empty while the documents have no loaded value, since the flow then passes `[]`.
   */
  expired: TravelDocument[];
  onOpen(document: TravelDocument): void;
  /**
   * Besides returning to the list, the flow starts a reload of the documents here.
   */
  onBack(): void;
}

export function HistoryPage({ expired, onOpen, onBack }: HistoryPageProps) {
  const t = useT();
  return (
    <WalletPage title={t('history')} exit={{ onBack }}>
      <PageBody isCentred={expired.length === 0}>
        {expired.length === 0 ? (
          <Message picture={Images.Calendar} title={t('youHaveNoExpiredTravelDocuments')} />
        ) : (
          <View>
            <CustomListTitle title={t('expiredTravelDocuments')} />
            {expired.map((document) => (
              <DocumentRow
                key={document.credentialInfo.credentialId}
                document={document}
                onPress={() => onOpen(document)}
              />
            ))}
          </View>
        )}
      </PageBody>
    </WalletPage>
  );
}
