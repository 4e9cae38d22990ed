import { TNC_IDS } from '@tarvo/core/content/ids/terms';
import { translate } from '@tarvo/core/language/engine';
import { logUserAction } from '@tarvo/core/logging/crashLog';
import type { TranslationKey } from '@tarvo/i18n/keys';
import { TEST_IDS } from '@tarvo/ui/testIds';
import {
  type ConsentDefinition,
  ConsentList,
  STATEMENT_CONSENT,
} from '../../../parking/components/ConsentList';
import type { ValetFormState } from './useValetForm';

const CONSENTS: ConsentDefinition[] = [
  {
    name: 'isAcceptTermsAndConditions',
    text: 'valet_parking_personal_info_service_tnc',
    links: [
      ['%1$s', 'valet_parking_personal_info_service_tnc_link', TNC_IDS.PARKING_BOOKING_TERMS_AND_CONDITIONS],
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
      ['%1$s', 'parking_booking_pics_message_substring_pics', TNC_IDS.PARKING_BOOKING_PICS],
      ['%2$s', 'parking_booking_data_collection_tnc_email_substring'],
    ],
  },
];

function leaveBreadcrumb({ key, termsId }: { key: TranslationKey; termsId?: string }) {
  const link = termsId ? `"${translate(key, 'en')}"` : 'car park team email';
  logUserAction(`Pressed ${link} link`, 'TermsAndConditionSection');
}

export function TermsAndConditionSection({ form }: { form: ValetFormState }) {
  return (
    <ConsentList
      definitions={CONSENTS}
      consents={form.consents}
      onChange={form.setConsent}
      onLinkPress={leaveBreadcrumb}
      linkVariant="button6"
      getTestID={TEST_IDS.valetParkingBookPersonalDetailPage.form.button.getAgreementButton}
    />
  );
}
