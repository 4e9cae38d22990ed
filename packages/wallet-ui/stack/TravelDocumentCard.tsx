/*
 * Draws one card of the stack at its slot and lets it be tapped or dragged. The drag hook gets the
 * remaining props and returns a gesture with two styles: the outer view takes the position and the
 * scale, the inner one the area that feels the gesture. The card is memoised with its own
 * comparison, so a redraw of the stack can pass it by.
 */
import type { TravelDocument } from '@tarvo/wallet-core';
import { memo } from 'react';
import { Pressable } from 'react-native';
import { GestureDetector } from 'react-native-gesture-handler';
import Animated from 'react-native-reanimated';
import { CredentialCard } from '../cards/CredentialCard';
import { useCredentialDisplay } from '../cards/credentialDisplay';
import { getDocumentStableId } from './slots';
import {
  type DraggableCardOptions,
  useTravelDocumentsDraggableCard,
} from './useTravelDocumentsDraggableCard';

interface CardProps extends DraggableCardOptions {
  credential: TravelDocument;
  cardWidth: number;
  onPress(credential: TravelDocument): void;
}

/**
 * A change in the drag callbacks alone causes no redraw. The card then goes on calling the older
 * ones, so these must read current state from references.
 */
const REDRAWING_PROPS = ['uniqueId', 'cardHeight', 'cardWidth', 'isDraggingEnabled', 'onPress'] as const;

/**
 * Documents are compared by id, since entriesOf makes a new object even for an unchanged document.
 */
const looksTheSame = (last: CardProps, next: CardProps) =>
  REDRAWING_PROPS.every((name) => last[name] === next[name]) &&
  getDocumentStableId(last.credential) === getDocumentStableId(next.credential);

export const TravelDocumentCard = memo(function TravelDocumentCard({
  credential,
  cardWidth,
  onPress,
  ...drag
}: CardProps) {
  const { displayData } = useCredentialDisplay({ credential });
  const { gesture, animatedStyle, gestureAreaStyle } = useTravelDocumentsDraggableCard(drag);
  const size = { width: cardWidth, height: drag.cardHeight };

  return (
    <Animated.View style={[{ position: 'absolute', ...size }, animatedStyle]}>
      <GestureDetector gesture={gesture}>
        <Animated.View collapsable={false} style={gestureAreaStyle}>
          <Pressable role="button" onPress={() => onPress(credential)}>
            <CredentialCard displayData={displayData} {...size} />
          </Pressable>
        </Animated.View>
      </GestureDetector>
    </Animated.View>
  );
}, looksTheSame);
