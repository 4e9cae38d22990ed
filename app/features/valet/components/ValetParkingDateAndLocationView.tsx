/*
 * Shows the chosen stay above a dotted line and the drop-off and pick-up points below it. It only
 * passes values and callbacks on to its two halves.
 */
import type { ValetParkingLocation } from '@tarvo/api/records';
import { DottedLine } from '@tarvo/ui/atoms/DottedLine';
import { TitleShadowView } from '@tarvo/ui/molecules/TitleShadowView';
import { SPACINGS } from '@tarvo/ui/tokens/spacings';
import { StyleSheet, View } from 'react-native';
import { SelectedDateRangeView } from '../../booking/components/SelectedDateRangeView';
import { CARD_DOTS } from '../../booking/components/YellowCard';
import { LocationColumns } from './LocationColumns';

interface DateAndLocationProps {
  dropOffDate: Date;
  pickUpDate: Date;
  parkingLocation?: ValetParkingLocation;
  onEditButtonPress?(): void;
  editButtonTestID?: string;
  dropOffMapTestID: string;
  pickUpMapTestID: string;
}

/**
 * The rest object holds just the two map test IDs, which go straight to the location columns. A
 * new prop that is not destructured here would end up there as well. The location may be
 * undefined, and the lower half is rendered even then.
 */
export function ValetParkingDateAndLocationView({
  dropOffDate,
  pickUpDate,
  parkingLocation,
  onEditButtonPress,
  editButtonTestID,
  ...mapTestIDs
}: DateAndLocationProps) {
  return (
    <TitleShadowView>
      <SelectedDateRangeView
        entryDate={dropOffDate}
        exitDate={pickUpDate}
        onEditButtonPress={onEditButtonPress}
        editButtonTestID={editButtonTestID}
        style={styles.part}
      />
      <DottedLine {...CARD_DOTS} />
      <View style={styles.part}>
        <LocationColumns location={parkingLocation} {...mapTestIDs} />
      </View>
    </TitleShadowView>
  );
}

const styles = StyleSheet.create({ part: { margin: SPACINGS.c20 } });
