/*
 * Lays out the local transport tab: traffic conditions on top, then the list of transport choices.
 * Traffic has two ways in, a live status card that opens the map and a button that opens a content
 * page. The first depends on Google Maps being available, the second does not. Presses on either
 * go to the crash log under the same source name that is handed to ChoicesSection.
 */
import type { TrafficRouteStatuses } from '@tarvo/api/records';
import { useLogTap } from '@tarvo/core/analytics/useLogTap';
import { PAGE_IDS } from '@tarvo/core/domains/content/ids/pages';
import { useGoogleMapAvailability } from '@tarvo/core/domains/map/outdoor/GoogleMapAvailabilityProvider';
import { useSprintfTranslation } from '@tarvo/core/language/useSprintfTranslation';
import { logUserAction } from '@tarvo/core/logging/crashLog';
import { Picture } from '@tarvo/ui/atoms/Picture';
import { ShadowCard } from '@tarvo/ui/atoms/ShadowCard';
import { Touchable } from '@tarvo/ui/atoms/Touchable';
import { Typography } from '@tarvo/ui/atoms/Typography';
import { TitledSection } from '@tarvo/ui/molecules/TitledSection';
import { TEST_IDS } from '@tarvo/ui/testIds';
import { SPACINGS } from '@tarvo/ui/tokens/spacings';
import { StyleSheet } from 'react-native';
import { TabPage } from '../../components/TabPage';
import { TrafficStatusIndicator } from '../../components/TrafficStatusIndicator';
import { useOpenContentPage } from '../../hooks/useOpenContentPage';
import { useOpenTrafficMap } from '../../hooks/useOpenTrafficMap';
import { ChoicesSection } from './ChoicesSection';
import { LOCAL_CHOICES } from './transportChoices';

/**
 * A shared constant so that presses in the nested choices section are logged under the same name
 * as those made here.
 */
const SOURCE = 'LocalTransportFromToAirport';
const IDS = TEST_IDS.toFromAirportPage.landingPage;

/**
 * The statuses may be missing or null, for instance before they are known. The card is still shown
 * then, and the indicator receives an undefined condition.
 */
export function LocalTransportFromToAirport(props: { trafficRouteStatuses?: TrafficRouteStatuses | null }) {
  const { t } = useSprintfTranslation();
  // Governs the disclaimer together with the status card, because the card leads to a map that
  // needs Google Maps. The description and the button below them stay in either case, so the
  // section is never empty.
  const { isGoogleMapAvailable } = useGoogleMapAvailability();
  const logTap = useLogTap();
  const openTrafficMap = useOpenTrafficMap();
  const openContentPage = useOpenContentPage();

  // Leaves two traces: the crash log entry comes before the map opens, the analytics tap after it.
  function showTrafficMap() {
    logUserAction('Pressed traffic status button', SOURCE);
    openTrafficMap();
    logTap('trafficStatus');
  }

  // Opens a content page by its id and writes only to the crash log, with no analytics tap of its
  // own here.
  function showTrafficPage() {
    logUserAction('Pressed "Click for Transport Department website" button', SOURCE);
    openContentPage({ pageId: PAGE_IDS.LOCAL_TRANSPORT_TRAFFIC_CONDITIONS });
  }

  // The outer section spaces its children with a column gap, and the fragment adds no view of its
  // own, so disclaimer and card are spaced like the other items. When the map is unavailable both
  // vanish without leaving a gap.
  return (
    <TabPage title={t('local_transport_header')}>
      <TitledSection
        title={t('local_transport_velmora_traffic_conditions')}
        contentContainerStyle={styles.column}
      >
        {isGoogleMapAvailable && (
          <>
            <Typography variant="small3">{t('local_transport_traffic_conditions_disclaimer')}</Typography>
            <ShadowCard>
              <Touchable style={styles.row} onPress={showTrafficMap}>
                <Picture
                  name="ic_lts_traffic/ic_lts_traffic"
                  size={40}
                  testID={IDS.TRAFFIC_CONDITIONS_ICON}
                />
                <TrafficStatusIndicator condition={props.trafficRouteStatuses?.condition} />
                <Picture name="icForwardBlue/icForwardBlue" size={40} />
              </Touchable>
            </ShadowCard>
          </>
        )}
        <Typography variant="small3">
          {t('transport_to_and_from_airport_traffic_conditions_description')}
        </Typography>
        <ShadowCard>
          <Touchable style={styles.row} onPress={showTrafficPage}>
            <Picture name="icRoad/icRoad" size={40} />
            <Typography variant="button2" style={styles.fill}>
              {t('transport_to_and_from_airport_traffic_conditions_button')}
            </Typography>
          </Touchable>
        </ShadowCard>
      </TitledSection>
      <ChoicesSection choices={LOCAL_CHOICES} source={SOURCE} />
    </TabPage>
  );
}

/**
 * The row style is shared by both cards, which keeps their icons and padding aligned. In the
 * second card the text fills the width left beside the icon, so a long translation wraps instead
 * of running over the edge.
 */
const styles = StyleSheet.create({
  column: { gap: SPACINGS.c20 },
  row: { flexDirection: 'row', alignItems: 'center', gap: SPACINGS.c10, padding: SPACINGS.c10 },
  fill: { flex: 1 },
});
