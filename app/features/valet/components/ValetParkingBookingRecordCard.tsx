/*
 * Draws one valet booking as a ticket: its reference, stay, QR code, plate, car wash and meeting
 * points. The booking comes in through props, and only the enlarged state of the code is kept
 * here. With a press handler the whole card opens the booking; without one it is just a display.
 * The same card serves result screens, where a status takes the place of the empty strip at the
 * bottom.
 */
import type { ValetParkingBooking } from '@tarvo/api/records';
import { lookUp } from '@tarvo/core/analytics/lookUp';
import { stayOf } from '@tarvo/core/domains/booking/bookingWindow';
import { VALET_PARKING_STATUS_TRANSLATIONS } from '@tarvo/core/domains/booking/statuses';
import { addOnText } from '@tarvo/core/domains/valet/charges';
import { pointNameOf } from '@tarvo/core/domains/valet/paragraphs';
import { useSprintfTranslation } from '@tarvo/core/language/useSprintfTranslation';
import { Typography } from '@tarvo/ui/atoms/Typography';
import { CuttingLineSeparatedCardView } from '@tarvo/ui/molecules/CuttingLineSeparatedCardView/CuttingLineSeparatedCardView';
import { QrCodeView } from '@tarvo/ui/molecules/QrCodeView';
import { SPACINGS } from '@tarvo/ui/tokens/spacings';
import { VALET_PARKING_STATUS_COLORS } from '@tarvo/ui/tokens/statusColors';
import { useState } from 'react';
import { Pressable, StyleSheet, View, type ViewProps } from 'react-native';
import { StatusLine } from '../../booking/components/bookingCardParts';
import { ValueColumns } from '../../booking/components/LabelledValue';
import { SelectedDateRangeView } from '../../booking/components/SelectedDateRangeView';
import { CARD_DOTS } from '../../booking/components/YellowCard';
import { LocationColumns } from './LocationColumns';

interface RecordCardProps extends ViewProps {
  bookingDetails: ValetParkingBooking;
  /** Adds the status under the cutting line. */
  isResultScreen?: boolean;
  onPress?(): void;
  onMapButtonPress?(point: string): void;
}

/**
 * The remaining view props go to the inner card, not to the outer Pressable. They are spread
 * first, so the title, footer and content style set below win over any passed in.
 */
export function ValetParkingBookingRecordCard({
  bookingDetails: booking,
  isResultScreen = false,
  onPress,
  onMapButtonPress,
  ...props
}: RecordCardProps) {
  const { t } = useSprintfTranslation();
  const [isCodeEnlarged, setIsCodeEnlarged] = useState(false);
  const { bookRefNo, status, dropOffExternalId, pickUpExternalId } = booking;
  // The ids come from the booking, while the names are taken out of translated texts and so follow
  // the current language.
  const location = {
    dropOffExternalId,
    pickUpExternalId,
    dropOffName: pointNameOf(t('transport_to_and_from_airport_valet_parking_drop_off')),
    pickUpName: pointNameOf(t('transport_to_and_from_airport_valet_parking_pick_up')),
  };
  // Without a status, an empty strip still leaves some card below the cutting line.
  const footer = isResultScreen ? (
    <StatusLine
      text={lookUp(VALET_PARKING_STATUS_TRANSLATIONS, status)}
      color={lookUp(VALET_PARKING_STATUS_COLORS, status)}
    />
  ) : (
    <View style={styles.bareStub} />
  );

  const reference = `${t('valet_parking_booking_reference_number')}  ${bookRefNo}`;
  // Only a pressable title needs its own element and role; otherwise the plain string is handed
  // over.
  const title = onPress ? (
    <Pressable role="button" onPress={onPress}>
      <Typography variant="header9">{reference}</Typography>
    </Pressable>
  ) : (
    reference
  );

  const card = (
    <CuttingLineSeparatedCardView
      {...props}
      headerTitle={title}
      cuttingLineDividerProps={isResultScreen ? CARD_DOTS : undefined}
      contentContainerStyle={styles.content}
      footer={footer}
    >
      <SelectedDateRangeView {...stayOf(booking)}>
        <QrCodeView
          qrCodeValue={bookRefNo}
          size={70}
          isModalVisible={isCodeEnlarged}
          onPress={() => setIsCodeEnlarged(true)}
          onClose={() => setIsCodeEnlarged(false)}
        />
      </SelectedDateRangeView>
      <ValueColumns
        gap={SPACINGS.c16}
        columns={[
          [t('valet_parking_licence_plate_number'), booking.carPlateNo],
          [t('valet_parking_add_on_service'), addOnText(t, booking.carWash)],
        ]}
      />
      <LocationColumns location={location} onMapButtonPress={onMapButtonPress} />
    </CuttingLineSeparatedCardView>
  );
  // The title and this wrapper share one handler, but the innermost Pressable takes the touch, so
  // a press on the title runs it once. The wrapper is also left out of the keyboard's tab order.
  if (!onPress) return card;

  // A screen reader opens the booking by its title: as one control, the card would hide its QR code.
  return (
    <Pressable accessible={false} tabIndex={-1} onPress={onPress}>
      {card}
    </Pressable>
  );
}

const styles = StyleSheet.create({
  content: { padding: SPACINGS.c20, gap: SPACINGS.c20 },
  bareStub: { height: SPACINGS.c12 },
});
