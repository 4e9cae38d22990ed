/*
 * Shows the details of one ferry, opened either with its whole record or with just an id. A stored
 * record comes first, then one passed in the route's params, and the server is asked only when
 * both are lacking. The card, the page event, the shared text, the agent's link and the choice of
 * content pages all depend on that one record, which may still be undefined while the page is
 * drawn.
 */
import { operatingFerryControllerGetFerryByIdOptions } from '@tarvo/api/queries';
import { lookUp } from '@tarvo/core/analytics/lookUp';
import { useLogTap } from '@tarvo/core/analytics/useLogTap';
import { useLogPageEvent } from '@tarvo/core/analytics/useTrackingHelper';
import { ferriesAtom } from '@tarvo/core/domains/schedules/ferries/ferryAtoms';
import { useFerryMetaUtil } from '@tarvo/core/domains/schedules/ferries/useFerryMetaUtil';
import { usePayloadQuery } from '@tarvo/core/http/payloadHooks';
import { useSprintfTranslation } from '@tarvo/core/language/useSprintfTranslation';
import { URL_SCHEME } from '@tarvo/core/links/linkSettings';
import { openWebsite } from '@tarvo/core/links/openLinks';
import type { ScreenProps } from '@tarvo/core/navigation/routes';
import { Typography } from '@tarvo/ui/atoms/Typography';
import { TEST_IDS } from '@tarvo/ui/testIds';
import { useAtomValue } from 'jotai';
import { View } from 'react-native';
import { JourneyPage } from '../../components/JourneyPage';
import { LinkRow } from '../../components/LinkRow';
import { transportStyles } from '../../components/transportStyles';
import { useOpenContentPage } from '../../hooks/useOpenContentPage';
import { FerryCard } from './FerryCard';
import { ferryPagesOf } from './ferryPages';

const IDS = TEST_IDS.transportListViewPage.ferryInfoScreen;

export function FerryInfoScreen({ route }: ScreenProps<'FerryInfoScreen'>) {
  const { t } = useSprintfTranslation();
  const logTap = useLogTap();
  const openContentPage = useOpenContentPage();
  const { getFerryAgent, getFerryPortName } = useFerryMetaUtil();

  // A link gives only the id.
  const given = route.params?.ferryInfo;
  const stored = lookUp(useAtomValue(ferriesAtom).idMap ?? {}, given?.id ?? '');
  // The operatingAgent marks a full record: a bare { id: 'x' } lacks it, so nothing is held and
  // the query below is enabled.
  const held = stored ?? (given && 'operatingAgent' in given ? given : undefined);
  // The hook has to be called on every render, so it is switched off through enabled and not
  // skipped when a record is held or no params were given.
  const [answer, query] = usePayloadQuery({
    ...operatingFerryControllerGetFerryByIdOptions({ path: { identifier: given?.id ?? '' } }),
    enabled: Boolean(given && !held),
  });
  const ferry = held ?? answer?.ferry;
  const agent = getFerryAgent(ferry?.operatingAgent);
  const number = ferry?.operatingAgentFerryNumber;
  const eventParams = { operatingAgentFerryNumber: number, scheduledDate: ferry?.displayDate };
  useLogPageEvent({ pageName: ferry && 'ferryDetail', firebase: { eventType: 'screen', eventParams } });

  // Returns undefined before logging anything if there is no ferry yet, so no share is logged
  // without its content.
  function describeForSharing() {
    if (!ferry) return undefined;
    logTap('shipDetailShare', eventParams);
    // Carries just the id, which is the case that the query above serves.
    const link = `${URL_SCHEME}://ferryDetails?ferryID=${ferry.id}`;
    // A port without a name becomes an empty text, so the message still gets its four arguments in
    // order: number, departure port, arrival port and link.
    const ports = [ferry.departurePort, ferry.arrivalPort].map((code) => getFerryPortName(code) ?? '');
    return {
      message: t('ferry_detail_share_message', number ?? '', ...ports, link),
      title: t('ferry_detail_share_title'),
    };
  }

  // The tap is logged after the attempt to open the site has finished, so a rejected openWebsite
  // would leave it unlogged.
  async function openAgentSite() {
    await openWebsite(agent?.website);
    logTap('shipDetailAgent', { url: agent?.website });
  }

  // A held ferry replaces the query's data because it is set after the spread. Until the arrival
  // flag is known, Boolean turns undefined into false and the page for departing ferries is listed
  // first.
  return (
    <JourneyPage
      journey={{ ...query, data: ferry }}
      list="FerryListScreen"
      card={<FerryCard ferryInfo={ferry} />}
      testIDs={IDS}
      onShare={describeForSharing}
    >
      <LinkRow
        text={t('ferry_details_agent_link_title', agent?.name ?? '')}
        variant="header5"
        isActiveOpacityDisabled
        testID={IDS.FERRY_AGENT_BUTTON}
        onPress={openAgentSite}
      />
      <View style={transportStyles.infoBody}>
        <Typography role="heading" variant="header3">
          {t('ferry_details_passenger_information_header')}
        </Typography>
        <Typography variant="body1">{t('ferry_details_passenger_information_body')}</Typography>
      </View>
      {ferryPagesOf(Boolean(ferry?.arrival)).map(([pageId, buttonText, testID]) => (
        <LinkRow
          key={pageId}
          text={t(buttonText)}
          variant="header5"
          isActiveOpacityDisabled
          testID={testID}
          onPress={() => openContentPage({ pageId })}
        />
      ))}
    </JourneyPage>
  );
}
