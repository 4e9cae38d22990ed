/*
 * Draws the landing page of the tag centre: a link to instructions, the member's tag address, a
 * closable announcement and the list of tags. useCentreData supplies what is shown and
 * useCentreActions what happens on a press, so the component itself holds just the state of the
 * banner. Pulling the page down calls refresh. The list sits inside Answered, which gets tagList
 * as its question, while the link, the address and the announcement stand outside it.
 */
import { FIREBASE_SCREEN_NAME_MAPPING } from '@tarvo/core/analytics/labels/tags';
import { useLogPageEvent } from '@tarvo/core/analytics/useTrackingHelper';
import { useAuth } from '@tarvo/core/auth/authContext';
import { useSprintfTranslation } from '@tarvo/core/language/useSprintfTranslation';
import { PullToRefresh } from '@tarvo/platform/pullToRefresh';
import { Typography } from '@tarvo/ui/atoms/Typography';
import { useHeaderNavigationV2 } from '@tarvo/ui/hooks/useHeaderNavigationV2';
import { usePageContainerFloatingButtonLayout } from '@tarvo/ui/hooks/usePageContainerFloatingButtonLayout';
import { Answered } from '@tarvo/ui/molecules/Answered';
import { PageContainer } from '@tarvo/ui/templates/PageContainer';
import { TEST_IDS } from '@tarvo/ui/testIds';
import { COLORS } from '@tarvo/ui/tokens/colors';
import { SPACINGS } from '@tarvo/ui/tokens/spacings';
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { CentreAnnouncement } from './CentreAnnouncement';
import { ItemLink } from './ItemLink';
import { LuggoListSection } from './LuggoListSection';
import { useCentreActions } from './useCentreActions';
import { useCentreData } from './useCentreData';

export function LuggoCenterLandingScreen() {
  const { t } = useSprintfTranslation();
  // Undefined as long as there is no profile; the address line is then left out.
  const luggoEmail = useAuth().userProfile?.luggoEmail;
  // tagList is the state of the request, for Answered, while basicTags is the list that gets
  // drawn.
  const { tagList, basicTags, announcement, isUnderMaintenance, isRefreshing, refresh } = useCentreData();
  const { goBack, openHowTo, listHandlers } = useCentreActions();
  // Closing the banner lasts as long as this screen stays mounted, since nothing stores it.
  const [isBannerOpen, setIsBannerOpen] = useState(true);
  const [contentStyle] = usePageContainerFloatingButtonLayout();

  useHeaderNavigationV2({
    headerTitle: t('luggo_list_title'),
    onHeaderLeftButtonPress: goBack,
    headerLeftButtonTestID: TEST_IDS.LuggoTrackMyBaggagePage.LUGGO_CENTER_LANDING_SCREEN.HEADER_LEFT_BUTTON,
  });
  useLogPageEvent({
    pageName: 'luggoProOnboardingScreen',
    firebase: {
      eventType: 'screen',
      eventParams: { screen_name: FIREBASE_SCREEN_NAME_MAPPING.luggoProCenterSubmenu },
    },
  });

  // Boolean() keeps an empty address from becoming a bare string child of the container. The list
  // handlers are spread as one object, so a handler added in useCentreActions reaches the list
  // without a change here.
  return (
    <PageContainer
      contentContainerStyle={contentStyle}
      refreshControl={
        <PullToRefresh refreshing={isRefreshing} onRefresh={refresh} tintColor={COLORS.mediumGray} />
      }
    >
      <ItemLink
        text={t('luggo_list_button_get_luggo')}
        textVariant="button2"
        leftIcon="icTag/icTag"
        leftIconColor={COLORS.softBlack}
        rightIcon="icForwardBlue/icForwardBlue"
        onPress={openHowTo}
        style={styles.howTo}
      />
      {Boolean(luggoEmail) && (
        <Typography variant="body4" style={styles.email}>
          {t('luggo_center_email', luggoEmail)}
        </Typography>
      )}
      <CentreAnnouncement
        record={announcement}
        visible={isBannerOpen}
        onClose={() => setIsBannerOpen(false)}
      />
      <Answered by={[tagList]}>
        <LuggoListSection
          title={t('luggo_center_luggo_section_title')}
          luggos={basicTags}
          isMaintenanceEnabled={isUnderMaintenance}
          style={styles.list}
          {...listHandlers}
        />
      </Answered>
    </PageContainer>
  );
}

const styles = StyleSheet.create({
  howTo: { paddingBottom: SPACINGS.c12, borderBottomWidth: 1, borderBottomColor: COLORS.softBlack },
  email: { marginTop: SPACINGS.c20 },
  list: { marginTop: SPACINGS.c32 },
});
