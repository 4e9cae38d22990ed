/*
 * Keeps the heights and margins that the schedule cards and list headers share; the date header's
 * height depends on the platform, 75 on Android and 66 elsewhere.
 */
import { isAndroid } from '@tarvo/core/device/platform';

export const DEFAULT_TRANSPORT_CARD_HEIGHT = 130;
export const DEFAULT_FLIGHT_CARD_HEIGHT = 160;
export const VERTICAL_DATE_FLIGHT_CARD_HEIGHT = 180;
export const VOTA_MODE_FLIGHT_CARD_HEIGHT = 150;
export const LIST_CARD_PADDING_TOP = 10;
export const DEFAULT_DISCLAIMER_HEIGHT = 64;
export const LIST_SIDE_MARGIN = 20;

const DATE_GROUP_HEADER_HEIGHT = { android: 75, other: 66 };

export const dateGroupHeaderHeight = () => DATE_GROUP_HEADER_HEIGHT[isAndroid() ? 'android' : 'other'];
