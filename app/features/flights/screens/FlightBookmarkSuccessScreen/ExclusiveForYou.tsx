/*
 * Shows a titled carousel of recommendations chosen with the help of the given flight, or nothing
 * at all during maintenance. One hook supplies the title, the items, the link for more and the
 * flags that steer the rest. The heading offers a button to see more only when there are more
 * items than the carousel may show.
 */
import type { OperatingFlightSegment } from '@tarvo/api/records';
import { useLogTap } from '@tarvo/core/analytics/useLogTap';
import { useExclusiveForYouList } from '@tarvo/core/domains/home/recommendations/useExclusiveForYouList';
import { useSprintfTranslation } from '@tarvo/core/language/useSprintfTranslation';
import { IconButton } from '@tarvo/ui/atoms/IconButton';
import { Typography } from '@tarvo/ui/atoms/Typography';
import { useInAppBrowser } from '@tarvo/ui/organisms/InAppBrowserModal/useInAppBrowser';
import { RecommendationCarousel } from '@tarvo/ui/organisms/RecommendationCarousel/RecommendationCarousel';
import { SPACINGS } from '@tarvo/ui/tokens/spacings';
import { StyleSheet, View } from 'react-native';

/**
 * Serves both as the carousel's limit and as the threshold for the button, so that the two can't
 * drift apart. Five items show no button; six do.
 */
const MAX_CARDS = 5;

export function ExclusiveForYou({ flight }: { flight?: OperatingFlightSegment }) {
  const { t } = useSprintfTranslation();
  const logTap = useLogTap();
  const openInAppBrowser = useInAppBrowser();
  const { exclusiveForYouData, isMaintenanceEnabled, isLoading, isFromContentful } = useExclusiveForYouList(
    { enabled: false },
    flight,
  );
  const { title, items, redirectionURL } = exclusiveForYouData;
  // Has to stay below the hooks: React needs the same hooks in the same order on every render, and
  // this flag can change between renders.
  if (isMaintenanceEnabled) return null;

  function viewMore() {
    // Without a link the press does nothing, and is not logged either.
    if (!redirectionURL) return;
    // Only taps on a list that comes from Contentful are counted, and they are logged before the
    // browser opens.
    if (isFromContentful) logTap('exclusiveForYouViewMoreTap');
    openInAppBrowser({ url: redirectionURL });
  }

  return (
    <>
      <View style={styles.header}>
        <Typography role="heading" variant="header4" style={styles.title}>
          {title}
        </Typography>
        {items.length > MAX_CARDS && (
          <IconButton
            source="chevronBlueRight/chevronBlueRight"
            size={24}
            aria-label={t('control_view_more_recommendations')}
            onPress={viewMore}
          />
        )}
      </View>
      <RecommendationCarousel
        recommendations={exclusiveForYouData}
        gapWidth={16}
        cardHeight={255}
        maxVisibleItems={MAX_CARDS}
        titleVariant="header9"
        filterByCarouselTitle
        numberOfTitleLines={2}
        numberOfDescriptionLines={1}
        isLoading={isLoading}
        isFromContentful={isFromContentful}
        trackPage="ExclusiveForYouList"
        isMaintenanceEnabled={isMaintenanceEnabled}
      />
    </>
  );
}

const styles = StyleSheet.create({
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    paddingHorizontal: SPACINGS.c20,
    paddingTop: SPACINGS.c20,
    paddingBottom: SPACINGS.c10,
  },
  title: { flex: 1 },
});
