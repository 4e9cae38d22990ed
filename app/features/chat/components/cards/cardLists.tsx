/*
 * Lays out the cards of one chat message as a horizontal list, with one component for flights and
 * one for facilities. Each gets its array of cards first and lets `rowOf` derive the shared list
 * props from it, then adds its own keys and renderer.
 */
import { useMixedFacilityCardData } from '@tarvo/core/domains/chat/cards/useMixedFacilityCardData';
import type { ChatRoomMessage } from '@tarvo/core/domains/chat/messages/chatRoomMessage';
import { HorizontalCardList } from '@tarvo/ui/molecules/HorizontalCardList';
import { SPACINGS } from '@tarvo/ui/tokens/spacings';
import { StyleSheet } from 'react-native';
import { AVATAR_WIDTH } from '../BotAvatarRow';
import { GenericFacilityCard } from './GenericFacilityCard';
import { GenericFlightCard } from './GenericFlightCard';

interface CardListProps {
  item: ChatRoomMessage;
  shouldShowChatbotAvatar: boolean;
  setParentScrollEnabled(isEnabled: boolean): void;
}

/** Cards without an avatar start where the bubbles do. */
const rowOf = <Card,>(cards: Card[], { shouldShowChatbotAvatar, setParentScrollEnabled }: CardListProps) => ({
  data: cards,
  scrollEnabled: cards.length > 1,
  setParentScrollEnabled,
  contentContainerStyle: [styles.cards, !shouldShowChatbotAvatar && styles.indented],
});

/**
 * A message without `elements` gives an empty list. The index in the key keeps a flight that
 * occurs twice apart: `F1::0` and `F1::1`.
 */
export function FlightCardList(props: CardListProps) {
  return (
    <HorizontalCardList
      {...rowOf(props.item.elements ?? [], props)}
      keyExtractor={(flight, index) => `${flight.flight_id}::${index}`}
      renderItem={({ item }) => <GenericFlightCard flightInfo={item} />}
    />
  );
}

/**
 * The number of rows decides two things at once. A single row does not scroll and its card may be
 * low, while two rows scroll and both cards get the full minimum height.
 */
export function FacilityCardList(props: CardListProps) {
  const rows = useMixedFacilityCardData(props.item);
  return (
    <HorizontalCardList
      {...rowOf(rows, props)}
      showsHorizontalScrollIndicator={false}
      keyExtractor={(row, index) => `${row.title}::${row.locationId}::${index}`}
      renderItem={({ item }) => <GenericFacilityCard row={item} isSingleCard={rows.length === 1} />}
    />
  );
}

/**
 * The room of one avatar on the right is there with or without an avatar; only the left padding
 * depends on it.
 */
const styles = StyleSheet.create({
  cards: { gap: 0, paddingRight: AVATAR_WIDTH },
  indented: { paddingLeft: SPACINGS.c10 + AVATAR_WIDTH },
});
