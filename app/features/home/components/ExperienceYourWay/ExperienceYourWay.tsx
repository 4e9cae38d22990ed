/*
 * Combines two pages under one heading: a carousel of recommended picks and the persona page. What
 * data is available decides which pages exist and whether tabs are offered, and the chosen tab
 * decides which page is visible. The other is hidden by style, not removed. Persona links and the
 * flight flag pass straight through to the persona page.
 */
import type { ContentfulPersonaData } from '@tarvo/api/records';
import { initConfigAtom } from '@tarvo/core/domains/content/config/initConfigAtom';
import type { RecommendationList } from '@tarvo/core/domains/home/recommendations/recommendationList';
import { useSprintfTranslation } from '@tarvo/core/language/useSprintfTranslation';
import { Typography } from '@tarvo/ui/atoms/Typography';
import { UnderlineTabBar } from '@tarvo/ui/molecules/UnderlineTabBar';
import { RecommendationCarousel } from '@tarvo/ui/organisms/RecommendationCarousel/RecommendationCarousel';
import { TEST_IDS } from '@tarvo/ui/testIds';
import { COLORS } from '@tarvo/ui/tokens/colors';
import { SPACINGS } from '@tarvo/ui/tokens/spacings';
import { useAtomValue } from 'jotai';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { PersonaLinks } from './PersonaCarouselList';
import { PersonaPage } from './PersonaPage';

const IDS = TEST_IDS.hotPickPage.experienceYourWay;
const TABS = [
  { value: 'hotPicks', label: 'dashboard_hot_picks', testID: IDS.HOT_PICKS_TAB },
  { value: 'personalization', label: 'dashboard_personalization_header', testID: IDS.PERSONALIZATION_TAB },
] as const;

interface ExperienceYourWayProps extends PersonaLinks {
  personaData: ContentfulPersonaData;
  hotPicksData: RecommendationList;
  isHotPicksLoading: boolean;
  isFromContentful: boolean;
  isMaintenanceEnabled: boolean;
  isBookmarkedFlight: boolean;
}

export function ExperienceYourWay(props: ExperienceYourWayProps) {
  // What is left in personaProps is the two link callbacks and isBookmarkedFlight, which
  // PersonaPage takes as they are. A prop added to the interface lands there too unless it is
  // named here.
  const {
    personaData,
    hotPicksData,
    isHotPicksLoading,
    isFromContentful,
    isMaintenanceEnabled,
    ...personaProps
  } = props;
  const { t } = useSprintfTranslation();
  const { topPicksForYou, hotIconsIndex } = useAtomValue(initConfigAtom);
  const [tab, setTab] = useState<(typeof TABS)[number]>(TABS[0]);

  const personas = personaData.personaList ?? [];
  const hasPicks = hotPicksData.items.length > 0;
  // Loading counts as having a page, so the carousel can show its loading state before there are
  // items. A missing topPicksForYou setting counts as not hidden.
  const hasPicksPage = !topPicksForYou?.isHidden && (hasPicks || isHotPicksLoading);
  // Tabs need content on both sides. While the picks are loading with no items yet, the picks page
  // shows without tabs.
  const hasTabs = hasPicksPage && hasPicks && personas.length > 0;
  // The stored tab may outlive its data: if the personas become empty, this turns false and the
  // picks page, if there is one, returns.
  const isPersonaTab = tab.value === 'personalization' && personas.length > 0;

  // With no picks page, the persona page is visible whatever the tab says. Its menu still depends
  // on the tab, so it is absent while the stored tab is the initial one.
  return (
    <View>
      <Typography role="heading" variant="header3White" style={styles.title}>
        {t('dashboard_explore_zumo')}
      </Typography>
      <UnderlineTabBar
        tabItems={hasTabs ? TABS : []}
        selectedTab={hasTabs ? tab : undefined}
        onChange={(chosen) => chosen && setTab(chosen)}
        underlineColor={COLORS.white}
        textStyles={styles.tabText}
        focusedTextStyles={styles.focusedTabText}
        containerStyles={styles.tabs}
      />
      {/* Both pages stay mounted, so that each keeps its scroll position and its menu. */}
      {hasPicksPage && (
        <View style={[styles.picks, isPersonaTab && styles.hidden]}>
          <RecommendationCarousel
            recommendations={hotPicksData}
            isLoading={isHotPicksLoading}
            isFromContentful={isFromContentful}
            isMaintenanceEnabled={isMaintenanceEnabled}
            maxVisibleItems={10}
            cardHeight={224}
            itemTitleContainerStyle={styles.pickTexts}
            hotIconsIndex={hotIconsIndex}
            hidePillButton
            isMonotoneSwitchEnable
            trackPage="homeHotPickList"
          />
        </View>
      )}
      <View style={hasPicksPage && !isPersonaTab && styles.hidden}>
        <PersonaPage {...personaProps} personas={personas} hasMenu={isPersonaTab} />
      </View>
    </View>
  );
}

/**
 * The minimum height of the picks keeps at least 270 points while the carousel has little or
 * nothing to draw.
 */
const styles = StyleSheet.create({
  title: { paddingHorizontal: SPACINGS.c20 },
  tabs: {
    justifyContent: 'flex-start',
    gap: SPACINGS.c24,
    marginHorizontal: SPACINGS.c20,
    marginTop: SPACINGS.c12,
    marginBottom: SPACINGS.c15,
  },
  tabText: { color: COLORS.white80 },
  focusedTabText: { color: COLORS.white },
  picks: { minHeight: 270 },
  pickTexts: { height: 85 },
  hidden: { display: 'none' },
});
