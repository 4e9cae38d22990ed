/*
 * Shows the tracked flights as a row of cards that snaps one card at a time, below a row for the
 * time of the last fetch and, from two flights on, a row of dots. The page that the list reports
 * becomes currentIndex, which drives the dots. When flights drop out and that page no longer
 * exists, an effect brings both the state and the list back to the last card.
 */
import type { TrackedFlightItem } from '@tarvo/core/domains/bookmarks/trackedFlights';
import { SnapList, type SnapListHandle } from '@tarvo/ui/molecules/SnapList';
import { TEST_IDS } from '@tarvo/ui/testIds';
import { useEffect, useRef, useState } from 'react';
import { useWindowDimensions, View } from 'react-native';
import { FlightCard } from '../../../flights/components/FlightCard/FlightCard';
import { LuggoLinkedFlightCard } from '../LuggoLinkedFlightCard/LuggoLinkedFlightCard';
import { AnimatedDotsCarousel } from './AnimatedDotsCarousel';
import { LastUpdatedRow } from './LastUpdatedRow';

const { getHomePageTrackedFlightCardItem } = TEST_IDS.homePage.trackedFlight;
const CARD_SHARE = 0.92;
const CARD_MARGIN = 5;

interface TrackingFlightSwiperProps {
  flightCardList: TrackedFlightItem[];
  lastFetchedAt: number | null;
  testID?: string;
}

export function TrackingFlightSwiper({ flightCardList, lastFetchedAt, testID }: TrackingFlightSwiperProps) {
  const { width } = useWindowDimensions();
  const list = useRef<SnapListHandle>(null);
  const [currentIndex, setCurrentIndex] = useState(0);
  // In a window 400 wide a card takes 368 and the snap interval is 378, margins included. The side
  // padding is then 16 - 5 = 11, so a resting card has 16 free on either side and sits centred.
  const cardWidth = width * CARD_SHARE;
  // Stays at 0 for an empty list, where length - 1 would send the effect below to page -1.
  const lastIndex = Math.max(0, flightCardList.length - 1);

  useEffect(() => {
    // With index 3 in front and three flights left, lastIndex is 2 and both state and list go to
    // 2. The next run then stops here.
    if (currentIndex <= lastIndex) return;
    setCurrentIndex(lastIndex);
    list.current?.scrollToPage(lastIndex, { animated: false });
  }, [currentIndex, lastIndex]);

  return (
    <View>
      <LastUpdatedRow lastFetchedAt={lastFetchedAt} />
      {lastIndex > 0 && <AnimatedDotsCarousel length={flightCardList.length} currentIndex={currentIndex} />}
      <SnapList
        ref={list}
        data={flightCardList}
        interval={cardWidth + 2 * CARD_MARGIN}
        isOnePagePerSwipe
        initialNumToRender={2}
        onPageChange={setCurrentIndex}
        keyExtractor={({ flight }, index) => `${flight.id}-${index}`}
        renderItem={({ item: { flight, tagId, isLinked }, index }) => (
          <View
            style={{ width: cardWidth, marginHorizontal: CARD_MARGIN }}
            testID={getHomePageTrackedFlightCardItem(index)}
          >
            {tagId ? (
              <LuggoLinkedFlightCard flightInfo={flight} tagId={tagId} isMini />
            ) : (
              <FlightCard flightInfo={flight} isLinked={isLinked} isMini />
            )}
          </View>
        )}
        contentContainerStyle={{ paddingHorizontal: (width - cardWidth) / 2 - CARD_MARGIN }}
        testID={testID}
      />
    </View>
  );
}
