/*
 * Draws the two round buttons beside the flight search input: one opens the filter screen through
 * a callback, the other logs the tap and navigates to the boarding pass scanner. The filter button
 * takes its colour and label from a shared atom, so it follows the selection wherever that is
 * changed. The scan button stays mounted when it is not wanted: its slot shrinks to nothing and
 * the button is disabled, which lets both its going and its return be animated.
 */
import { useLogTap } from '@tarvo/core/analytics/useLogTap';
import {
  flightListFilterSelectedAtom,
  isFlightListFilterActive,
} from '@tarvo/core/domains/schedules/flights/filter/filterState';
import { useSprintfTranslation } from '@tarvo/core/language/useSprintfTranslation';
import { useTypedNavigation } from '@tarvo/core/navigation/useTypedNavigation';
import { IconButton } from '@tarvo/ui/atoms/IconButton';
import { TEST_IDS } from '@tarvo/ui/testIds';
import { COLORS } from '@tarvo/ui/tokens/colors';
import { SPACINGS } from '@tarvo/ui/tokens/spacings';
import { useAtomValue } from 'jotai';
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';

export interface FlightButtonOptions {
  isScanPassButtonVisible?: boolean;
  onOpenFlightFilterScreen?(): void;
}

const BUTTON_SIZE = 46;
/**
 * Includes the left margin that `styles.ring` puts before the button. The two must use the same
 * spacing, because the slot hides its overflow and a narrower one would clip the ring.
 */
const SCAN_SLOT_WIDTH = BUTTON_SIZE + SPACINGS.c08;

/** The scan button fades while its place closes, which widens the input beside it. */
function useScanSlotStyle(isVisible: boolean) {
  // Both values start at their end state, so a first render shows the slot open or closed without
  // an animation.
  const opacity = useSharedValue(isVisible ? 1 : 0);
  const width = useSharedValue(isVisible ? SCAN_SLOT_WIDTH : 0);
  useEffect(() => {
    // The fade ends after 150 ms and the closing after 220, so the button has vanished before its
    // place is quite gone.
    opacity.set(withTiming(isVisible ? 1 : 0, { duration: 150 }));
    width.set(withTiming(isVisible ? SCAN_SLOT_WIDTH : 0, { duration: 220 }));
  }, [isVisible, opacity, width]);
  return useAnimatedStyle(() => ({ opacity: opacity.get(), width: width.get() }));
}

export function FlightSearchButtons(props: FlightButtonOptions & { suspended: boolean }) {
  // `suspended` changes nothing here. It is handed to the scan screen as a route parameter.
  const { isScanPassButtonVisible = true, onOpenFlightFilterScreen, suspended } = props;
  const { t } = useSprintfTranslation();
  const logTap = useLogTap();
  const navigation = useTypedNavigation();
  const isFiltered = isFlightListFilterActive(useAtomValue(flightListFilterSelectedAtom));
  const scanSlotStyle = useScanSlotStyle(isScanPassButtonVisible);

  function openScanner() {
    logTap('scanBoardingPass');
    navigation.navigate('FlightScanScreen', { isFromFlightList: true, suspended });
  }

  return (
    <View style={styles.buttons}>
      <IconButton
        source="filterPressed/filterPressed"
        size={24}
        hitSlop={0}
        aria-label={t(isFiltered ? 'flight_list_filter_button_active' : 'flight_list_filter_button')}
        onPress={() => onOpenFlightFilterScreen?.()}
        style={[styles.round, { backgroundColor: isFiltered ? COLORS.yellow : COLORS.white }]}
      />
      <Animated.View aria-hidden={!isScanPassButtonVisible} style={[styles.scanSlot, scanSlotStyle]}>
        <IconButton
          source="icBoardingPassScanner/icBoardingPassScanner"
          size={28}
          tintColor={COLORS.white}
          hitSlop={0}
          aria-label={t('flight_list_scan_button')}
          disabled={!isScanPassButtonVisible}
          onPress={openScanner}
          style={[styles.round, styles.ring]}
          testID={isScanPassButtonVisible ? TEST_IDS.flightsPage.listingPage.SCAN_PASS_ICON : undefined}
        />
      </Animated.View>
    </View>
  );
}

const styles = StyleSheet.create({
  buttons: { flexDirection: 'row', marginLeft: -SPACINGS.c06, marginRight: 14 },
  round: {
    width: BUTTON_SIZE,
    height: BUTTON_SIZE,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: BUTTON_SIZE / 2,
  },
  scanSlot: { overflow: 'hidden' },
  ring: { marginLeft: SPACINGS.c08, borderWidth: 1.5, borderColor: COLORS.white },
});
