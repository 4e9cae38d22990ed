import { useLogTap } from '@tarvo/core/analytics/useLogTap';
import { TNC_IDS } from '@tarvo/core/content/ids/terms';
import type { Consents } from '@tarvo/core/parking/detailsForm';
import { TEST_IDS } from '@tarvo/ui/testIds';
import { type ConsentDefinition, ConsentList, STATEMENT_CONSENT } from '../../../components/ConsentList';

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
  STATEMENT_CONSENT,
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
  const logTap = useLogTap();
  return (
    <ConsentList
      definitions={CONSENTS}
      consents={consents}
      onChange={onChange}
      onLinkPress={({ text, termsId }) =>
        logTap('parkingBookingPersonalDetailsScreenLink', { type: 'new', hyperlink: termsId ?? text })
      }
      getTestID={TEST_IDS.parkingBookPersonalDetailPage.form.button.getAgreementButton}
    />
  );
}
