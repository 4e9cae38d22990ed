/*
 * Lays out the home screen and owns the data its sections share: the inbox, the tracked flights,
 * the throttled navigation and the scroll position. The first render draws the sections; an effect
 * then mounts HomeWork, which does the background work and receives the refetch of the tracked
 * flights. Sections get their data and press handlers as props, so that one bookmark query serves
 * the flight cards, the route suggestion, the persona defaults and the recommendations.
 */
import { useIsFocused } from '@react-navigation/native';
import { useLogPageEvent } from '@tarvo/core/analytics/useTrackingHelper';
import { useClock } from '@tarvo/core/dates/useClock';
import { isTimeToPlanRoute } from '@tarvo/core/domains/bookmarks/departureNotices';
import { useFlightBookmarks } from '@tarvo/core/domains/bookmarks/useFlightBookmarks';
import type { ScreenProps } from '@tarvo/core/navigation/routes';
import { useThrottledNavigation } from '@tarvo/core/navigation/useThrottledNavigation';
import { tabBarHeightAtom } from '@tarvo/ui/molecules/TabBar/tabBarHeightAtom';
import { TEST_IDS } from '@tarvo/ui/testIds';
import { SPACINGS } from '@tarvo/ui/tokens/spacings';
import { useAtomValue } from 'jotai';
import { useEffect, useState } from 'react';
import { ScrollView } from 'react-native';
import { ExploreAirportRoute } from '../../components/ExploreAirportRoute';
import { FlightSearch } from '../../components/FlightSearch';
import { GeneralFeedback } from '../../components/GeneralFeedback';
import { HomeHeader } from '../../components/HomeHeader/HomeHeader';
import { useHomeScreenInbox } from '../../hooks/useHomeScreenInbox';
import { useInboxRefresh } from '../../hooks/useInboxRefresh';
import { usePersonaDefaults } from '../../hooks/usePersonaDefaults';
import { AnnouncementSection } from './AnnouncementSection';
import { ExperienceSection } from './ExperienceSection';
import { HomeBackground } from './HomeBackground';
import { HomeWork } from './HomeWork';
import { QuickLinkSection, WhatsNewSection } from './promotionSections';
import { TrackedFlightSection } from './TrackedFlightSection';
import { useHomeDestinations } from './useHomeDestinations';
import { useScrollToTopRequest } from './useScrollToTopRequest';

const { landingPage, trackedFlight } = TEST_IDS.homePage;
/**
 * In milliseconds. One throttled navigation is shared by all destinations of the screen, the
 * header buttons as well as the search and the carousels.
 */
const NAVIGATION_WINDOW_MS = 2000;

export function HomeScreen({ route }: ScreenProps<'Home'>) {
  const navigation = useThrottledNavigation(NAVIGATION_WINDOW_MS);
  const open = useHomeDestinations(navigation);
  const scrollView = useScrollToTopRequest(route.params?.scrollToTop);
  // Added to the padding below the scrolled content, so that the last section can be scrolled
  // clear of the tab bar.
  const tabBarHeight = useAtomValue(tabBarHeightAtom);
  const inbox = useHomeScreenInbox({ announcementsPollingInterval: 30_000 });
  // The query's own refetch on focus is off because HomeWork hands refetch to useFocusRefreshes.
  // With both on, a return to the screen could ask twice.
  const { bookmarkedFlightList, isLoading, refetch, lastFetchedAt } = useFlightBookmarks({
    autoRefetchOnFocus: false,
  });

  // Only after the first render, which its requests would hold up.
  const [isWorkDue, setIsWorkDue] = useState(false);
  // Effects run after the first render has been committed, so HomeWork mounts in a second one. The
  // empty dependency list keeps it mounted from then on, whether or not the screen has focus.
  useEffect(() => setIsWorkDue(true), []);
  // Read through the clock because the answer can turn with time alone, without any change in the
  // list. One flight that qualifies is enough. While the list is null the value is undefined, and
  // the route is not drawn.
  const showsRoute = useClock(() => bookmarkedFlightList?.some(({ flight }) => isTimeToPlanRoute(flight)));

  useInboxRefresh(inbox);
  // Needs isLoading as well, since a null list alone does not tell whether there are no tracked
  // flights or they are still to come.
  usePersonaDefaults(bookmarkedFlightList, isLoading);
  // The page name is undefined while another screen is in front and turns back to 'home' on
  // return, so the hook is given a page only while this one has focus.
  useLogPageEvent({ pageName: useIsFocused() ? 'home' : undefined, firebase: { eventType: 'screen' } });

  return (
    <HomeBackground testID={landingPage.VIEW}>
      <HomeHeader
        mailCount={inbox.unreadMessageCount}
        isRefreshingMessages={inbox.isRefreshing}
        onMapPress={open.map}
        onMailPress={open.inbox}
        onMenuPress={open.more}
      />
      <ScrollView
        ref={scrollView}
        showsVerticalScrollIndicator={false}
        contentContainerStyle={{ paddingBottom: tabBarHeight + SPACINGS.c20 }}
        testID={landingPage.SCROLL_VIEW}
      >
        <AnnouncementSection inbox={inbox} />
        <FlightSearch
          onInputPress={open.search}
          onScanPress={open.scanner}
          inputTestID={trackedFlight.SEARCH_BAR}
          scanIconTestID={trackedFlight.SCAN_ICON}
        />
        <TrackedFlightSection trackedFlights={bookmarkedFlightList} lastFetchedAt={lastFetchedAt} />
        <QuickLinkSection />
        <WhatsNewSection />
        {showsRoute && <ExploreAirportRoute />}
        <ExperienceSection trackedFlights={bookmarkedFlightList} onOpenCarousel={open.carousel} />
      </ScrollView>
      <GeneralFeedback />
      {isWorkDue && <HomeWork refetchTrackedFlights={refetch} />}
    </HomeBackground>
  );
}
