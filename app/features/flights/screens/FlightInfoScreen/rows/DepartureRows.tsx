/*
 * Draws the rows that tell a departing passenger where to go: kerb zone, check-in aisles and
 * transfer desk. Kerb zones are derived from the check-in aisles, so one field of the flight feeds
 * the first two rows. Each place is also converted to map ids, and a row with at least one id gets
 * a press handler that opens the map there. Without a flight, the rows still appear with a
 * placeholder.
 */
import type { OperatingFlightSegment } from '@tarvo/api/records';
import { getKerbZones } from '@tarvo/core/domains/flights/flightPlaces';
import {
  convertToKDXCheckin,
  convertToKDXTransferDesk,
  convertToKDXZone,
} from '@tarvo/core/domains/map/identifiers';
import { useOpenMap } from '@tarvo/core/domains/map/useOpenMap';
import { useSprintfTranslation } from '@tarvo/core/language/useSprintfTranslation';
import { IconArrowButton } from '@tarvo/ui/molecules/IconArrowButton';
import { TEST_IDS } from '@tarvo/ui/testIds';
import { useTerminalSuffix } from './useTerminalSuffix';

const IDS = TEST_IDS.flightDetailPage.departure;

export function DepartureRows({ flight }: { flight?: OperatingFlightSegment }) {
  const { t } = useSprintfTranslation();
  const openMap = useOpenMap();
  const terminal = useTerminalSuffix(flight?.terminal);
  const missing = t('generic_empty_value_placeholder');
  const aisles = flight?.checkinLocation ?? [];
  const zones = getKerbZones(aisles);
  const desk = flight?.transferPoint;

  // Spread last into each row, so its onPress replaces one set before it. With no ids it adds no
  // onPress and merely hides the right icon: a check-in row whose aisles convert to no ids keeps
  // its own handler, which opens the map with an empty list.
  const mapButton = (poiIds: string[], testID?: string) =>
    poiIds.length > 0 ? { onPress: () => openMap(poiIds), testID } : { isShowRightIcon: false };

  return (
    <>
      <IconArrowButton
        icon="Flight_Details/icDepartureKerb/icDepartureKerb"
        title={t('flight_details_departure_kerb')}
        showBorder={false}
        rightIcon="icLocationLarge/icLocationLarge"
        {...mapButton(convertToKDXZone(zones))}
      >
        {(zones.length > 0 ? t('flight_details_zone', zones.join('/')) : missing) + terminal}
      </IconArrowButton>
      <IconArrowButton
        icon="Flight_Details/icCheckIn/icCheckIn"
        title={t('flight_details_check_in')}
        rightIcon="icLocationLarge/icLocationLarge"
        onPress={flight?.checkinLocation ? () => openMap([]) : undefined}
        {...mapButton(convertToKDXCheckin(aisles), IDS.CHECK_IN_MAP_ICON)}
      >
        {(aisles.length > 0 ? t('flight_details_aisle', aisles.join('/')) : missing) + terminal}
      </IconArrowButton>
      <IconArrowButton
        icon="Flight_Details/icTransfer/icTransfer"
        title={t('flight_details_transfer_desk')}
        rightIcon="icLocation/icLocation"
        {...mapButton(desk ? [convertToKDXTransferDesk(desk)] : [], IDS.TRANSFER_DESK_MAP_ICON)}
      >
        {desk || missing}
      </IconArrowButton>
    </>
  );
}
