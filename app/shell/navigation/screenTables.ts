import type { NativeStackNavigationOptions } from '@react-navigation/native-stack';
import { isIOS } from '@tarvo/core/device/platform';
import type { ScreenName } from '@tarvo/core/navigation/routes';
import {
  GENERAL_SCREEN_NAMES,
  MAP_SCREEN_NAMES,
  MODAL_SCREEN_NAMES,
  ONBOARDING_SCREEN_NAMES,
} from '@tarvo/core/navigation/screenNames';
import { COLORS } from '@tarvo/ui/tokens/colors';

/**
 * Every page is a card. iOS would draw any other presentation over the app's own sheets, windows and snackbars, and
 * take windows away with it.
 */
export type PageOptions = NativeStackNavigationOptions & { presentation?: 'card' };

export interface ScreenRow {
  name: ScreenName;
  options: PageOptions;
}

function table<Name extends ScreenName>(
  names: Record<string, Name>,
  usual: PageOptions,
  exceptions: { [Key in NoInfer<Name>]?: PageOptions } = {},
): ScreenRow[] {
  return Object.values(names).map((name) => ({ name, options: { ...usual, ...exceptions[name] } }));
}

/** Of the pages that come up from below, and go by their own buttons. */
export const RISING: PageOptions = { animation: 'slide_from_bottom', gestureEnabled: false };

/** Of the screens that never show one. */
const NO_HEADER: PageOptions = { headerShown: false };

/** Of the screens on a dark ground, which would otherwise flash white until their code has loaded. */
const BLUE_GROUND: PageOptions = { contentStyle: { backgroundColor: COLORS.darkBlue } };
const BLACK_GROUND: PageOptions = { contentStyle: { backgroundColor: COLORS.black } };

export const GENERAL_SCREENS = table(
  GENERAL_SCREEN_NAMES,
  { headerShown: true },
  {
    LuggoCenterLandingScreen: { animation: 'none' },
    LuggoTrackMyBaggageScreen: { animation: 'none' },
    LuggoAccountPendingTransferScreen: { animation: 'none' },
    InboxMessageScreen: { gestureEnabled: true },
    DigitalWalletSaveTravelDocumentConfirmationScreen: { gestureEnabled: !isIOS() },
    FlightInfoScreen: { ...NO_HEADER, ...BLUE_GROUND },
    CoachInfoScreen: { ...NO_HEADER, ...BLUE_GROUND },
    FerryInfoScreen: { ...NO_HEADER, ...BLUE_GROUND },
    WeatherForecastScreen: BLUE_GROUND,
    FlightListScreen: BLUE_GROUND,
    CoachListScreen: BLUE_GROUND,
    FerryListScreen: BLUE_GROUND,
    MarivoTransferCoachScreen: BLUE_GROUND,
    ScanToEarnPointsScreen: BLACK_GROUND,
  },
);

export const MODAL_SCREENS = table(
  MODAL_SCREEN_NAMES,
  { headerShown: true, ...RISING },
  {
    ImagesBroswerScreen: { ...NO_HEADER, ...BLACK_GROUND },
    FlightScanScreen: BLACK_GROUND,
  },
);

export const ONBOARDING_SCREENS = table(ONBOARDING_SCREEN_NAMES, { headerShown: true });

export const MAP_SCREENS = table(
  MAP_SCREEN_NAMES,
  { headerShown: true },
  {
    MapScreen: { ...NO_HEADER, ...BLUE_GROUND },
  },
);
