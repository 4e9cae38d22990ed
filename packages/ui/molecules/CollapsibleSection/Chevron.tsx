/*
 * Turns an arrow smoothly as its section opens and closes.
 */
import { useEffect } from 'react';
import { StyleSheet } from 'react-native';
import Animated, { Easing, useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import { Picture } from '../../atoms/Picture';

const TURN = { duration: 300, easing: Easing.inOut(Easing.ease) };

export function Chevron({ isExpanded, isRightArrow }: { isExpanded: boolean; isRightArrow: boolean }) {
  const progress = useSharedValue(0);
  // Progress starts at 0, so an arrow mounted in an open section still plays the opening turn.
  useEffect(() => progress.set(withTiming(isExpanded ? 1 : 0, TURN)), [isExpanded, progress]);

  // The right arrow is the down picture turned by 270 degrees; another 90 make it point down again
  // when open. The other kind flips about its horizontal axis from down to up.
  const turned = useAnimatedStyle(() => ({
    transform: [
      isRightArrow ? { rotate: `${progress.get() * 90}deg` } : { rotateX: `${progress.get() * 180}deg` },
    ],
  }));

  return (
    <Animated.View style={turned}>
      <Picture name="icChevronDown/icChevronDown" style={isRightArrow && styles.pointingRight} />
    </Animated.View>
  );
}

const styles = StyleSheet.create({ pointingRight: { transform: [{ rotate: '270deg' }] } });
