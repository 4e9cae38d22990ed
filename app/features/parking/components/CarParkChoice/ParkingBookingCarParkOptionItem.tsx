/*
 * Draws one car park as a selectable card that unfolds to a link with more information. Selection
 * belongs to the parent and arrives as isSelected, while the unfolded state is kept here, so
 * several cards can be open at once. The card and its title row share one toggle, and the arrow
 * works independently of it.
 */
import type { ParkingLocation } from '@tarvo/api/records';
import { useLogTap } from '@tarvo/core/analytics/useLogTap';
import { priceText } from '@tarvo/core/domains/booking/receiptParts';
import { useSprintfTranslation } from '@tarvo/core/language/useSprintfTranslation';
import { useTypedNavigation } from '@tarvo/core/navigation/useTypedNavigation';
import { Divider } from '@tarvo/ui/atoms/Divider';
import { ImageTextButton } from '@tarvo/ui/atoms/ImageTextButton';
import { Typography } from '@tarvo/ui/atoms/Typography';
import { Accordion } from '@tarvo/ui/molecules/Accordion';
import { COLORS } from '@tarvo/ui/tokens/colors';
import { SPACINGS } from '@tarvo/ui/tokens/spacings';
import { useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import type { BookingType } from '../../hooks/useBookingStepHeader';

interface OptionItemProps {
  parkingLocation: ParkingLocation;
  isDisabled: boolean;
  isSelected: boolean;
  /**
   * Receives the car park when it is chosen and undefined when the choice is cleared.
   */
  onToggle(parkingLocation?: ParkingLocation): void;
  parkingBookingProductType: BookingType;
  /**
   * Goes on the title row, which is the control with the radio role, not on the card around it.
   */
  selectionTestID: string;
}

export function ParkingBookingCarParkOptionItem({
  parkingLocation: carPark,
  isDisabled,
  isSelected,
  onToggle,
  parkingBookingProductType,
  selectionTestID,
}: OptionItemProps) {
  const { t } = useSprintfTranslation();
  const navigation = useTypedNavigation();
  const logTap = useLogTap();
  const [isExpanded, setIsExpanded] = useState(false);

  // Logs the tap before leaving for the content page, whose id is built from the location code: a
  // parkingLocation of 'P1' would open 'car_park_booking_location_info_P1'.
  function showDetails() {
    logTap('carParkBookingProductsMoreInfo', {
      type: parkingBookingProductType,
      selected: carPark.parkingName,
    });
    navigation.navigate('ContentfulPageScreen', {
      pageId: `car_park_booking_location_info_${carPark.parkingLocation}`,
    });
  }

  // Tapping the selected car park again clears it, unlike a usual radio button. Both Pressables
  // take this object so that they cannot drift apart; a tap on the title is handled by the inner
  // one alone, so it does not toggle twice.
  const toggle = { disabled: isDisabled, onPress: () => onToggle(isSelected ? undefined : carPark) };

  // This row is what a screen reader meets as the radio button, with its name, price and, for a
  // full car park, the notice.
  const title = (
    <Pressable
      {...toggle}
      role="radio"
      aria-checked={isSelected}
      style={styles.title}
      testID={selectionTestID}
    >
      <Typography variant="header5" style={styles.name}>
        {carPark.parkingName}
      </Typography>
      <View style={styles.price}>
        <Typography variant="header5">
          <Typography variant="small1">{carPark.currency}</Typography> {priceText(t, carPark.parkingFee)}
        </Typography>
        {isDisabled && (
          <Typography variant="carParkOptionDisabledText">{t('parking_product_full')}</Typography>
        )}
      </View>
    </Pressable>
  );

  // isOnlyArrowPressable leaves taps on the title to its own Pressable, so choosing a car park
  // does not unfold it.
  return (
    // The whole card takes a tap, but as one control it would hide its arrow and link from a screen reader.
    <Pressable
      {...toggle}
      accessible={false}
      tabIndex={-1}
      style={[styles.card, isSelected && styles.selected, isDisabled && styles.full]}
    >
      <Accordion
        title={title}
        isExpanded={isExpanded}
        onToggle={setIsExpanded}
        isDisabled={isDisabled}
        isOnlyArrowPressable
        arrowIconSize={30}
        headerStyle={styles.header}
      >
        <Divider width={StyleSheet.hairlineWidth} />
        <ImageTextButton
          leftImage="icCarpark40/icCarpark40"
          rightImage="icForwardBlue/icForwardBlue"
          textVariant="small1"
          onPress={showDetails}
          style={styles.details}
        >
          {t('parking_option_more_info')}
        </ImageTextButton>
      </Accordion>
    </Pressable>
  );
}

/**
 * A selected card keeps its borderWidth of 1 and gains an inset ring of 2 in the same blue, so its
 * edge looks 3 thick. name takes the free width, which pushes the price to the right.
 */
const styles = StyleSheet.create({
  card: { paddingHorizontal: SPACINGS.c16, borderWidth: 1, borderRadius: 8, borderColor: COLORS.darkGray },
  // The ring thickens the border without moving what is inside it.
  selected: { borderColor: COLORS.darkBlue, boxShadow: `inset 0 0 0 2px ${COLORS.darkBlue}` },
  full: { opacity: 0.5 },
  header: { paddingVertical: SPACINGS.c16, gap: SPACINGS.c08 },
  title: { flexDirection: 'row', alignItems: 'center', gap: SPACINGS.c10 },
  name: { flex: 1 },
  price: { alignItems: 'flex-end' },
  details: { gap: SPACINGS.c08, paddingVertical: SPACINGS.c05 },
});
