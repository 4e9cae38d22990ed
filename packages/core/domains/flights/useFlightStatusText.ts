import type { OperatingFlightSegment } from '@tarvo/api/records';
import { useSprintfTranslation } from '../../language/useSprintfTranslation';
import { useFlightMetaUtil } from './useFlightMetaUtil';

/** The flight's status in words, with the time or the city that its label asks for. */
export function useFlightStatusText({ statusLabel, divertedAirport, displayTime }: OperatingFlightSegment) {
  const { tFromData } = useSprintfTranslation();
  const { getAirportCityName } = useFlightMetaUtil();
  const detail =
    statusLabel === 'flight_status_diverted_to' ? getAirportCityName(divertedAirport) : displayTime;
  return tFromData(statusLabel ?? '', detail ?? '');
}
