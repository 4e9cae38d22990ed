/*
 * Tells whether a coach fits a search suggestion: each rule compares the suggestion's id with its
 * own fields of the coach, and createMatchers joins the rules into a check for one suggestion and
 * one for a whole key map.
 */
import type { OperatingCoach } from '@tarvo/api/records';
import { normalizeString } from '../../../text/wordSearch';
import { createMatchers } from '../createMatchers';
import type { FlightSuggestion } from '../suggestions';

type Matcher = (coach: OperatingCoach, suggestion: FlightSuggestion) => boolean;

const isOperatorMatch: Matcher = (coach, { id }) => coach.operatingAgent === id;

const isCityMatch: Matcher = (coach, { id }) => coach.departureCity === id || coach.arrivalCity === id;

const isStationMatch: Matcher = ({ stations }, { id }) =>
  stations.district === id || (stations.stops ?? []).includes(id);

/** K5 also finds K50. */
const isRouteCodeMatch: Matcher = ({ routeCode }, { id }) =>
  normalizeString(routeCode).includes(normalizeString(id));

/**
 * A key left out here would not count in a keyword search; time needs no entry, since
 * createMatchers checks it apart.
 */
export const { matchSuggestion, isKeywordMatch } = createMatchers(
  { operator: isOperatorMatch, city: isCityMatch, station: isStationMatch, route: isRouteCodeMatch },
  ['operators', 'cities', 'stations', 'routes'],
);
