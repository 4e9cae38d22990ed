/*
 * Lists the flights that a search has found and hands the pressed one to its parent. The list is
 * scrolled to a given row once it is mounted, and again when that index changes. When there are no
 * flights, the question decides what is said: the notice of an empty result waits for an answer,
 * with a spinner while it loads.
 */
import { formatFlightDirection } from '@tarvo/core/domains/tags/flightSearch';
import type { LuggoFlightSearchRow } from '@tarvo/core/domains/tags/flightSearchRows';
import type { Question } from '@tarvo/core/http/question';
import { useSprintfTranslation } from '@tarvo/core/language/useSprintfTranslation';
import { keyboard } from '@tarvo/platform/keyboard';
import { ImageWithFallback } from '@tarvo/ui/atoms/ImageWithFallback';
import { LoadingSpinner } from '@tarvo/ui/atoms/LoadingSpinner';
import { Touchable } from '@tarvo/ui/atoms/Touchable';
import { Typography } from '@tarvo/ui/atoms/Typography';
import { Answered } from '@tarvo/ui/molecules/Answered';
import { FixedRowList, type FixedRowListHandle } from '@tarvo/ui/molecules/FixedRowList';
import { TEST_IDS } from '@tarvo/ui/testIds';
import { COLORS } from '@tarvo/ui/tokens/colors';
import { SPACINGS } from '@tarvo/ui/tokens/spacings';
import { useEffect, useRef } from 'react';
import { StyleSheet } from 'react-native';

/**
 * The row's style, the list's heights and the draw distance share this number. Were style and
 * heights to differ, the jump would miss its row: row 10 is expected at 10 × 44 = 440.
 */
const ITEM_HEIGHT = 44;
/**
 * Five rows, or 220, on top of the visible part.
 */
const DRAW_DISTANCE = 5 * ITEM_HEIGHT;

interface FlightListProps {
  flights: LuggoFlightSearchRow[];
  /** Without its answer, nobody knows that there is no such flight. */
  question: Question;
  initialScrollIndex: number;
  onItemPress(flight: LuggoFlightSearchRow): void;
}

export function FlightList({ flights, question, initialScrollIndex, onItemPress }: FlightListProps) {
  const { t } = useSprintfTranslation();
  const list = useRef<FixedRowListHandle>(null);

  // The jump waits for a timer rather than running within the effect, and the cleanup takes back
  // one that is no longer wanted. With no flights there is no list, so `current` is null and
  // nothing moves.
  useEffect(() => {
    const timer = setTimeout(() => list.current?.scrollToIndex(initialScrollIndex, 0));
    return () => clearTimeout(timer);
  }, [initialScrollIndex]);

  // Stands below the hooks, which have to run in the same order on every draw.
  if (flights.length === 0)
    return (
      <Answered by={[question]} loading={<LoadingSpinner size={70} />}>
        <Typography variant="button4">{t('generic_search_empty_results')}</Typography>
      </Answered>
    );
  return (
    <FixedRowList
      ref={list}
      rows={flights}
      idOf={({ flightId }) => flightId}
      heightOf={() => ITEM_HEIGHT}
      estimatedRowHeight={ITEM_HEIGHT}
      drawDistance={DRAW_DISTANCE}
      renderRow={(flight, index) => <FlightListItem flight={flight} index={index} onPress={onItemPress} />}
      // Not `keyboardDismissMode`: in a browser that takes the jump for a drag, in the middle of a word.
      onScrollBeginDrag={keyboard.dismiss}
      keyboardShouldPersistTaps="handled"
      style={styles.list}
    />
  );
}

/**
 * The height is fixed, so a long place is cut to one line instead of pushing the row open. The
 * test id carries the position in the list, not the flight.
 */
function FlightListItem({
  flight,
  index,
  onPress,
}: {
  flight: LuggoFlightSearchRow;
  index: number;
  onPress(flight: LuggoFlightSearchRow): void;
}) {
  const { t } = useSprintfTranslation();
  return (
    <Touchable
      onPress={() => onPress(flight)}
      style={styles.row}
      testID={`${TEST_IDS.LuggoTrackMyBaggagePage.luggoTrackBaggageScreen.FLIGHT_LIST_ITEM}_${index}`}
    >
      <ImageWithFallback source={flight.logoUrl ? { uri: flight.logoUrl } : undefined} size={20} />
      <Typography variant="body4" style={[styles.text, styles.number]}>
        {flight.flightNumber}
      </Typography>
      <Typography variant="body4" style={styles.text}>
        {flight.scheduledDisplayTime}
      </Typography>
      <Typography variant="body4" numberOfLines={1} style={[styles.text, styles.place]}>
        {formatFlightDirection(flight, t)}
      </Typography>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  list: { flexGrow: 0, borderRadius: 8, backgroundColor: COLORS.luggoFlightSearchSuggestionsLightGray },
  row: {
    height: ITEM_HEIGHT,
    flexDirection: 'row',
    alignItems: 'center',
    gap: SPACINGS.c10,
    paddingHorizontal: SPACINGS.c12,
  },
  text: { color: COLORS.darkGray },
  number: { minWidth: 56 },
  place: { flex: 1 },
});
