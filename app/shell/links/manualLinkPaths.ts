/** Links that need more than a route. `withDefaultNavigation` sends one on to the path table as well. */
export const MANUAL_LINK_PATHS = {
  BOOK_AIRPORT_SERVICES: { path: '/bookAirportServices', withDefaultNavigation: false },
  CHECK_IN_DESK_LOCATION: { path: '/checkInDeskLocation', withDefaultNavigation: false },
  SHOP_AND_DINE: { path: '/ShopAndDine', withDefaultNavigation: false },
  GATE_LOCATION: { path: '/gateLocation', withDefaultNavigation: false },
  LUGGO_CENTER: { path: '/luggoCenter', withDefaultNavigation: false },
  FLIGHT_DETAIL_INFO: { path: '/flightDetailInfo', withDefaultNavigation: true },
  WEB: { path: '/web', withDefaultNavigation: false },
  DIGITAL_WALLET: { path: '/digitalWallet', withDefaultNavigation: false },
  DIGITAL_WALLET_IMPORT: { path: '/digitalWallet/import', withDefaultNavigation: false },
  DIGITAL_WALLET_SAVE: { path: '/digitalWallet/save', withDefaultNavigation: false },
  ECOUPON_LIST: { path: '/ecouponlist', withDefaultNavigation: false },
} as const;

/**
 * `as const` keeps the paths as literals, so this is a union of them, and a new entry in the table
 * joins it without a change here.
 */
export type ManualLinkPath = (typeof MANUAL_LINK_PATHS)[keyof typeof MANUAL_LINK_PATHS]['path'];

/**
 * `null` in the second place means that no entry matched, whereas `false` means that the manual
 * handler alone takes the link.
 */
export function checkManualHandlingPath(
  path: string,
): [isManual: boolean, withDefaultNavigation: boolean | null] {
  // Comparing beginnings lets a query follow, as in `/web?url=x`. The first match wins, so
  // `/digitalWallet/save` is found as `/digitalWallet`; that works as long as both entries have
  // the same flag.
  const entry = Object.values(MANUAL_LINK_PATHS).find((manual) => path.startsWith(manual.path));
  return entry ? [true, entry.withDefaultNavigation] : [false, null];
}
