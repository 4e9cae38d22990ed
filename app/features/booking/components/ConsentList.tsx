/*
 * Lists the consents of a booking as rows with a switch and links inside the sentence. The
 * definitions are built from the caller's wording, and each row reads its value from `consents` by
 * name. Nothing is stored here: a switch reports through `onChange`, and the caller has to pass
 * the changed consents back in. A pressed link is reported first and then opened, either as a
 * terms screen or as a mail.
 */
import type { Consents } from '@tarvo/core/domains/booking/consents';
import { TNC_IDS } from '@tarvo/core/domains/content/ids/terms';
import { useSprintfTranslation } from '@tarvo/core/language/useSprintfTranslation';
import { openExternalBrowser } from '@tarvo/core/links/openLinks';
import { useTypedNavigation } from '@tarvo/core/navigation/useTypedNavigation';
import { createEmailURL } from '@tarvo/core/text/urls';
import type { TranslationKey } from '@tarvo/i18n/keys';
import { SPACINGS } from '@tarvo/ui/tokens/spacings';
import { StyleSheet, View } from 'react-native';
import { ConsentRow, type ConsentVariants } from './ConsentRow';

interface ConsentDefinition {
  name: keyof Consents;
  text: TranslationKey;
  /** A link without a terms entry writes a mail to the address that is its text. */
  links: [marker: string, text: TranslationKey, termsId?: string][];
}

/** The texts that car park and valet word differently. */
export interface ConsentWording {
  terms: TranslationKey;
  termsLink: TranslationKey;
  marketingLink: TranslationKey;
}

/**
 * Each marker has to occur in the translated text exactly as written here, since the row puts the
 * link in its place. In the last consent, `%1$s` becomes a link to the terms, while `%2$s` has no
 * terms entry and so becomes a mail link.
 */
const consentsIn = (wording: ConsentWording): ConsentDefinition[] => [
  {
    name: 'isAcceptTermsAndConditions',
    text: wording.terms,
    links: [
      ['%1$s', wording.termsLink, TNC_IDS.PARKING_BOOKING_TERMS_AND_CONDITIONS],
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
      ['%1$s', wording.marketingLink, TNC_IDS.PARKING_BOOKING_PICS],
      ['%2$s', 'parking_booking_data_collection_tnc_email_substring'],
    ],
  },
];

interface ConsentListProps {
  wording: ConsentWording;
  /**
   * Holds the answer for every consent, given or not, under the same names that the definitions
   * use.
   */
  consents: Consents;
  onChange(name: keyof Consents, isGiven: boolean): void;
  onLinkPress(link: { key: TranslationKey; text: string; termsId?: string }): void;
  variants?: ConsentVariants;
  /**
   * The position counts from 0 in the order of the definitions: 0 for the terms, 1 for the
   * collection of personal information, 2 for marketing. Reordering them moves the test IDs to
   * other consents.
   */
  getTestID(position: number): string;
}

export function ConsentList({
  wording,
  consents,
  onChange,
  onLinkPress,
  variants,
  getTestID,
}: ConsentListProps) {
  const { t } = useSprintfTranslation();
  const navigation = useTypedNavigation();

  // Hands the caller both the key and the translated text, so it can tell links apart whatever the
  // language.
  function openLink(key: TranslationKey, termsId?: string) {
    onLinkPress({ key, text: t(key), termsId });
    if (termsId) navigation.navigate('ContentfulTncScreen', { id: termsId });
    else void openExternalBrowser(createEmailURL(t(key)));
  }

  return (
    <View style={styles.list}>
      {consentsIn(wording).map(({ name, text, links }, position) => (
        <ConsentRow
          key={name}
          text={t(text)}
          links={links.map(([marker, key, termsId]) => ({
            marker,
            text: t(key),
            onPress: () => openLink(key, termsId),
          }))}
          variants={variants}
          value={consents[name]}
          onValueChange={(isGiven) => onChange(name, isGiven)}
          testID={getTestID(position)}
        />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({ list: { gap: SPACINGS.c20 } });
