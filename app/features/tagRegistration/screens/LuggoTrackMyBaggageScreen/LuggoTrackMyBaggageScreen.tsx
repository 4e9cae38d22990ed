/*
 * Shows the editable page that presents the tag models, with an announcement on top and a button
 * to reconnect an account. Page and maintenance record come from separate sources: the page
 * decides whether there is content to show, the record which product sections stay. The reconnect
 * button asks for the record once more before it navigates, and the options sheet is reachable
 * from the header in either state.
 */
import {
  FIREBASE_SCREEN_NAME_MAPPING,
  LUGGO_PRO_BUTTON_NAME_MAPPING,
} from '@tarvo/core/analytics/labels/tags';
import { useLogTap } from '@tarvo/core/analytics/useLogTap';
import { useLogPageEvent } from '@tarvo/core/analytics/useTrackingHelper';
import { useAuth } from '@tarvo/core/auth/authContext';
import { PAGE_IDS } from '@tarvo/core/domains/content/ids/pages';
import { useMetaContentfulLuggoAnnouncementAndMaintenanceQuery } from '@tarvo/core/domains/content/queries/maintenance';
import { contentfulPagesAtom } from '@tarvo/core/domains/content/stores';
import { useContentfulPageData } from '@tarvo/core/domains/content/useContentfulPageData';
import { useLuggoAnnouncementAndMaintenance } from '@tarvo/core/domains/tags/useLuggoAnnouncementAndMaintenance';
import { useSprintfTranslation } from '@tarvo/core/language/useSprintfTranslation';
import { logError } from '@tarvo/core/logging/crashLog';
import { useAlerts } from '@tarvo/core/navigation/useAlerts';
import { useTypedNavigation } from '@tarvo/core/navigation/useTypedNavigation';
import { unlessStalled } from '@tarvo/core/startup/unlessStalled';
import { LoadingSpinner } from '@tarvo/ui/atoms/LoadingSpinner';
import { useCustomBottomSheetModal } from '@tarvo/ui/hooks/useCustomBottomSheetModal';
import { useHeaderNavigationV2 } from '@tarvo/ui/hooks/useHeaderNavigationV2';
import { MissingRecord } from '@tarvo/ui/molecules/MissingRecord';
import { ContentfulPageView } from '@tarvo/ui/organisms/ContentfulPageView/ContentfulPageView';
import { useModalEffect } from '@tarvo/ui/providers/modal/modalEvents';
import { ActionPage } from '@tarvo/ui/templates/ActionPage';
import { PageContainer } from '@tarvo/ui/templates/PageContainer';
import { TEST_IDS } from '@tarvo/ui/testIds';
import { SPACINGS } from '@tarvo/ui/tokens/spacings';
import { StyleSheet, View } from 'react-native';
import { SeriesAnnouncement } from './SeriesAnnouncement';
import { SeriesOptionsSheet } from './SeriesOptionsSheet';

const IDS = TEST_IDS.LuggoTrackMyBaggagePage;
/**
 * Goes with the taps as well as the screen event, so that they are counted under the same screen.
 */
const SCREEN = { screen_name: FIREBASE_SCREEN_NAME_MAPPING.luggoSeriesScreen };

/** Introduces the two tag models. */
export function LuggoTrackMyBaggageScreen() {
  const navigation = useTypedNavigation();
  const { t } = useSprintfTranslation();
  const alerts = useAlerts();
  const logTap = useLogTap(SCREEN);
  const { isLoggedIn, userProfile } = useAuth();
  // Undefined while the page is not held. The hooks below run regardless, and only the rendering
  // branches on it.
  const page = useContentfulPageData().findPageById(PAGE_IDS.LUGGO_REGISTRATION);
  // The two flags hide sections; the record itself feeds the announcement banner.
  const [record, , isBasicDown, isProDown] = useLuggoAnnouncementAndMaintenance();
  // Only the waiting function is taken, for reconnect. What is rendered comes from the hook above.
  const [, , waitForRecord] = useMetaContentfulLuggoAnnouncementAndMaintenanceQuery();
  const [areOptionsShown, showOptions, hideOptions] = useCustomBottomSheetModal();

  useHeaderNavigationV2({
    headerTitle: page?.title ?? '',
    headerLeftButtonTestID: IDS.headerBackTestID,
    onHeaderLeftButtonPress() {
      logTap('luggoProSeriesLuggoSeriesCloseTap');
      navigation.goBack();
    },
    headerRightButtonIcon: 'icOptions/icOptions',
    onHeaderRightButtonPress: showOptions,
  });
  // Two page names are logged for one visit: a general one and one for this screen with its own
  // parameters.
  useLogPageEvent({ pageName: 'luggo', firebase: { eventType: 'screen' } });
  useLogPageEvent({ pageName: 'luggoSeriesScreen', firebase: { eventType: 'screen', eventParams: SCREEN } });
  useModalEffect({
    onClose({ InAppBrowserModal: browser }) {
      // True only if the user was logged out when the in-app browser opened and is logged in now,
      // so the login happened in between. Closing the browser in any other case leaves the user
      // here.
      if (browser && !browser.originalIsLoggedIn && isLoggedIn)
        navigation.navigate('BottomTab', { screen: 'Me' });
    },
  });

  async function reconnect() {
    // The record is awaited on press instead of taken from the render, so maintenance that began
    // since then is noticed. If the wait gives nothing, the message is undefined and reconnecting
    // goes ahead.
    const message = (await unlessStalled(waitForRecord()))?.maintenanceMessage;
    // Returns before the tap is logged, so the event counts only reconnects that really start.
    if (message) return alerts.show({ title: '', message });
    logTap('luggoProSeriesReconnectRegisteredTagsTap', {
      button_name: LUGGO_PRO_BUTTON_NAME_MAPPING.RECONNECT_LUGGO_ACCOUNT_BUTTON_NAME,
    });
    // The coordinator serves several flows; these parameters select reconnecting an account for
    // the basic model, not Pro.
    navigation.navigate('LuggoRegisterCoordinatorScreen', { isLuggoPro: false, isAccountReconnect: true });
  }

  // Built before the branch because both results need it: the header's options button is there
  // even while the page is missing.
  const options = <SeriesOptionsSheet visible={areOptionsShown} onDismiss={hideOptions} />;
  if (!page)
    return (
      <PageContainer>
        <MissingRecord kept={contentfulPagesAtom} loading={<LoadingSpinner />} />
        {options}
      </PageContainer>
    );

  // Each flag removes only its own product: with isBasicDown alone, sections with productId luggo
  // go, while luggo_pro and sections of other or no products stay. A page without sections keeps
  // undefined.
  const sections = page.sections?.filter(
    ({ productId }) => !(productId === 'luggo' && isBasicDown) && !(productId === 'luggo_pro' && isProDown),
  );
  // Offered only as long as the profile has no luggoEmail, which includes having no profile at
  // all.
  const reconnectButton = {
    children: t('luggo_introduction_reconnect_account_button'),
    // The press handler returns nothing, so a rejection has to be caught here; it is logged and
    // the user stays on the screen.
    onPress: () => void reconnect().catch(logError),
    testID: IDS.reconnectButton,
  };

  return (
    <ActionPage
      hasContentPadding={false}
      stickyHeaderIndices={[0]}
      action={userProfile?.luggoEmail ? undefined : reconnectButton}
    >
      <View>
        <SeriesAnnouncement record={record} />
      </View>
      <ContentfulPageView {...page} sections={sections} style={styles.content} />
      {options}
    </ActionPage>
  );
}

const styles = StyleSheet.create({
  content: { paddingHorizontal: SPACINGS.c20, paddingBottom: SPACINGS.c20 },
});
