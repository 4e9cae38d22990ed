/*
 * Draws the documents as overlapping cards that open with a tap and change their order by
 * dragging. The reordering hook holds the order and the slots, the auto-scroll hook moves the list
 * when a card is held near an edge, and the cards report their gestures to both through callbacks.
 * Lifting a card blocks taps and scrolling by hand; the drop allows scrolling at once and taps a
 * little later.
 */
import type { TravelDocument } from '@tarvo/wallet-core';
import { type PropsWithChildren, useCallback, useRef, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useCardSize } from '../cards/CredentialCard';
import { PAGE_MARGIN } from '../components/WalletPage';
import { SLOT_PER_CARD_HEIGHT } from './slots';
import { TravelDocumentCard } from './TravelDocumentCard';
import { useTravelDocumentsAutoScroll } from './useTravelDocumentsAutoScroll';
import { useTravelDocumentsReordering } from './useTravelDocumentsReordering';

/** A browser ends a mouse drag with a click, which is no tap. */
const DROP_GRACE_MS = 200;

interface DocumentStackProps {
  documents: TravelDocument[];
  /** Must keep its identity, or every card is drawn again. */
  onOpen(document: TravelDocument): void;
  onOrderChange(documents: TravelDocument[]): void;
}

/** The overlapping cards, scrolling together with what the caller puts below them. */
export function DocumentStack({
  documents,
  onOpen,
  onOrderChange,
  children,
}: PropsWithChildren<DocumentStackProps>) {
  const { width, height } = useCardSize();
  const order = useTravelDocumentsReordering({ initialDocuments: documents, onOrderChange });
  const { scrollViewRef, handleScroll, handleContainerLayout, handleDragPosition, handleStopAutoScroll } =
    useTravelDocumentsAutoScroll({ cardHeight: height });
  // While a card is lifted the finger moves the card and not the list. Auto-scroll goes on
  // working, as scrollTo does not depend on scrollEnabled.
  const [isLifted, setIsLifted] = useState(false);
  // The time on the performance.now clock from which taps count. It is a reference, so cards that
  // were not drawn again still read the newest value.
  const tappableFrom = useRef(0);

  // Changes only together with onOpen, because TravelDocumentCard compares onPress and redraws for
  // a new function.
  const open = useCallback(
    (document: TravelDocument) => performance.now() >= tappableFrom.current && onOpen(document),
    [onOpen],
  );

  function lift() {
    // Infinity keeps taps out for as long as the drag lasts, however long that is.
    tappableFrom.current = Number.POSITIVE_INFINITY;
    setIsLifted(true);
    order.handleDragStart();
  }

  function drop() {
    // A drop at 5000 ms lets taps through again from 5200 ms.
    tappableFrom.current = performance.now() + DROP_GRACE_MS;
    setIsLifted(false);
    order.handleDragEnd();
  }

  // The cards are positioned absolutely and give the stack no height, so it is computed: one whole
  // card plus 0.35 of a card for each further one, which makes 340 for three cards of 200. The y
  // of the layout tells auto-scroll where the stack begins in the content.
  return (
    <ScrollView
      ref={scrollViewRef}
      scrollEnabled={!isLifted}
      scrollEventThrottle={16}
      onScroll={({ nativeEvent }) => handleScroll(nativeEvent.contentOffset.y)}
      contentContainerStyle={styles.content}
    >
      <View
        style={[
          styles.stack,
          { width, height: height * (1 + SLOT_PER_CARD_HEIGHT * (order.documents.length - 1)) },
        ]}
        onLayout={({ nativeEvent }) => handleContainerLayout(nativeEvent.layout.y)}
      >
        {order.documents.map((entry) => (
          <TravelDocumentCard
            key={entry._uniqueId}
            credential={entry}
            uniqueId={entry._uniqueId}
            cardWidth={width}
            cardHeight={height}
            isDraggingEnabled={order.isDraggingEnabled}
            positions={order.positions}
            onPress={open}
            onPositionChange={order.handlePositionChange}
            onReorder={order.handleReorder}
            onDragPosition={handleDragPosition}
            onStopAutoScroll={handleStopAutoScroll}
            onDragStart={lift}
            onDragEnd={drop}
          />
        ))}
      </View>
      {children}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  // Clipped, or a lifted card and its gesture area would lengthen the page.
  content: { flexGrow: 1, gap: 16, padding: PAGE_MARGIN, overflow: 'hidden' },
  stack: { alignSelf: 'center', zIndex: 1 },
});
