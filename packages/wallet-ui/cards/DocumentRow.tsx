/*
 * Shows a stored document as a list row with its name and expiry date. Both follow the app's
 * language: the name comes from the document's display data, and the date is parsed from its MRZ
 * form and formatted for the locale.
 */
import type { TravelDocument } from '@tarvo/wallet-core';
import { Icons } from '../assets/Assets';
import { IconRow } from '../components/CustomList';
import { parseMrzDate } from '../texts/dates';
import { useLocale } from '../texts/locale';
import { useT } from '../texts/translate';
import { documentNameOf, useCredentialDisplay } from './credentialDisplay';

export function DocumentRow({ document, onPress }: { document: TravelDocument; onPress(): void }) {
  const t = useT();
  const { locale } = useLocale();
  const { displayData } = useCredentialDisplay({ credential: document });
  const expiry = `${t('dateOfExpiry')} ${parseMrzDate(document.expiryDate, locale)}`;
  return (
    <IconRow
      icon={Icons.Fill.Passport}
      primaryText={documentNameOf(displayData)}
      secondaryText={expiry}
      onPress={onPress}
    />
  );
}
