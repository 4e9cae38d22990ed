/*
 * Looks up coach codes in the four reference tables and words the result for display. The getters
 * take a code when called, while the last fields of the result are worked out for the coach passed
 * in. A name that is not found has a fallback: the code for an agent, the city for a station,
 * otherwise an empty string.
 */
import type { OperatingCoach } from '@tarvo/api/records';
import { useSprintfTranslation } from '../../../language/useSprintfTranslation';
import { useMetaLookup } from '../../timetables/metaAtom';
import {
  coachAgentMetaAtom,
  coachBorderGatewayMetaAtom,
  coachCityMetaAtom,
  coachStationMetaAtom,
} from './coachAtoms';

/** Stands in a coach's city fields for a route that stays in town. */
export const SHUTTLE_ROUTES = 'SHUTTLE_ROUTES';

/** Turns a coach's codes into the records and names of the current language. */
export function useCoachMetaUtil(coach?: OperatingCoach | null) {
  const { t } = useSprintfTranslation();
  const getCoachAgent = useMetaLookup(coachAgentMetaAtom);
  const getBorderGateway = useMetaLookup(coachBorderGatewayMetaAtom);
  const getCoachCity = useMetaLookup(coachCityMetaAtom);
  const getCoachStation = useMetaLookup(coachStationMetaAtom);

  // An empty name also gives way to the code here, which ?? would not do.
  const getCoachAgentName = (code: string) => getCoachAgent(code)?.name || code;
  const getCoachAgentLogo = (code?: string) => getCoachAgent(code)?.logo;
  const getBorderGatewayName = (code?: string) => getBorderGateway(code)?.name ?? '';
  const getCoachCityName = (code?: string) => getCoachCity(code)?.name ?? '';
  const getCoachStationName = (code?: string) => getCoachStation(code)?.name ?? getCoachCityName(code);

  // The far end is where an arriving coach comes from or a departing one goes to; the district
  // names the place, and the stops play no part.
  function describeFarEnd({ arrival, departureCity, arrivalCity, stations }: OperatingCoach) {
    const station = getCoachStationName(stations.district);
    if (!station) return '';
    const cityCode = arrival ? departureCity : arrivalCity;
    // The shuttle marker is no city code, so it gets a translated label, as in "Bridge Plaza
    // (Shuttle Routes)".
    const city =
      cityCode === SHUTTLE_ROUTES ? t('coach_list_item_shuttle_route') : getCoachCityName(cityCode);
    return `${station} ${city && `(${city})`}`;
  }

  return {
    getCoachAgent,
    getCoachAgentName,
    getCoachAgentLogo,
    getBorderGateway,
    getBorderGatewayName,
    getCoachCity,
    getCoachCityName,
    getCoachStation,
    getCoachStationName,
    agentLogo: getCoachAgentLogo(coach?.operatingAgent),
    agentName: coach?.operatingAgent ? getCoachAgentName(coach.operatingAgent) : undefined,
    borderGatewayName: coach?.borderControlPort ? getBorderGatewayName(coach.borderControlPort) : undefined,
    port: coach ? describeFarEnd(coach) : undefined,
  };
}
