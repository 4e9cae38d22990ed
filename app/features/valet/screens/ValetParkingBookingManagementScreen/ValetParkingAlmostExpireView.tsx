/*
 * Lets the user send an enquiry about a booking: pick a subject, fill in what it needs, send. The
 * subject is held by useEnquiry and set through the options menu, and it decides whether pickers
 * or a text field are on offer. Which subjects can be picked depends on the status of the booking.
 */
import type { ValetParkingBooking } from '@tarvo/api/records';
import { type EnquiryType, enquiryChoicesOf } from '@tarvo/core/domains/valet/enquiry';
import { withLineBreaks, withoutLinkSlot } from '@tarvo/core/domains/valet/paragraphs';
import { useSprintfTranslation } from '@tarvo/core/language/useSprintfTranslation';
import type { TranslationKey } from '@tarvo/i18n/keys';
import { PillButton } from '@tarvo/ui/atoms/PillButton';
import { Typography } from '@tarvo/ui/atoms/Typography';
import { TextInputField } from '@tarvo/ui/molecules/TextInputField';
import { TEST_IDS } from '@tarvo/ui/testIds';
import { ValetStayPickers } from '../../components/ValetStayPickers';
import { useEnquiry } from './useEnquiry';
import { ValetParkingOptionsMenu } from './ValetParkingOptionsMenu';

const IDS = TEST_IDS.valetParkingBookDetailPage.bookingAlmostExpired;

/**
 * Typing this as a Record over EnquiryType makes the compiler ask for a label and a test ID when a
 * type is added. The order on screen comes from enquiryChoicesOf, not from here.
 */
const CHOICES: Record<EnquiryType, [label: TranslationKey, testID: string]> = {
  AMEND_DROPOFF_OR_PICKUP_TIME: [
    'valet_parking_enquiry_option_amend_drop_off_pick_up_time',
    IDS.listSection.AMEND_BOOKING_DROPOFF_PICKUP_BUTTON,
  ],
  AMEND_PICKUP_TIME: [
    'valet_parking_enquiry_option_amend_pick_up_time',
    IDS.listSection.AMEND_BOOKING_PICKUP_BUTTON,
  ],
  CANCEL_BOOKING: ['valet_parking_enquiry_option_cancel_booking', IDS.listSection.CANCEL_BOOKING_BUTTON],
  OTHER: ['valet_parking_enquiry_option_other', IDS.listSection.OTHER_BUTTON],
};

function EnquiryTnc() {
  const { t } = useSprintfTranslation();
  return (
    <>
      <Typography variant="body4">{t('valet_parking_edit_almost_expired_booking_tnc_one')}</Typography>
      <Typography variant="body4">
        {withoutLinkSlot(t('valet_parking_edit_almost_expired_booking_tnc_two'))}
      </Typography>
    </>
  );
}

export function ValetParkingAlmostExpireView({ booking }: { booking: ValetParkingBooking }) {
  const { t } = useSprintfTranslation();
  // Choosing another type touches neither text nor times, so what was entered is still there when
  // the user switches back.
  const { type, setType, text, setText, times, handleSendEnquiry, isLoading } = useEnquiry(booking.bookRefNo);
  // AMEND_DROPOFF_OR_PICKUP_TIME turns on both pickers and AMEND_PICKUP_TIME only the pick-up.
  // With another type, or none yet, both flags are false.
  const hasDropOff = type === 'AMEND_DROPOFF_OR_PICKUP_TIME';
  // Each option closes over its own choice, so the menu needs to know nothing about enquiry types
  // and just calls onPress.
  const options = enquiryChoicesOf(booking.status).map((choice) => {
    const [label, testID] = CHOICES[choice];
    return { label: t(label), onPress: () => setType(choice), testID };
  });

  // The text matters to the send button only for OTHER, where it is trimmed first: a note of three
  // spaces counts as empty and keeps the button disabled.
  return (
    <>
      <EnquiryTnc />
      <Typography role="heading" variant="header3">
        {t('valet_parking_edit_almost_expired_booking_enquiry_title')}
      </Typography>
      <ValetParkingOptionsMenu options={options} />
      <ValetStayPickers
        {...times}
        hasDropOff={hasDropOff}
        hasPickUp={hasDropOff || type === 'AMEND_PICKUP_TIME'}
        testIDs={IDS.amendBooking}
      />
      {type === 'OTHER' && (
        <TextInputField
          title={withLineBreaks(t('valet_parking_edit_almost_expired_booking_enquiry_other_notes'))}
          titleVariant="body4"
          value={text}
          onChangeText={setText}
          testID={IDS.other.OTHER_INPUT}
        />
      )}
      <PillButton
        variant="primaryBlue"
        isCompact={false}
        disabled={type === 'OTHER' && !text.trim()}
        isLoading={isLoading}
        onPress={handleSendEnquiry}
        testID={IDS.SEND_BUTTON}
      >
        {t('valet_parking_button_send')}
      </PillButton>
    </>
  );
}
