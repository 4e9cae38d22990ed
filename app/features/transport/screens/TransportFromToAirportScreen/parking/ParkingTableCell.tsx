/*
 * Draws one cell of a parking table: a text coloured by its status and, if a location is given, a
 * button that shows it on the map. The status map is exported because ParkingTable takes the
 * wording from it, while the colour is applied here. Text in parentheses is taken out and set
 * smaller on its own line.
 */
import { lookUp } from '@tarvo/core/analytics/lookUp';
import { useSprintfTranslation } from '@tarvo/core/language/useSprintfTranslation';
import type { TranslationKey } from '@tarvo/i18n/keys';
import { ImageButton } from '@tarvo/ui/atoms/ImageButton';
import { Typography } from '@tarvo/ui/atoms/Typography';
import { COLORS, type ColorKey } from '@tarvo/ui/tokens/colors';
import type { TextVariant } from '@tarvo/ui/tokens/textStyles';
import { type StyleProp, StyleSheet, type TextStyle, View } from 'react-native';

/**
 * Shared by three keys, so that a status from the data, the marker for a tariff that is not
 * offered and a missing value look the same.
 */
const UNAVAILABLE = { text: 'car_park_availability_status_not_available', color: 'softBlack' } as const;

/**
 * Keyed by plain strings, because the statuses come from outside and may hold a value not listed
 * here. The entry "default" is used for a missing value, not for an unknown one.
 */
export const CAR_PARK_STATUS_MAP: Record<string, { text?: TranslationKey; color: ColorKey }> = {
  COUNT: { color: 'darkBlue' },
  SPACES: { text: 'car_park_availability_status_spaces', color: 'darkBlue' },
  NEARLY_FULL: { text: 'car_park_availability_status_nearly_full', color: 'darkBlue' },
  FULL: { text: 'car_park_availability_status_full', color: 'red' },
  CLOSED: { text: 'car_park_availability_status_closed', color: 'darkBlue' },
  IN_DIVERSION: { text: 'car_park_availability_status_in_diversion', color: 'darkBlue' },
  NOT_AVAILABLE: UNAVAILABLE,
  'N/A': UNAVAILABLE,
  default: UNAVAILABLE,
};

interface ParkingTableCellProps {
  children: string;
  variant: TextVariant;
  /** The first column, which needs room for a name and a map button. */
  isWide?: boolean;
  /**
   * A key of CAR_PARK_STATUS_MAP. Header and name cells leave it out and so get the softBlack
   * colour of the default entry.
   */
  statusKey?: string;
  style?: StyleProp<TextStyle>;
  locationId?: string;
  onMapButtonPress?(locationId: string): void;
  testID?: string;
}

/** What stands in parentheses goes on a smaller line of its own. */
export function ParkingTableCell({
  children,
  variant,
  isWide = false,
  statusKey = 'default',
  style,
  locationId,
  onMapButtonPress,
  testID,
}: ParkingTableCellProps) {
  const { t } = useSprintfTranslation();
  // An unknown key gives no entry, and the text then keeps the colour of its variant.
  const status = lookUp(CAR_PARK_STATUS_MAP, statusKey);
  // The capturing group makes split keep what it matched, so the pieces alternate: "Taxi (Urban)"
  // becomes "Taxi ", "Urban" and an empty rest. Odd positions are therefore the ones from inside
  // parentheses, and the parentheses themselves are dropped.
  const pieces = children.replace('\\n', '\n').split(/\((.*?)\)/);

  // The caller's style comes last and can override the status colour. The location test is on
  // truthiness, so an empty id, like an absent one, gives no button. The pieces have no identity
  // beyond their position, which serves as the key.
  return (
    <View style={[styles.cell, isWide && styles.wide]}>
      <Typography variant={variant} style={[styles.text, status && { color: COLORS[status.color] }, style]}>
        {pieces.map((piece, position) =>
          position % 2 ? <Typography key={position} variant="small3">{`\n${piece}`}</Typography> : piece,
        )}
      </Typography>
      {locationId ? (
        <ImageButton
          source="icMap/icMap"
          width={36}
          height={36}
          isActiveOpacityDisabled
          aria-label={t('transport_show_on_map', children)}
          testID={testID}
          onPress={() => onMapButtonPress?.(locationId)}
        />
      ) : null}
    </View>
  );
}

/**
 * A wide cell takes 1.4 shares against 1 for the others: about 41% of the line beside two value
 * columns (1.4 of 3.4) and about 58% beside one (1.4 of 2.4).
 */
const styles = StyleSheet.create({
  cell: { flex: 1, flexDirection: 'row', alignItems: 'center' },
  wide: { flex: 1.4 },
  text: { flex: 1 },
});
