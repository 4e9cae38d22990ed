/*
 * Turns a travel document into labelled rows, followed by the photo section. One flag, `isHidden`,
 * governs both: it hides or masks the personal rows and blurs the portrait, while the expiry date
 * stays readable.
 */
import type { TravelDocument } from '@tarvo/wallet-core';
import { memo } from 'react';
import { View } from 'react-native';
import { CustomListItem, CustomListTitle } from '../components/CustomList';
import { parseMrzDate } from '../texts/dates';
import { useLocale } from '../texts/locale';
import { type TextKey, useT } from '../texts/translate';
import { getFullName, getMaskedName, MISSING } from './names';
import { PhotoSection, type PhotoSectionProps } from './PhotoSection';

interface ItemsProps extends PhotoSectionProps {
  /**
   * Fields may be absent, and so may the whole document; the rows are drawn all the same, with
   * MISSING as their value.
   */
  travelDocument?: Partial<TravelDocument>;
}

export const TravelDocumentDetailsItems = memo(function TravelDocumentDetailsItems({
  travelDocument = {},
  ...photo
}: ItemsProps) {
  const t = useT();
  const { locale } = useLocale();
  const { isHidden } = photo;
  const fullName = getFullName(travelDocument.familyName, travelDocument.givenName);

  // A row without the third entry is drawn as it is. The name does its own masking, so 'PQRS'
  // reads 'P•••' and not the fixed dots. A hidden row shows the dots even when its value is
  // missing, so they do not tell whether there is one.
  const rows: [label: TextKey, value: string | undefined, isHidden?: boolean][] = [
    ['name', isHidden ? getMaskedName(fullName) : fullName],
    ['travelDocumentNumber', travelDocument.passportNumberIdentifier, isHidden],
    ['nationality', travelDocument.natlCode, isHidden],
    ['dateOfBirth', parseMrzDate(travelDocument.birthDate || MISSING, locale), isHidden],
    ['dateOfExpiry', parseMrzDate(travelDocument.expiryDate || MISSING, locale)],
    ['sex', travelDocument.sexCode, isHidden],
  ];

  return (
    <View>
      <CustomListTitle title={t('basicInformation')} />
      {rows.map(([label, value, isRowHidden]) => (
        <CustomListItem
          key={label}
          secondaryText={t(label)}
          primaryText={value || MISSING}
          isHidden={isRowHidden}
        />
      ))}
      <PhotoSection {...photo} />
    </View>
  );
});
