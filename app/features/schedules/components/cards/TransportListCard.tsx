/*
 * Draws the frame of a flight, coach or ferry card and decides whether it can be pressed. A
 * skeleton and a VOTA card are plain views; any other card is a button that opens the detail
 * screen, with the track button laid beside it. Both forms share one frame, whose least height
 * comes from the card's kind.
 */
import { COLORS } from '@tarvo/ui/tokens/colors';
import { shadow } from '@tarvo/ui/tokens/shadow';
import { SPACINGS } from '@tarvo/ui/tokens/spacings';
import { Pressable, StyleSheet, View } from 'react-native';
import {
  DEFAULT_FLIGHT_CARD_HEIGHT,
  DEFAULT_TRANSPORT_CARD_HEIGHT,
  LIST_CARD_PADDING_TOP,
  VERTICAL_DATE_FLIGHT_CARD_HEIGHT,
  VOTA_MODE_FLIGHT_CARD_HEIGHT,
} from '../listMeasures';
import { CardContent } from './CardContent';
import { CardSkeleton } from './CardSkeleton';
import { CardTrackButton } from './CardTrackButton';
import type { TransportListCardProps } from './cardProps';
import { useOpenDetail } from './useOpenDetail';

/** Long enough that the start of a scroll does not light the card up. */
const PRESS_IN_DELAY_MS = 200;

export function cardHeight(card: Pick<TransportListCardProps, 'type' | 'isTimeVertical' | 'isVOTAMode'>) {
  // A fallback card writes date and time on one line, so it never needs the taller form.
  if (card.isVOTAMode) return VOTA_MODE_FLIGHT_CARD_HEIGHT;
  // This comes before the type: a flight moved to another day gets 180 rather than 160, while a
  // coach with its time on one line falls through to 130.
  if (card.isTimeVertical) return VERTICAL_DATE_FLIGHT_CARD_HEIGHT;
  return card.type === 'flight' ? DEFAULT_FLIGHT_CARD_HEIGHT : DEFAULT_TRANSPORT_CARD_HEIGHT;
}

/** One flight, coach or ferry of a list. */
export function TransportListCard(props: TransportListCardProps) {
  const { type, item, isSkeleton, isShadow, isVOTAMode, isGoBack, onPress, testID } = props;
  const openDetail = useOpenDetail();
  // It is a least height, so longer content can still stretch the card.
  const frame = [styles.card, { minHeight: cardHeight(props) }, isShadow && styles.shadowed];

  if (isSkeleton || isVOTAMode) {
    return (
      <View style={frame} testID={testID}>
        {isSkeleton ? <CardSkeleton type={type} /> : <CardContent {...props} />}
      </View>
    );
  }

  // The host's callback runs first, so it can act before the navigation. A card without an item
  // still calls it but opens nothing.
  function open() {
    onPress?.();
    if (item) openDetail(item, isGoBack);
  }

  // The track button is a sibling of the Pressable, since a Pressable is one element to screen
  // readers and would swallow a button nested in it.
  return (
    <View>
      <Pressable
        role="button"
        unstable_pressDelay={PRESS_IN_DELAY_MS}
        onPress={open}
        style={({ pressed }) => [frame, pressed && styles.pressed]}
        testID={testID}
      >
        <CardContent {...props} />
      </Pressable>
      <CardTrackButton {...props} />
    </View>
  );
}

const styles = StyleSheet.create({
  card: {
    padding: SPACINGS.c10,
    paddingTop: LIST_CARD_PADDING_TOP,
    marginBottom: SPACINGS.c10,
    borderRadius: 8,
    backgroundColor: COLORS.white,
  },
  shadowed: { boxShadow: shadow({ offset: [2, 0], opacity: 0.1, radius: 4 }) },
  pressed: { backgroundColor: COLORS.lightGrayishBlue },
});
