/*
 * Shows the drop-off and pick-up points side by side, with the car park names as buttons that lead
 * to the map. LocationColumns picks the titles, the ids and the press action, and
 * CarParkLocationView draws one column from them. A caller can replace the map action, in which
 * case it receives the point's external id instead.
 */
import type { ValetParkingLocation } from '@tarvo/api/records';
import { useOpenMap } from '@tarvo/core/domains/map/useOpenMap';
import { useSprintfTranslation } from '@tarvo/core/language/useSprintfTranslation';
import { ImageTextButton } from '@tarvo/ui/atoms/ImageTextButton';
import { Typography } from '@tarvo/ui/atoms/Typography';
import { SPACINGS } from '@tarvo/ui/tokens/spacings';
import type { TextVariant } from '@tarvo/ui/tokens/textStyles';
import { StyleSheet, View } from 'react-native';

interface CarParkLocationViewProps {
  title: string;
  titleVariant?: TextVariant;
  carParkName: string;
  /**
   * Takes no argument: the parent has already bound the point's id.
   */
  onMapButtonPress(): void;
  testID?: string;
}

/**
 * The spoken label joins the car park name with the open-on-map text, because the map icon alone
 * would not tell a screen reader what the button does.
 */
function CarParkLocationView({
  title,
  titleVariant = 'valetParkingHeader',
  carParkName,
  onMapButtonPress,
  testID,
}: CarParkLocationViewProps) {
  const { t } = useSprintfTranslation();
  return (
    <View style={styles.half}>
      <Typography variant={titleVariant}>{title}</Typography>
      <ImageTextButton
        textVariant="button2"
        rightImage="icMap/icMap"
        rightImageStyle={styles.map}
        isActiveOpacityDisabled
        aria-label={`${carParkName}, ${t('generic_open_on_map')}`}
        onPress={onMapButtonPress}
        testID={testID}
      >
        {carParkName}
      </ImageTextButton>
    </View>
  );
}

interface LocationColumnsProps {
  /**
   * May be absent or incomplete. Both columns are still drawn then, with empty strings for the
   * missing names and ids.
   */
  location?: Partial<ValetParkingLocation>;
  /**
   * Given as a pair or not at all; without it both columns use the translated default titles.
   */
  titles?: { dropOff: string; pickUp: string };
  /**
   * Applies to both columns. When it is undefined, the default in CarParkLocationView takes
   * effect.
   */
  titleVariant?: TextVariant;
  /** Takes the place of the map. */
  onMapButtonPress?(point: string): void;
  dropOffMapTestID?: string;
  pickUpMapTestID?: string;
}

/** Where the car is dropped off and picked up, each with its way to the map. */
export function LocationColumns({
  location,
  titles,
  titleVariant,
  onMapButtonPress,
  dropOffMapTestID,
  pickUpMapTestID,
}: LocationColumnsProps) {
  const { t } = useSprintfTranslation();
  const openMap = useOpenMap();
  // Settles the action once for both columns. The wrapper is needed because openMap takes a list
  // of points, while the caller's own handler takes a single one.
  const show = onMapButtonPress ?? ((point: string) => openMap([point]));
  return (
    <View style={styles.row}>
      <CarParkLocationView
        title={titles?.dropOff ?? t('valet_parking_location_info_drop_off_location')}
        titleVariant={titleVariant}
        carParkName={location?.dropOffName ?? ''}
        onMapButtonPress={() => show(location?.dropOffExternalId ?? '')}
        testID={dropOffMapTestID}
      />
      <CarParkLocationView
        title={titles?.pickUp ?? t('valet_parking_location_info_pick_up_location')}
        titleVariant={titleVariant}
        carParkName={location?.pickUpName ?? ''}
        onMapButtonPress={() => show(location?.pickUpExternalId ?? '')}
        testID={pickUpMapTestID}
      />
    </View>
  );
}

/**
 * Equal flex gives the columns the same width, however long the car park names are.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: SPACINGS.c16 },
  half: { flex: 1, gap: SPACINGS.c04 },
  map: { width: 38, height: 38 },
});
