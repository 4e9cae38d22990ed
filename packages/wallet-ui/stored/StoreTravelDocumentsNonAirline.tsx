/*
 * Confirms a stored travel document with the card and one line of text; it passes no footer, so
 * leaving the view is up to whatever renders it.
 */
import { memo } from 'react';
import type { CredentialDisplay } from '../cards/credentialDisplay';
import { Description } from '../components/WalletText';
import { useT } from '../texts/translate';
import { StoredView } from './StoredView';

export const StoreTravelDocumentsNonAirline = memo(function StoreTravelDocumentsNonAirline({
  displayData,
}: {
  displayData: CredentialDisplay;
}) {
  const t = useT();
  return (
    <StoredView displayData={displayData} extraTopPadding={100}>
      <Description>{t('travelDocumentAddedInTarvo')}</Description>
    </StoredView>
  );
});
