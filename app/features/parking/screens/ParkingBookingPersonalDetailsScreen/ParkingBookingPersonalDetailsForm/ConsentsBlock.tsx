/*
 * Connects the shared consent list to the parking wording, test IDs and link tracking. The consent
 * values live in the parent, which receives each change by consent name.
 */
import { useLogTap } from '@tarvo/core/analytics/useLogTap';
import type { Consents } from '@tarvo/core/domains/booking/consents';
import { TEST_IDS } from '@tarvo/ui/testIds';
import { ConsentList, type ConsentWording } from '../../../../booking/components/ConsentList';

const WORDING: ConsentWording = {
  terms: 'parking_booking_terms_conditions_message',
  termsLink: 'parking_booking_terms_conditions_message_substring_terms_and_conditions',
  marketingLink: 'parking_booking_data_collection_tnc_message_substring',
};

interface ConsentsBlockProps {
  consents: Consents;
  onChange(name: keyof Consents, isGiven: boolean): void;
}

export function ConsentsBlock({ consents, onChange }: ConsentsBlockProps) {
  const logTap = useLogTap();
  // A pressed link is logged by its terms ID when it has one; the visible text stands in only when
  // termsId is null or undefined.
  return (
    <ConsentList
      wording={WORDING}
      consents={consents}
      onChange={onChange}
      onLinkPress={({ text, termsId }) =>
        logTap('parkingBookingPersonalDetailsScreenLink', { type: 'new', hyperlink: termsId ?? text })
      }
      getTestID={TEST_IDS.parkingBookPersonalDetailPage.form.button.getAgreementButton}
    />
  );
}
