/*
 * Sorts and filters the public bus routes, shapes district groups for the filter, and picks one
 * direction's details out of a route. The functions are pure and leave the given arrays as they
 * are.
 */
import type { BusRoute, DistrictGroupDto } from '@tarvo/api/records';
import { compareTexts } from '../../lists/alphabeticalSorter';
import type { GroupSelection, TFilterGroup } from '../schedules/filterGroups';

export const PublicBusTab = { FROM_AIRPORT: 'from_airport', TO_AIRPORT: 'to_airport' } as const;

/** As texts, so A21 comes before A3. */
export const sortByRouteNumber = (routes: BusRoute[]) =>
  [...routes].sort((first, second) => compareTexts(first.routeNumber, second.routeNumber));

export function getFilteredAndSortedBusRoutes(routes: BusRoute[], selection: GroupSelection) {
  // The groups are merged, so a route passes if it serves any chosen district of any group.
  const wanted = new Set(selection.flat());
  // Without a choice the routes come back in the order given, not sorted.
  if (wanted.size === 0) return routes;
  // A route without districts drops out as soon as anything is chosen.
  return sortByRouteNumber(routes.filter(({ districts }) => districts?.some(({ id }) => wanted.has(id))));
}

export const convertDistrictGroupDtoToTFilterGroup = (groups: DistrictGroupDto[]): TFilterGroup[] =>
  groups.map(({ id, name, districts }) => ({
    id,
    title: name,
    isMulti: true,
    options: districts.map((district) => ({ id: district.id, label: district.name })),
  }));

/** What a route does in one direction. Without `stops` it does not run that way. */
export function journeyOf(route: BusRoute, direction: string) {
  // Any direction other than `from_airport` is read as towards the airport.
  const way = direction === PublicBusTab.FROM_AIRPORT ? 'from' : 'to';
  // Only the first arrival entry is used. Either value may join several ids: "a,b" becomes two,
  // and a missing one gives an empty list.
  const poiIds = way === 'from' ? route.airportDeparturePoiId : route.airportArrivalPoiIds?.[0];
  return {
    terminus: route[`${way}AirportTerminus`],
    fare: route[`${way}AirportFare`],
    timeRange: route[`${way}AirportDepartureTimeRange`],
    remark: route[`${way}AirportRemark`],
    stops: route[`${way}AirportStops`],
    poiIds: poiIds ? poiIds.split(',') : [],
  };
}
