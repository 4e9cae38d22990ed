/*
 * Shows the detail page of one tag, using the record passed in the route and the one useTagDetail
 * returns for its id. The detail object is handed on to the name hook, the arrival history and the
 * sheets, and its reload is what a pull to refresh runs. Where the loaded tag is undefined, the
 * route's record stands in, so the action row, the sheets and the tap logging have a tag to work
 * with. The rows open sheets through one shared useSheets state, which DetailSheets receives as
 * well.
 */
import { FIREBASE_SCREEN_NAME_MAPPING } from '@tarvo/core/analytics/labels/tags';
import { useLogTap } from '@tarvo/core/analytics/useLogTap';
import { useLogPageEvent } from '@tarvo/core/analytics/useTrackingHelper';
import { isTagLinked } from '@tarvo/core/domains/tags/linkStatus';
import { useSprintfTranslation } from '@tarvo/core/language/useSprintfTranslation';
import type { RouteParams } from '@tarvo/core/navigation/routes';
import { useTypedNavigation } from '@tarvo/core/navigation/useTypedNavigation';
import { PullToRefresh } from '@tarvo/platform/pullToRefresh';
import { useBottomClearance } from '@tarvo/ui/hooks/useBottomClearance';
import { useHeaderNavigationV2 } from '@tarvo/ui/hooks/useHeaderNavigationV2';
import { Answered } from '@tarvo/ui/molecules/Answered';
import { PageContainer } from '@tarvo/ui/templates/PageContainer';
import { TEST_IDS } from '@tarvo/ui/testIds';
import { COLORS } from '@tarvo/ui/tokens/colors';
import { useSheets } from '../../hooks/useSheets';
import { ActionRow } from './ActionRow';
import { BatteryWarning } from './BatteryWarning';
import { DetailSheets } from './DetailSheets';
import { ArrivalStatus } from './history/ArrivalStatus';
import { TagRow } from './TagRow';
import { useDetailTaps } from './useDetailTaps';
import { useLeaveOnceGone } from './useLeaveOnceGone';
import { useTagDetail } from './useTagDetail';
import type { DetailSheet } from './useTagEndings';
import { useTagName } from './useTagName';

export function LuggoDetailScreen({ route }: { route: { params: RouteParams['LuggoDetailScreen'] } }) {
  const { luggo } = route.params;
  const { t } = useSprintfTranslation();
  const navigation = useTypedNavigation();
  const logTap = useLogTap();
  const detail = useTagDetail(luggo.id);
  const { tag, linkedFlight } = detail;
  const name = useTagName(luggo, detail);
  const sheets = useSheets<DetailSheet>();
  // The logger chooses its event from the model of the tag it is given, so it is made again on
  // each render: from the route's record at first, then from the loaded tag once there is one.
  const logControl = useDetailTaps(tag ?? luggo);
  const clearance = useBottomClearance();
  useLeaveOnceGone(luggo, detail.isGone);

  // Logs how the screen is left, then goes back. The arrival-status event needs a linked tag and
  // its flight, because it reports that flight's number and date. A linked tag whose flight is
  // undefined therefore takes the else branch and sends the plain close event with the tag id.
  function goBack() {
    if (tag && isTagLinked(tag) && linkedFlight) {
      logTap('luggoProLinkFlightBaggageArrivalStatusCloseScreenTap', {
        screen_name: FIREBASE_SCREEN_NAME_MAPPING.baggageArrivalStatus,
        flight: linkedFlight.iataOperatingAirlineFlightNumber,
        date: linkedFlight.scheduledDate,
      });
    } else logTap('luggoDetailDetailScreenCloseTap', { tagid: luggo.id });
    navigation.goBack();
  }

  useHeaderNavigationV2({
    headerTitle: name.headerTitle,
    headerLeftButtonTestID: TEST_IDS.LuggoTrackMyBaggagePage.luggoDetailScreen.HEADER_LEFT_BUTTON,
    onHeaderLeftButtonPress: goBack,
    headerRightButtonIcon: 'icDotMore/icDotMore',
    headerRightButtonLabel: t('luggo_more_options_label'),
    onHeaderRightButtonPress: () => sheets.open('options'),
  });
  useLogPageEvent({
    pageName: 'luggoDetail',
    firebase: { eventType: 'screen', eventParams: { tagid: luggo.id } },
  });

  return (
    <PageContainer
      contentContainerStyle={{ paddingBottom: clearance }}
      refreshControl={
        <PullToRefresh
          refreshing={detail.refreshing}
          onRefresh={detail.reload}
          tintColor={COLORS.mediumGray}
        />
      }
    >
      <Answered by={[detail.tagQuery]}>
        <BatteryWarning level={tag?.battery?.level} />
        {tag && (
          <TagRow tag={tag} name={name} logControl={logControl} onInfoPress={() => sheets.open('idHelp')} />
        )}
        <ActionRow tag={tag ?? luggo} logControl={logControl} openSheet={sheets.open} />
        <ArrivalStatus detail={detail} onFilterPress={() => logControl('filter')} />
      </Answered>
      <DetailSheets tag={tag ?? luggo} name={name.text} detail={detail} sheets={sheets} />
    </PageContainer>
  );
}
