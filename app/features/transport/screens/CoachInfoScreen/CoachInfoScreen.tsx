/*
 * Shows the details of one coach, opened either with its whole record or with just an id. The
 * record is looked for among the stored coaches, then in the route's params, and is requested from
 * the server only if neither has it. The card, the facts, the page event and the shared text all
 * read that single result.
 */
import { coachControllerGetCoachByIdOptions } from '@tarvo/api/queries';
import { useLogTap } from '@tarvo/core/analytics/useLogTap';
import { useLogPageEvent } from '@tarvo/core/analytics/useTrackingHelper';
import { AIRPORT_URL } from '@tarvo/core/domains/content/airportUrl';
import { KDXMapIdentifiers } from '@tarvo/core/domains/map/identifiers';
import { coachesAtom } from '@tarvo/core/domains/schedules/coaches/coachAtoms';
import { useCoachMetaUtil } from '@tarvo/core/domains/schedules/coaches/useCoachMetaUtil';
import { usePayloadQuery } from '@tarvo/core/http/payloadHooks';
import { useSprintfTranslation } from '@tarvo/core/language/useSprintfTranslation';
import type { ScreenProps } from '@tarvo/core/navigation/routes';
import { TEST_IDS } from '@tarvo/ui/testIds';
import { useAtomValue } from 'jotai';
import { JourneyPage } from '../../components/JourneyPage';
import { LinkRow } from '../../components/LinkRow';
import { useOpenContentPage } from '../../hooks/useOpenContentPage';
import { useShowOnMap } from '../../hooks/useShowOnMap';
import { CoachCard } from './CoachCard';
import { CoachFacts, CoachTerminus, MidwayStations } from './CoachFacts';
import { COACH_PAGES } from './coachPages';

const COUNTER = KDXMapIdentifiers.mainlandCoachesServiceCounter;

export function CoachInfoScreen({ route }: ScreenProps<'CoachInfoScreen'>) {
  const { t } = useSprintfTranslation();
  const logTap = useLogTap();
  const showOnMap = useShowOnMap();
  const openContentPage = useOpenContentPage();
  const { getCoachCityName } = useCoachMetaUtil();

  // A link gives only the id.
  const given = route.params?.coachInfo;
  // Compares each record's own id and does not rely on the keys of the map.
  const stored = Object.values(useAtomValue(coachesAtom).idMap ?? {}).find(({ id }) => id === given?.id);
  // The routeCode tells a full record from a bare id: { id: 'x' } fails the test, leaves this
  // undefined and so lets the query run.
  const held = stored ?? (given && 'routeCode' in given ? given : undefined);
  // Hooks must run on every render, so the options are built even without params. The enabled flag
  // then keeps the query from fetching with the fallback identifier.
  const [answer, query] = usePayloadQuery({
    ...coachControllerGetCoachByIdOptions({ path: { identifier: given?.id ?? '' } }),
    enabled: Boolean(given && !held),
  });
  const coach = held ?? answer?.coach;
  const eventParams = { operatingAgent: coach?.operatingAgent, scheduledDate: coach?.displayDate };
  // The page name stays undefined until there is a coach, because the event's parameters are taken
  // from the record.
  useLogPageEvent({ pageName: coach && 'coachDetail', firebase: { eventType: 'screen', eventParams } });

  // Leaves before logging when there is no coach, so a tap is logged only together with a message
  // to share. The message takes the route code, the departure city, the arrival city and the link,
  // in that order.
  function describeForSharing() {
    if (!coach) return undefined;
    logTap('coachDetailShare', eventParams);
    const link = `${AIRPORT_URL}/apps/coachDetails?coach=${coach.id}&time=${coach.scheduledTimestamp}`;
    const cities = [coach.departureCity, coach.arrivalCity].map(getCoachCityName);
    const message = t('coach_details_share_message', coach.routeCode, ...cities, link);
    return { message, title: 'Coach Information' };
  }

  // The data is set after the spread so that a stored or passed coach replaces the empty result of
  // a disabled query. The terminus row also appears while the coach is still unknown, since a
  // missing arrival flag counts as not arriving.
  return (
    <JourneyPage
      journey={{ ...query, data: coach }}
      list="CoachListScreen"
      card={<CoachCard coachInfo={coach} onLocationPress={() => showOnMap(COUNTER, 'coachDetailDesk')} />}
      testIDs={TEST_IDS.transportListViewPage.coachInfoScreen}
      onShare={describeForSharing}
    >
      {!coach?.arrival && <CoachTerminus onMapPress={() => showOnMap(COUNTER, 'coachDetailTerminal')} />}
      <CoachFacts coach={coach} />
      {coach?.stations && <MidwayStations stops={coach.stations.stops} />}
      {COACH_PAGES.map(({ pageId, buttonText, testID, withoutTitleParam }) => (
        <LinkRow
          key={pageId}
          text={t(buttonText)}
          variant="button2"
          testID={testID}
          onPress={() => openContentPage(withoutTitleParam ? { pageId } : { pageId, title: t(buttonText) })}
        />
      ))}
    </JourneyPage>
  );
}
