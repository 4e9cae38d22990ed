/*
 * Holds the fixed choices for terminals and for the two kinds of status, and decides which
 * statuses are offered. A remote configuration of named switches is read first, then a built-in
 * default, and a status that neither mentions is visible. Flight statuses are switched by a
 * separate configuration name, operational ones by their own code. Status labels of a flight are
 * also folded here, so that variants of one status share a single filter code.
 */
import type { OperatingFlightSegment, Switches } from '@tarvo/api/records';
import type { TranslationKey } from '@tarvo/i18n/keys';

export interface FixedFilterItem {
  code: string;
  label: TranslationKey;
}

export const FLIGHT_FILTER_TERMINAL_ITEMS: readonly FixedFilterItem[] = [
  { code: 'T1', label: 'flight_list_filter_terminal_1' },
  { code: 'T2', label: 'flight_list_filter_terminal_2' },
];

/**
 * Shared by the tables below, so that the code, the folding of variants and the default visibility
 * refer to the same label.
 */
export const FLIGHT_STATUS_CANCELED = 'flight_status_canceled';
export const FLIGHT_STATUS_DELAYED = 'flight_status_delayed';

/** Labels that say the same as the one by which a flight can be found. */
const SAME_STATUSES = new Map<string | null | undefined, TranslationKey>([
  ['flight_status_landed_at', 'flight_status_landed'],
  ['flight_status_bag_claim_started', 'flight_status_first_baggage_on_belt'],
  ['flight_status_baggage_belt_closed', 'flight_status_last_baggage_on_belt'],
  ['flight_status_delayed_to', FLIGHT_STATUS_DELAYED],
]);

/**
 * 'flight_status_landed_at' becomes 'flight_status_landed'. A label without an entry, null and
 * undefined included, comes back unchanged.
 */
export const statusCodeOf = ({ statusLabel }: OperatingFlightSegment) =>
  SAME_STATUSES.get(statusLabel) ?? statusLabel;

/** Each status label that can be filtered by, with its name in the remote configuration. */
const STATUSES: readonly (readonly [TranslationKey, string])[] = [
  ['flight_status_boarding', 'Boarding'],
  ['flight_status_departed', 'Departed'],
  ['flight_status_landed', 'Landed'],
  ['flight_status_at_gate', 'At Gate'],
  ['flight_status_first_baggage_on_belt', 'Baggage Delivering'],
  ['flight_status_last_baggage_on_belt', 'All Baggage Delivered'],
  [FLIGHT_STATUS_DELAYED, 'Delayed'],
  [FLIGHT_STATUS_CANCELED, 'Canceled'],
];

/**
 * A flight status uses its translation key as its code too, which is why it can be compared with
 * the result of `statusCodeOf`.
 */
const FLIGHT_FILTER_STATUS_ITEMS: readonly FixedFilterItem[] = STATUSES.map(([label]) => ({
  code: label,
  label,
}));

/**
 * Leads from an item's code to its switch, for instance from 'flight_status_at_gate' to 'At Gate'.
 */
const FLIGHT_FILTER_STATUS_ITEMS_MAP = new Map<string, string>(STATUSES);

/** The others are shown unless the configuration hides them. */
const FLIGHT_STATUS_DEFAULT_VISIBILITY: Switches = { [FLIGHT_STATUS_DELAYED]: false };

/**
 * These values are filter codes and also the names looked up in the operational configuration, so
 * changing one changes both. Note the spelling 'Cancelled', while the flight status switch is
 * named 'Canceled'.
 */
export const FLIGHT_LIST_OPERATIONAL_STATUS = {
  ACTIVE: 'Active',
  DELAY_15: 'Delay15',
  DELAY_30: 'Delay30',
  CANCELED: 'Cancelled',
} as const;

const FLIGHT_FILTER_OPERATIONAL_STATUS_ITEMS: readonly FixedFilterItem[] = [
  { code: FLIGHT_LIST_OPERATIONAL_STATUS.ACTIVE, label: 'flight_list_filter_operational_status_active' },
  { code: FLIGHT_LIST_OPERATIONAL_STATUS.DELAY_15, label: 'flight_list_filter_operational_status_delay_15' },
  { code: FLIGHT_LIST_OPERATIONAL_STATUS.DELAY_30, label: 'flight_list_filter_operational_status_delay_30' },
  { code: FLIGHT_LIST_OPERATIONAL_STATUS.CANCELED, label: 'flight_list_filter_operational_status_canceled' },
];

/** Editors write these configurations by hand, so only a real boolean counts. */
function switchOf(config: Switches | undefined, name: string | undefined) {
  // A text such as "false" gives undefined, and the caller's default applies. So does a code for
  // which no switch name is known.
  const value = name === undefined ? undefined : config?.[name];
  return typeof value === 'boolean' ? value : undefined;
}

/**
 * `??` lets an explicit false stop the chain. Without a configuration, "Delayed" is hidden by its
 * default and "Landed" is shown; { Delayed: true, Landed: false } turns both around.
 */
const isFlightStatusVisible = (config: Switches | undefined, code: string) =>
  switchOf(config, FLIGHT_FILTER_STATUS_ITEMS_MAP.get(code)) ??
  FLIGHT_STATUS_DEFAULT_VISIBILITY[code] ??
  true;

const isOperationalStatusVisible = (config: Switches | undefined, code: string) =>
  switchOf(config, code) ?? true;

/**
 * The items keep the order of the table, whatever the order of the switches.
 */
export const getVisibleFlightStatusItems = (config?: Switches) =>
  FLIGHT_FILTER_STATUS_ITEMS.filter(({ code }) => isFlightStatusVisible(config, code));

export const getVisibleOperationalStatusItems = (config?: Switches) =>
  FLIGHT_FILTER_OPERATIONAL_STATUS_ITEMS.filter(({ code }) => isOperationalStatusVisible(config, code));

/** For items that are already in a section: only an explicit `false` takes one out. */
export const isFlightFilterStatusItemEnabled = (code: string, config?: Switches) =>
  switchOf(config, FLIGHT_FILTER_STATUS_ITEMS_MAP.get(code)) ?? true;

/**
 * No operational status is hidden by default, so the rule for offering an item also serves for one
 * already in a section.
 */
export const isFlightFilterOperationalStatusItemEnabled = (code: string, config?: Switches) =>
  isOperationalStatusVisible(config, code);
