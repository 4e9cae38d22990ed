/*
 * Moves one card with the finger and otherwise keeps it at its slot. A long press lifts the card,
 * and then the pan may start. Its updates set the card's offset and, when another slot is reached,
 * change the shared positions, to which the other cards react by springing aside. The gesture
 * steps run as worklets and reach the React side through scheduleOnRN. isDragging links the parts:
 * the pan activates only while it is true, and the reaction leaves a lifted card alone.
 */
import { useState } from 'react';
import { useWindowDimensions } from 'react-native';
import { Gesture } from 'react-native-gesture-handler';
import {
  type SharedValue,
  useAnimatedReaction,
  useAnimatedStyle,
  useSharedValue,
  withSpring,
} from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { type Positions, SLOT_PER_CARD_HEIGHT, slotAt } from './slots';
import { useDragHaptic } from './useDragHaptic';

const LIFT_DELAY_MS = 150;
const SCALE_SPRING = { damping: 15, stiffness: 150, mass: 1 };

export interface DraggableCardOptions {
  uniqueId: string;
  cardHeight: number;
  isDraggingEnabled?: boolean;
  positions: SharedValue<Positions>;
  /** Must be a worklet: it is called on the UI thread. */
  onPositionChange(id: string, slot: number): void;
  /**
   * Called after onDragEnd when a pan ends. A card that is lifted and released without a pan does
   * not call it.
   */
  onReorder(): void;
  onDragPosition?(absoluteY: number): void;
  onStopAutoScroll?(): void;
  onDragStart?(): void;
  onDragEnd?(): void;
}

export function useTravelDocumentsDraggableCard(options: DraggableCardOptions) {
  const { uniqueId, cardHeight, isDraggingEnabled = false, positions } = options;
  const { onPositionChange, onReorder, onDragPosition, onStopAutoScroll, onDragStart, onDragEnd } = options;
  const cardSpacing = SLOT_PER_CARD_HEIGHT * cardHeight;
  const triggerHaptic = useDragHaptic();
  const { height: windowHeight } = useWindowDimensions();

  const ownSlot = () => {
    'worklet';
    return positions.get()[uniqueId] ?? 0;
  };

  // Read once, for the first drawing, so the card begins at its slot instead of travelling there
  // from the top.
  const [firstSlot] = useState(ownSlot);
  const isDragging = useSharedValue(false);
  const hasPanned = useSharedValue(false);
  const offsetY = useSharedValue(firstSlot * cardSpacing);
  const startY = useSharedValue(0);
  const lastPosition = useSharedValue(firstSlot);
  const scaleX = useSharedValue(1);
  const scaleY = useSharedValue(1);

  const setLifted = (isLifted: boolean) => {
    'worklet';
    isDragging.set(isLifted);
    scaleX.set(withSpring(isLifted ? 1.03 : 1, SCALE_SPRING));
    scaleY.set(withSpring(isLifted ? 1.06 : 1, SCALE_SPRING));
  };

  // Called by both gestures; isPanning records whether the pan has taken over and will finish the
  // drag.
  const markStart = (isPanning: boolean) => {
    'worklet';
    hasPanned.set(isPanning);
    startY.set(ownSlot() * cardSpacing);
    lastPosition.set(ownSlot());
  };

  const longPress = Gesture.LongPress()
    .minDuration(LIFT_DELAY_MS)
    .onStart(() => {
      'worklet';
      if (!isDraggingEnabled) return;
      setLifted(true);
      markStart(false);
      scheduleOnRN(triggerHaptic);
      if (onDragStart) scheduleOnRN(onDragStart);
    })
    .onEnd(() => {
      'worklet';
      // Once the pan has started, its own onEnd finishes the drag. Finishing here too would report
      // the end twice.
      if (!isDragging.get() || hasPanned.get()) return;
      setLifted(false);
      if (onDragEnd) scheduleOnRN(onDragEnd);
    });

  // A move before the lift makes the pan fail, which leaves the touch to the scrolling list.
  const pan = Gesture.Pan()
    .enabled(isDraggingEnabled)
    .manualActivation(true)
    .onTouchesMove((_, manager) => {
      'worklet';
      if (isDragging.get()) manager.activate();
      else manager.fail();
    })
    .onStart(() => {
      'worklet';
      markStart(true);
    })
    .onUpdate(({ translationY, absoluteY }) => {
      'worklet';
      if (!isDragging.get()) return;
      offsetY.set(startY.get() + translationY);
      if (onDragPosition) scheduleOnRN(onDragPosition, absoluteY);
      // With cards of 200 the spacing is 70: a card from slot 1 moved down by 40 is at 110, and
      // 110 / 70 rounds to slot 2.
      const target = slotAt(offsetY.get(), cardSpacing, Object.keys(positions.get()).length);
      if (target === lastPosition.get()) return;
      onPositionChange(uniqueId, target);
      scheduleOnRN(triggerHaptic);
      lastPosition.set(target);
    })
    .onEnd(() => {
      'worklet';
      if (!isDragging.get()) return;
      if (onStopAutoScroll) scheduleOnRN(onStopAutoScroll);
      // The reaction below skips this card while it is lifted, so the drop itself has to bring it
      // to its slot.
      offsetY.set(withSpring(ownSlot() * cardSpacing));
      setLifted(false);
      if (onDragEnd) scheduleOnRN(onDragEnd);
      scheduleOnRN(onReorder);
    });

  // An id without a slot gives NaN, and the card then stays where it is.
  useAnimatedReaction(
    () => (positions.get()[uniqueId] ?? Number.NaN) * cardSpacing,
    (top, previousTop) => {
      if (!Number.isNaN(top) && top !== previousTop && !isDragging.get()) offsetY.set(withSpring(top));
    },
  );

  const animatedStyle = useAnimatedStyle(() => ({
    top: offsetY.get(),
    zIndex: isDragging.get() ? 100 : 0,
    elevation: isDragging.get() ? 8 : 2,
    transform: [{ scaleX: scaleX.get() }, { scaleY: scaleY.get() }],
  }));

  // In a browser the move that leaves a gesture's view ends the long press and never reaches the pan.
  // So the view of a lifted card grows until no move can leave it.
  const gestureAreaStyle = useAnimatedStyle(() => {
    // Margin and padding cancel each other out, so the touch area grows while the card keeps its
    // place.
    const reach = isDragging.get() ? windowHeight : 0;
    return { margin: -reach, padding: reach };
  });

  // They must run together, or the active long press would keep the pan from starting.
  return { gesture: Gesture.Simultaneous(pan, longPress), animatedStyle, gestureAreaStyle };
}
