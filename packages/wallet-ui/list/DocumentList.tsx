/*
 * Shows the given documents as a stack, or an invitation if there are none. With the stack come a
 * row for each document that expires soon, which leads to renewal, and a row that opens the page
 * of participating airlines. Opening and reordering are passed straight on to `DocumentStack`.
 */
import { getLifecycleStatus, type TravelDocument } from '@tarvo/wallet-core';
import { View } from 'react-native';
import { Icons } from '../assets/Assets';
import { documentNameOf, getCredentialDisplay } from '../cards/credentialDisplay';
import { IconRow } from '../components/CustomList';
import { getParticipatingAirlinesUrl, openPage } from '../components/InlineLink';
import { PageBody } from '../components/WalletPage';
import { DocumentStack } from '../stack/DocumentStack';
import { useLocale } from '../texts/locale';
import { useT } from '../texts/translate';
import { Invitation, WalletUses } from './WalletUses';

interface DocumentListProps {
  documents: TravelDocument[];
  onOpen(document: TravelDocument): void;
  onOrderChange(documents: TravelDocument[]): void;
  /**
   * Carries no document: `TravelDocumentsFlow` answers it by opening the page for adding one.
   */
  onRenew(): void;
}

export function DocumentList({ onRenew, ...stack }: DocumentListProps) {
  const t = useT();
  const { locale } = useLocale();

  // Returning here means that the stack below has at least one document.
  if (stack.documents.length === 0) {
    return (
      <PageBody>
        <Invitation />
        <WalletUses />
      </PageBody>
    );
  }

  // These documents stay in the stack as well. The filter only picks those that also get a warning
  // row.
  const expiring = stack.documents.filter((document) => getLifecycleStatus(document) === 'expiringSoon');
  return (
    <DocumentStack {...stack}>
      <View>
        {expiring.map((document) => (
          <IconRow
            key={document.credentialInfo.credentialId}
            icon={Icons.Fill.Clock}
            iconColor="iconNegativeDefault"
            primaryText={`${t('credentialExpiringSoon')} · ${documentNameOf(getCredentialDisplay(document, locale))}`}
            secondaryText={t('reVerifyWithValidTravelDocument')}
            onPress={onRenew}
          />
        ))}
        <IconRow
          icon={Icons.Fill.AirplaneTakeoff}
          primaryText={t('readyToUse')}
          secondaryText={t('importTravelDocumentForQuickCheckIn')}
          onPress={() => openPage(getParticipatingAirlinesUrl(locale))}
        />
      </View>
      <WalletUses />
    </DocumentStack>
  );
}
