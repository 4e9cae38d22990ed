/*
 * Connects the transport operations to the timetables, the search and the lists of names. Lists of
 * runs are bounded by the time range in the query, while a single run is looked up by its id.
 */
import { readTimeRange } from '../../frame/airportClock';
import { ApiFailure } from '../../frame/envelope';
import { defineService } from '../../frame/service';
import { coachLists, ferryLists } from './places';
import { searchTransport } from './search';
import { coaches, ferries } from './timetables';

/**
 * `find` gives undefined both for an id without a usable date and for one that matches no run.
 * Either way the caller gets a 404 instead of an empty record.
 */
function found<Run>(run: Run | undefined) {
  if (!run) throw new ApiFailure(404, 'No such service');
  return run;
}

export default defineService({
  operations: {
    coachControllerGetCoachByFilter: ({ query }) => ({
      coaches: coaches.between(readTimeRange(query.scheduledTimestamp)),
    }),
    operatingFerryControllerGetFerriesByFilter: ({ query }) => ({
      ferries: ferries.between(readTimeRange(query.scheduledTimestamp)),
    }),
    coachControllerGetCoachById: ({ path }) => ({ coach: found(coaches.find(path.identifier)) }),
    operatingFerryControllerGetFerryById: ({ path }) => ({ ferry: found(ferries.find(path.identifier)) }),
    transportControllerSearchCoachAndFerryTransportList: ({ body }) => searchTransport(body),
    contentfulControllerFindAllCoaches: ({ query }) => coachLists(query.lang),
    contentfulControllerFindAllFerries: ({ query }) => ferryLists(query.lang),
  },
});
