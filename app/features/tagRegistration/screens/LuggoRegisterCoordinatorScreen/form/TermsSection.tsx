/*
 * Renders the terms sentence with its placeholders replaced by links, each opening the terms
 * screen with its own content id. The sentence is one translation, and TERMS ties each numbered
 * placeholder to a link, so a language can order the links as its grammar needs.
 */
import { TNC_IDS } from '@tarvo/core/domains/content/ids/terms';
import { useSprintfTranslation } from '@tarvo/core/language/useSprintfTranslation';
import { useTypedNavigation } from '@tarvo/core/navigation/useTypedNavigation';
import { replaceStringWithElement } from '@tarvo/core/text/replaceStringWithElement';
import { LinkText } from '@tarvo/ui/atoms/LinkText';
import { Typography } from '@tarvo/ui/atoms/Typography';
import { TEST_IDS } from '@tarvo/ui/testIds';
import type { ReactNode } from 'react';
import { View } from 'react-native';

const IDS = TEST_IDS.LuggoTrackMyBaggagePage.luggoEmailVerificationView;

const TERMS = [
  {
    marker: '%1$s',
    id: TNC_IDS.LUGGO_USAGE,
    label: 'luggo_register_email_tc_checkbox_substring_tc_luggo_use_of',
    testID: IDS.TNC_LUGGO_USE_OF_LINK,
  },
  {
    marker: '%2$s',
    id: TNC_IDS.LUGGO_TERMS_AND_CONDITIONS,
    label: 'luggo_register_email_tc_checkbox_substring_tc_luggo',
    testID: IDS.TNC_LUGGO_LINK,
  },
  {
    marker: '%3$s',
    id: TNC_IDS.LUGGO_PICS,
    label: 'luggo_register_email_tc_checkbox_substring_tc_pics',
    testID: IDS.TNC_PICS_LINK,
  },
] as const;

export function TermsSection() {
  const { t } = useSprintfTranslation();
  const navigation = useTypedNavigation();

  // t gets no arguments here, because the markers have to survive until the reduce swaps them for
  // links. Each round works on the result of the one before: after '%1$s' is replaced the text is
  // no longer a plain string, hence the ReactNode accumulator, and '%2$s' is then searched for in
  // that mixture.
  const sentence = TERMS.reduce<ReactNode>(
    (text, { marker, id, label, testID }) =>
      replaceStringWithElement(
        text,
        marker,
        <LinkText
          variant="small3"
          testID={testID}
          onPress={() => navigation.navigate('ContentfulTncScreen', { id })}
        >
          {t(label)}
        </LinkText>,
      ),
    t('luggo_register_email_tc_checkbox'),
  );

  return (
    <View>
      <Typography role="heading" variant="header9">
        {t('luggo_register_email_terms_and_conditions_label')}
      </Typography>
      <Typography variant="small3">
        {'\n'}
        {sentence}
      </Typography>
    </View>
  );
}
