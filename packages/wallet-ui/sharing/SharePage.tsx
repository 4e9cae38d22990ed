/*
 * Lets the user choose a travel document and agree to share it or refuse. The suggested document
 * is chosen at first; a tap on another row puts that one into the large card, and both buttons act
 * on the document chosen at that moment. useSharing does the sending and the refusing, and its
 * isSharing flag blocks a new choice and the refusal while a document is being shared.
 */
import type { TravelDocument } from '@tarvo/wallet-core';
import { useState } from 'react';
import { View } from 'react-native';
import { CredentialCard, useCardSize } from '../cards/CredentialCard';
import { useCredentialDisplay } from '../cards/credentialDisplay';
import { DocumentRow } from '../cards/DocumentRow';
import { CustomButton } from '../components/CustomButton';
import { CustomListTitle } from '../components/CustomList';
import { PageBody, WalletPage } from '../components/WalletPage';
import { WalletText } from '../components/WalletText';
import { useT } from '../texts/translate';
import { RequestSummary } from './RequestSummary';
import { type SharingOptions, useSharing } from './useSharing';

interface SharePageProps extends SharingOptions {
  suggested: TravelDocument;
  documents: TravelDocument[];
}

export function SharePage({ suggested, documents, ...options }: SharePageProps) {
  const t = useT();
  const cardSize = useCardSize();
  // The suggestion counts for the first drawing alone; a later value does not replace the user's
  // choice.
  const [chosen, setChosen] = useState(suggested);
  const { displayData } = useCredentialDisplay({ credential: chosen });
  const { isSharing, share, decline } = useSharing(options);
  // Compared by identity, so the suggestion must be one of the objects in documents. An equal copy
  // would leave the same document among the others too.
  const others = documents.filter((document) => document !== chosen);

  const footer = (
    <>
      <WalletText variant="caption" color="textNeutralSecondary" isCentred>
        {t('consentToShare')}
      </WalletText>
      <CustomButton isBusy={isSharing} onPressed={() => share(chosen)}>
        {t('shareDocument')}
      </CustomButton>
      <CustomButton variant="secondary" isDisabled={isSharing} onPressed={() => void decline(chosen)}>
        {t('dontShare')}
      </CustomButton>
    </>
  );

  // Closing the page calls onCancel directly and does not go through decline and its question.
  return (
    <WalletPage
      title={t('shareTravelDocuments')}
      exit={{ onClose: options.callbacks.onCancel }}
      footer={footer}
    >
      <PageBody>
        <RequestSummary request={options.request} />
        <WalletText role="heading" variant="heading">
          {t(others.length > 0 ? 'chooseYourDocumentToShare' : 'yourTravelDocuments')}
        </WalletText>
        <CredentialCard displayData={displayData} {...cardSize} />
        {others.length > 0 && (
          <View>
            <CustomListTitle title={t('otherTravelDocuments')} />
            {others.map((document) => (
              <DocumentRow
                key={document.credentialInfo.credentialId}
                document={document}
                onPress={() => !isSharing && setChosen(document)}
              />
            ))}
          </View>
        )}
      </PageBody>
    </WalletPage>
  );
}
