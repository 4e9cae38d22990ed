/*
 * Picks the icon of a flight suggestion from its type. A suggestion with a logo, or of a type that
 * the table lacks, gets an explicit undefined icon, so spreading the result over a suggestion also
 * replaces an icon it already had.
 */
import type { FlightSuggestion } from '@tarvo/core/domains/schedules/suggestions';
import type { IconStyle } from '@tarvo/core/domains/search/rows';
import type { ImageKey } from '@tarvo/ui/assets/images';

const FLIGHT_ICON_SIZE = 18;
const STATUS_ICON_SIZE = 20;

interface RowIcon {
  icon?: ImageKey;
  iconStyle?: IconStyle;
}

const STATUS: RowIcon = {
  icon: 'icFlightSearchStatus/icFlightSearchStatus',
  iconStyle: { size: STATUS_ICON_SIZE },
};

const ICONS: Partial<Record<FlightSuggestion['type'], RowIcon>> = {
  airport: { icon: 'icLocation/group2332', iconStyle: { size: FLIGHT_ICON_SIZE } },
  airline: {
    icon: 'icFlightRightBorderDarkBlue/icFlightRightBorderDarkBlue',
    iconStyle: { size: FLIGHT_ICON_SIZE },
  },
  status: STATUS,
  operationalStatus: STATUS,
};

/** A logo fills the whole icon slot, and a terminal shows its chip there. */
export const flightSuggestionIcon = ({ type, logo }: FlightSuggestion): RowIcon =>
  (logo ? undefined : ICONS[type]) ?? { icon: undefined };
