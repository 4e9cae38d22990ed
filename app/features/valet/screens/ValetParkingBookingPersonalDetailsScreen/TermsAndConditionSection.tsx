/*
 * Connects the consents of the valet form to the shared consent list, giving it the valet wording,
 * test IDs and a log entry for pressed links. The form owns the consents, and changes go straight
 * to its `setConsent`.
 */
import { translate } from '@tarvo/core/language/engine';
import { logUserAction } from '@tarvo/core/logging/crashLog';
import type { TranslationKey } from '@tarvo/i18n/keys';
import { TEST_IDS } from '@tarvo/ui/testIds';
import { ConsentList, type ConsentWording } from '../../../booking/components/ConsentList';
import type { ValetFormState } from './useValetForm';

const WORDING: ConsentWording = {
  terms: 'valet_parking_personal_info_service_tnc',
  termsLink: 'valet_parking_personal_info_service_tnc_link',
  marketingLink: 'parking_booking_pics_message_substring_pics',
};

/**
 * The link text is translated to English whatever the app's language, so log entries read the same
 * for all users. A link without a `termsId` is logged as the car park team email.
 */
function leaveBreadcrumb({ key, termsId }: { key: TranslationKey; termsId?: string }) {
  const link = termsId ? `"${translate(key, 'en')}"` : 'car park team email';
  logUserAction(`Pressed ${link} link`, 'TermsAndConditionSection');
}

export function TermsAndConditionSection({ form }: { form: ValetFormState }) {
  return (
    <ConsentList
      wording={WORDING}
      consents={form.consents}
      onChange={form.setConsent}
      onLinkPress={leaveBreadcrumb}
      variants={{ text: 'body4', link: 'button6' }}
      getTestID={TEST_IDS.valetParkingBookPersonalDetailPage.form.button.getAgreementButton}
    />
  );
}
