/*
 * Lists car parks as one radio group under a heading, or shows a picture with a text when there
 * are none. It holds no state: the selected car park comes in from the parent, and each item's
 * toggle goes straight back to it.
 */
import type { ParkingLocation } from '@tarvo/api/records';
import { useSprintfTranslation } from '@tarvo/core/language/useSprintfTranslation';
import { Typography } from '@tarvo/ui/atoms/Typography';
import { ImageContentView } from '@tarvo/ui/molecules/ImageContentView';
import { TEST_IDS } from '@tarvo/ui/testIds';
import { SPACINGS } from '@tarvo/ui/tokens/spacings';
import { StyleSheet, View } from 'react-native';
import type { BookingType } from '../../hooks/useBookingStepHeader';
import { ParkingBookingCarParkOptionItem } from './ParkingBookingCarParkOptionItem';

interface OptionListProps {
  title: string;
  /**
   * Drawn in the given order; each entry is spread onto its item, so its field names have to match
   * the item's props.
   */
  parkingLocationOptions: { parkingLocation: ParkingLocation; isDisabled: boolean }[];
  selectedParkingLocation?: ParkingLocation;
  onSelect(parkingLocation?: ParkingLocation): void;
  parkingBookingProductType: BookingType;
}

function EmptyView() {
  const { t } = useSprintfTranslation();
  return (
    <ImageContentView
      isCenterAligned
      image="icEmptyCarpark/icEmptyCarpark"
      title={t('parking_options_list_empty_header')}
      description={t('parking_options_list_empty_body')}
      descriptionVariant="small1"
    />
  );
}

/**
 * Items are keyed and compared by their location code, not by object. A selection therefore still
 * matches after a refetch has delivered new objects, but a code may appear only once in the list.
 */
export function ParkingBookingCarParkOptionList({
  title,
  parkingLocationOptions,
  selectedParkingLocation,
  onSelect,
  parkingBookingProductType,
}: OptionListProps) {
  if (parkingLocationOptions.length === 0) return <EmptyView />;

  // The test IDs count positions from 0 across free and full car parks together, so they shift
  // when the order changes.
  return (
    <View>
      <Typography role="heading" variant="header3">
        {title}
      </Typography>
      <View role="radiogroup" style={styles.options}>
        {parkingLocationOptions.map((option, position) => (
          <ParkingBookingCarParkOptionItem
            key={option.parkingLocation.parkingLocation}
            {...option}
            isSelected={option.parkingLocation.parkingLocation === selectedParkingLocation?.parkingLocation}
            onToggle={onSelect}
            parkingBookingProductType={parkingBookingProductType}
            selectionTestID={TEST_IDS.parkingBookPage.bookParkingPage.selectionView.getCarParkSelectionItem(
              position,
            )}
          />
        ))}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({ options: { marginTop: SPACINGS.c20, gap: SPACINGS.c10 } });
