/*
 * Shows a row of recommendation cards. Items without details are dropped, the rest is cut to a
 * maximum, and a "view more" entry may follow. CarouselList calls renderEntry for each entry,
 * which turns the item into plain card content and wires its press to open. While loading,
 * placeholder items take the place of the real ones. Analytics calls depend on isFromContentful.
 */
import { useLogPageEvent, useTrackingHelper } from '@tarvo/core/analytics/useTrackingHelper';
import type { RecommendationItem } from '@tarvo/core/domains/home/recommendations/recommendationItem';
import type { RecommendationList } from '@tarvo/core/domains/home/recommendations/recommendationList';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useRecommandationItemInfo } from '../../hooks/recommendations/useRecommandationItemInfo';
import { CarouselList, type CarouselListProps } from '../CarouselList/CarouselList';
import { CARD_WIDTH, type CardLook, RecommendationCarouselItem } from './RecommendationCarouselItem';

/**
 * A marker and not a recommendation: renderEntry recognizes it by object identity, so it must be
 * passed on uncopied.
 */
const VIEW_MORE: RecommendationItem = { identifier: '__view_more_footer' };
/**
 * Three placeholders, each with its own identifier.
 */
const SKELETONS: RecommendationItem[] = [0, 1, 2].map((position) => ({
  identifier: `__skeleton_${position}`,
}));
/** Keeps the cards' shadow and top margin from being cut. */
const ROW_SLACK = 8;

/**
 * Leaves out what the carousel works out itself, so that callers cannot set it.
 */
type RowProps = Omit<CarouselListProps<RecommendationItem>, 'items' | 'renderItem' | 'flatListHeight'>;

interface RecommendationCarouselProps extends CardLook, RowProps {
  recommendations: RecommendationList;
  isLoading?: boolean;
  maxVisibleItems?: number;
  /** Follows the cards when there are more than are shown. */
  viewMoreButton?: ReactNode;
  /** Leaves out the items that have no title. */
  filterByCarouselTitle?: boolean;
  /**
   * Replaces the usual opening of the item; a press is still logged for the content's own cards.
   */
  onItemPress?(item: RecommendationItem, position: number): void;
  /** Only the content's own cards are reported to analytics. */
  isFromContentful?: boolean;
  trackPage?: string;
  isMaintenanceEnabled?: boolean;
  /**
   * Positions count within the cards shown, after filtering, not within the original list.
   */
  hotIconsIndex?: number[];
}

export function RecommendationCarousel(props: RecommendationCarouselProps) {
  const {
    recommendations,
    isLoading,
    maxVisibleItems = 5,
    viewMoreButton,
    isFromContentful,
    trackPage,
  } = props;
  // Resolved here because both the row and the cards need them: a height of 215 makes the list 223
  // high.
  const { cardWidth = CARD_WIDTH, cardHeight = 215 } = props;
  const { getDetails, getTitle, getDescription, getImage, onPress } = useRecommandationItemInfo();
  const { logItemClick } = useTrackingHelper();

  const candidates = recommendations.items.filter(
    (item) => getDetails(item).length > 0 && (!props.filterByCarouselTitle || getTitle(item) !== ''),
  );
  const shown = candidates.slice(0, maxVisibleItems);
  // With a maximum of 5, seven candidates give five cards and the button, while exactly five give
  // no button. Items dropped by the filter do not count.
  const entries = viewMoreButton && candidates.length > shown.length ? [...shown, VIEW_MORE] : shown;

  // Hooks must run on every render, so the page name is made conditional and not the call.
  useLogPageEvent({
    pageName: isFromContentful ? trackPage : undefined,
    firebase: {
      eventType: 'shown',
      eventParams: { items_identifiers: shown.map((item) => item.identifier).join(',') },
    },
  });

  function open(item: RecommendationItem, position: number) {
    // The default opening is not awaited, so the log entry below does not wait for it to finish.
    if (props.onItemPress) props.onItemPress(item, position);
    else void onPress(item, trackPage, props.isMaintenanceEnabled);

    if (!isFromContentful) return;
    const eventParams = { item_identifier: item.identifier };
    logItemClick({ firebase: { clickEventName: `${trackPage}ItemClick`, eventType: 'tap', eventParams } });
  }

  function renderEntry(position: number, item: RecommendationItem) {
    if (item === VIEW_MORE) return <View style={styles.viewMore}>{viewMoreButton}</View>;
    // getImage supplies the source and the isLogoFallback flag that the card expects.
    const content = {
      type: item.type,
      title: getTitle(item),
      description: getDescription(item),
      ...getImage(item),
    };
    // The whole props object serves as the look, with the height filled in so that the card and
    // the list agree. Missing content is what switches a card to its skeleton.
    return (
      <RecommendationCarouselItem
        look={{ ...props, cardHeight }}
        content={isLoading ? undefined : content}
        hasHotIcon={props.hotIconsIndex?.includes(position)}
        onPress={() => open(item, position)}
      />
    );
  }

  // The computed props come after the spread so that they replace the caller's values, such as an
  // undefined cardWidth.
  return (
    <CarouselList
      {...props}
      items={isLoading ? SKELETONS : entries}
      renderItem={renderEntry}
      cardWidth={cardWidth}
      flatListHeight={cardHeight + ROW_SLACK}
    />
  );
}

const styles = StyleSheet.create({ viewMore: { height: 220, justifyContent: 'center' } });
