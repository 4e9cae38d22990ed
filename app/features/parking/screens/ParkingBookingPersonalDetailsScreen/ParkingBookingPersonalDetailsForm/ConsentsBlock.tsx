import { TNC_IDS } from '@tarvo/core/content/ids/terms';
import { useSprintfTranslation } from '@tarvo/core/language/useSprintfTranslation';
import { openExternalBrowser } from '@tarvo/core/links/openLinks';
import { useTypedNavigation } from '@tarvo/core/navigation/useTypedNavigation';
import type { Consents } from '@tarvo/core/parking/detailsForm';
import { createEmailURL } from '@tarvo/core/text/urls';
import type { TranslationKey } from '@tarvo/i18n/keys';
import { TEST_IDS } from '@tarvo/ui/testIds';
import { SPACINGS } from '@tarvo/ui/tokens/spacings';
import { StyleSheet, View } from 'react-native';
import { ConsentRow } from '../../../components/ConsentRow';
import { useLogTap } from '../../../hooks/useLogTap';

interface ConsentDefinition {
  name: keyof Consents;
  text: TranslationKey;
  /** A link without a terms entry writes a mail to the address that is its text. */
  links: [marker: string, text: TranslationKey, termsId?: string][];
}

const CONSENTS: ConsentDefinition[] = [
  {
    name: 'isAcceptTermsAndConditions',
    text: 'parking_booking_terms_conditions_message',
    links: [
      [
        '%1$s',
        'parking_booking_terms_conditions_message_substring_terms_and_conditions',
        TNC_IDS.PARKING_BOOKING_TERMS_AND_CONDITIONS,
      ],
      [
        '%2$s',
        'parking_booking_terms_conditions_message_substring_conditions_of_use',
        TNC_IDS.PARKING_BOOKING_CONDITIONS_OF_USE,
      ],
    ],
  },
  {
    name: 'isAcceptPersonalInformationCollection',
    text: 'parking_booking_pics_message',
    links: [['%@', 'parking_booking_pics_message_substring_pics', TNC_IDS.PARKING_BOOKING_PICS]],
  },
  {
    name: 'isAcceptPersonalInfoUsageForMarketing',
    text: 'parking_booking_data_collection_tnc_message',
    links: [
      ['%1$s', 'parking_booking_data_collection_tnc_message_substring', TNC_IDS.PARKING_BOOKING_PICS],
      ['%2$s', 'parking_booking_data_collection_tnc_email_substring'],
    ],
  },
];

interface ConsentsBlockProps {
  consents: Consents;
  onChange(name: keyof Consents, isGiven: boolean): void;
}

export function ConsentsBlock({ consents, onChange }: ConsentsBlockProps) {
  const { t } = useSprintfTranslation();
  const navigation = useTypedNavigation();
  const logTap = useLogTap();

  function openLink(text: string, termsId?: string) {
    logTap('parkingBookingPersonalDetailsScreenLink', { type: 'new', hyperlink: termsId ?? text });
    if (termsId) navigation.navigate('ContentfulTncScreen', { id: termsId });
    else void openExternalBrowser(createEmailURL(text));
  }

  return (
    <View style={styles.block}>
      {CONSENTS.map(({ name, text, links }, position) => (
        <ConsentRow
          key={name}
          text={t(text)}
          links={links.map(([marker, key, termsId]) => ({
            marker,
            text: t(key),
            onPress: () => openLink(t(key), termsId),
          }))}
          value={consents[name]}
          onValueChange={(isGiven) => onChange(name, isGiven)}
          testID={TEST_IDS.parkingBookPersonalDetailPage.form.button.getAgreementButton(position)}
        />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({ block: { gap: SPACINGS.c20 } });
