/*
 * Draws a rounded field with a hint and a search icon, and beside it a button for scanning a
 * boarding pass. Presses go straight to the parent's callbacks. The scan button depends on the
 * current flight data source, which is read from a shared atom.
 */
import { flightSourceAtom } from '@tarvo/core/domains/flights/flightAtoms';
import { FLIGHT_DATA_SOURCE } from '@tarvo/core/domains/flights/flightStore';
import { useSprintfTranslation } from '@tarvo/core/language/useSprintfTranslation';
import { IconButton } from '@tarvo/ui/atoms/IconButton';
import { Picture } from '@tarvo/ui/atoms/Picture';
import { Touchable } from '@tarvo/ui/atoms/Touchable';
import { Typography } from '@tarvo/ui/atoms/Typography';
import { COLORS } from '@tarvo/ui/tokens/colors';
import { SPACINGS } from '@tarvo/ui/tokens/spacings';
import { useAtomValue } from 'jotai';
import { StyleSheet, View } from 'react-native';

/**
 * Both callbacks are required even though the scan button may be absent. The test ids come from
 * outside, so each host can set its own.
 */
interface FlightSearchProps {
  onInputPress(): void;
  onScanPress(): void;
  inputTestID?: string;
  scanIconTestID?: string;
}

/** Looks like a search field, but only leads to the screen that has one. */
export function FlightSearch({ onInputPress, onScanPress, inputTestID, scanIconTestID }: FlightSearchProps) {
  const { t } = useSprintfTranslation();
  // Reading the atom subscribes the component, so the button comes and goes when the source
  // changes. Without it, the field grows to the full row.
  const canScan = useAtomValue(flightSourceAtom) !== FLIGHT_DATA_SOURCE.VOTA;

  return (
    <View style={styles.row}>
      <Touchable activeOpacity={0.8} onPress={onInputPress} style={styles.field} testID={inputTestID}>
        <Typography variant="small1" numberOfLines={1} style={styles.hint}>
          {t('universal_search_placeholder')}
        </Typography>
        <Picture name="icSearch/icSearch" size={30} />
      </Touchable>
      {canScan && (
        <IconButton
          source="icBoardingPassScanner/icBoardingPassScanner"
          size={20}
          tintColor={COLORS.white}
          aria-label={t('quick_action_scan_boarding_pass')}
          hitSlop={0}
          onPress={onScanPress}
          style={styles.scan}
          testID={scanIconTestID}
        />
      )}
    </View>
  );
}

/**
 * A radius of 23 is more than half of the field's 45, which gives fully round ends, and exactly
 * half of the button's 46, which makes it a circle.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: SPACINGS.c08, paddingHorizontal: SPACINGS.c20 },
  field: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    height: 45,
    paddingLeft: SPACINGS.c20,
    paddingRight: SPACINGS.c10,
    borderRadius: 23,
    backgroundColor: COLORS.white,
  },
  hint: { flex: 1 },
  scan: {
    width: 46,
    height: 46,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 23,
    borderWidth: 1,
    borderColor: COLORS.white,
  },
});
