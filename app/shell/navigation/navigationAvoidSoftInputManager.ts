/*
 * Switches the keyboard avoidance off on the listed screens and on again everywhere else. The name
 * is looked up in the list of the running system, so ShopScreen is exempt on Android alone and
 * ChatRoomScreen on iOS alone.
 */
import type { RouteName } from '@tarvo/core/navigation/routes';
import { device } from '@tarvo/platform/device';
import type { OperatingSystem } from '@tarvo/platform/device/types';
import { softAvoidManager } from '@tarvo/ui/keyboard/softAvoidManager';

const ON_BOTH: RouteName[] = [
  'UniversalSearchScreen',
  'Flights',
  'FlightListScreen',
  'FerryListScreen',
  'CoachListScreen',
  'PaymentScreen',
  'ParkingBookingPersonalDetailsScreen',
  'ValetParkingBookingPersonalDetailsScreen',
  'ValetParkingBookingSearchScreen',
  'MapScreen',
  'FlightFilterScreen',
];

/** Screens that deal with the keyboard themselves. */
const SCREENS_WITHOUT_AVOIDANCE: Record<OperatingSystem, RouteName[]> = {
  android: [...ON_BOTH, 'ShopScreen'],
  ios: [...ON_BOTH, 'ChatRoomScreen'],
};

const shouldDisableForScreen = (screenName: string) =>
  SCREENS_WITHOUT_AVOIDANCE[device.os()].some((name) => name === screenName);

export const navigationAvoidSoftInputManager = {
  handleNavigationStateChange(screenName: string) {
    const shouldDisable = shouldDisableForScreen(screenName);
    // A setter is called only when the present state differs from what the screen needs, so a move
    // between two screens of the same sort changes nothing.
    if (shouldDisable && softAvoidManager.isEnabled()) softAvoidManager.setDisabled();
    else if (!shouldDisable && !softAvoidManager.isEnabled()) softAvoidManager.setEnabled();
  },
};
