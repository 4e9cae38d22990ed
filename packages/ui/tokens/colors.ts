/**
 * Defines the app's palette as one flat table of names. The constants hold base colours that
 * several names can share, so the names that use a constant change together, while the literals
 * stand alone. `ColorKey` limits names written in code to the table, and `colorByName` looks up
 * names that are known only at run time. `MONOCHROME_COLORS` holds replacements for two of the
 * keys, and choosing between the two tables is left to the caller.
 */
const WHITE = '#FFFFFF';
const DARK_BLUE = '#0E2A5C';
/**
 * Also written out by hand in `timeSliderShadowBackground`: `#13579A` is 19, 87, 154. A change
 * here does not reach that value, and the same holds for `DARK_BLUE` with `darkBlue40` and
 * `LIGHT_GRAY` with `lightGray05`.
 */
const BLUE = '#13579A';
const YELLOW = '#FFC23C';
const RED = '#C62F3B';
const GREEN = '#1B7F4B';
const ORANGE = '#B05000';
const DARK_GRAY = '#5B6472';
const MEDIUM_GRAY = '#666F7D';
const LIGHT_GRAY = '#E6E9EF';
const RULE_GRAY = '#D3D8E1';
/**
 * The contrast test measures inks against this colour through `qvxBackgroundGray`, so a darker
 * ground lowers the ratio of each dark ink and may fail it.
 */
const PAGE_GROUND = '#F3F5F9';

/** Colours that carry text meet WCAG AA on white and on the page ground. `yellow` is for fills only. */
export const COLORS = {
  white: WHITE,
  white90: 'rgba(255, 255, 255, 0.9)',
  white80: 'rgba(255, 255, 255, 0.8)',
  transparentWhite: 'rgba(255, 255, 255, 0)',
  transparent: 'transparent',

  black: '#000000',
  softBlack: '#1C2330',
  black90: 'rgba(0, 0, 0, 0.9)',
  black70: 'rgba(12, 18, 30, 0.7)',
  realBlack70: 'rgba(0, 0, 0, 0.7)',
  black40: 'rgba(0, 0, 0, 0.4)',
  black25: 'rgba(0, 0, 0, 0.25)',
  black20: 'rgba(0, 0, 0, 0.2)',
  black07: 'rgba(0, 0, 0, 0.7)',

  darkGray: DARK_GRAY,
  darkGray63: 'rgba(44, 51, 63, 0.63)',
  softGray: '#616A78',
  mediumGray: MEDIUM_GRAY,
  menuLabel: '#474747',
  disabledMenuLabel: '#94A3B8',
  errorGray: DARK_GRAY,
  lightGray: LIGHT_GRAY,
  lightGray05: 'rgba(230, 233, 239, 0.5)',
  lightGrayishBlue: '#E3EAF4',
  separatorGray: RULE_GRAY,
  qvxBackgroundGray: PAGE_GROUND,
  navigationBar: PAGE_GROUND,
  tooltipBackground: '#333D47',
  closedShopVeil: 'rgba(117, 117, 117, 0.8)',
  mapBackgroundGrey: '#EDF0F4',
  infoBackground: '#EAF2FB',
  darkBackground: '#0A1E42',
  foregroundColor: WHITE,

  darkBlue: DARK_BLUE,
  darkBlue40: 'rgba(14, 42, 92, 0.4)',
  primaryColor: BLUE,
  twilightBlue: '#10437E',
  blue: '#1668B8',
  blue17: 'rgba(22, 104, 184, 0.17)',
  wisdomBlue: '#7DBDF2',
  fountainBlue: '#5BBBD0',
  tradewind: '#1A66AD',
  systemLinkBlue: '#0B63CE',
  qvxLinkBlue: BLUE,
  htmlDescriptionLinkColor: BLUE,

  yellow: YELLOW,
  darkYellow: '#E5A416',
  callToActionColor: YELLOW,
  qvxOrange: ORANGE,
  red: RED,
  darkRed: '#9B1F2A',
  red50: '#FDF0F1',
  warning: RED,
  green: GREEN,
  green50: '#E9F6EE',
  noDelayGreen: GREEN,

  terminalLabelBlue: BLUE,
  terminalLabelOrange: ORANGE,
  flightOperationSwitchGray: RULE_GRAY,
  flightOperationText: DARK_GRAY,
  transportSearchClearButton: '#8A93A1',
  categoryTabBarUnderlayColor: 'rgba(255, 255, 255, 0.3)',
  timerSliderValueBlue: BLUE,
  timerSliderRangeBlue: '#2E86D1',
  timeSliderShadowBackground: 'rgba(19, 87, 154, 0.15)',

  luggoProGray: '#8A93A1',
  luggoProSoftGray: MEDIUM_GRAY,
  luggoProLightGray: PAGE_GROUND,
  luggoDisabledGray: '#A9B0BC',
  luggoProGreen: GREEN,
  luggoProBlue: '#1668B8',
  luggoProBatteryGreen: GREEN,
  luggoProBatteryYellow: '#916100',
  luggoProBatteryRed: RED,
  luggoPairingCountdownBackground: LIGHT_GRAY,
  luggoFlightSearchSuggestionsLightGray: PAGE_GROUND,

  valetParkingGreen: '#5FC9A6',
  carParkOptionDisabledRed: RED,
  calenderPickerBackgroundColor: PAGE_GROUND,

  couponGrey: RULE_GRAY,
  couponBlue: '#1668B8',
  couponGreen: GREEN,
  profileBonusRewardProgressBar: YELLOW,
  profileBonusRewardProgressBarBackground: LIGHT_GRAY,

  skeletonBackgroundColor: LIGHT_GRAY,
  skeletonForegroundColor: '#F7F8FB',
  skeletonTransparentBackgroundColor: 'rgba(255, 255, 255, 0.16)',
  skeletonTransparentForegroundColor: 'rgba(255, 255, 255, 0.36)',
} as const;

export type ColorKey = keyof typeof COLORS;

/** Taken in place of the same keys of `COLORS` while the monotone mode is on. */
export const MONOCHROME_COLORS = { yellow: '#C8C8C8', wisdomBlue: '#ADADAD' } as const;

/**
 * A Map holds only the entries put in, so `toString` finds nothing, whereas indexing the object
 * itself would return an inherited function.
 */
const COLORS_BY_NAME = new Map<string, string>(Object.entries(COLORS));

/** For a key that arrives as data, such as a flight's status colour. An unknown key gives no colour. */
export function colorByName(name: string): string | undefined {
  // Reads the normal palette even in monotone mode: `yellow` gives `#FFC23C`.
  return COLORS_BY_NAME.get(name);
}
