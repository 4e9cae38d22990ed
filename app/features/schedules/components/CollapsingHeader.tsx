import { GRADIENTS } from '@tarvo/ui/tokens/gradients';
import { LinearGradient } from 'expo-linear-gradient';
import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import Animated, { useAnimatedStyle } from 'react-native-reanimated';
import type { CollapsingHeaderState } from '../hooks/useCollapsingHeader';

interface CollapsingHeaderProps {
  header: CollapsingHeaderState;
  /** The height of the whole list view. */
  backgroundHeight?: number;
  children: ReactNode;
}

/**
 * Lies over the rows, which also scroll by its empty places. Its ground is the view's own gradient held still, so only
 * its contents seem to move.
 */
export function CollapsingHeader({ header, backgroundHeight, children }: CollapsingHeaderProps) {
  const { headerTranslateY, onLayout } = header;
  const sliding = useAnimatedStyle(() => ({ transform: [{ translateY: headerTranslateY.get() }] }));
  const still = useAnimatedStyle(() => ({ transform: [{ translateY: -headerTranslateY.get() }] }));

  return (
    // Not a style: a browser would not hear of it from a moving view.
    <Animated.View onLayout={onLayout} pointerEvents="box-none" style={[styles.header, sliding]}>
      <Animated.View style={[StyleSheet.absoluteFill, styles.ground, still]}>
        <LinearGradient colors={GRADIENTS.defaultBackgroundGradient} style={{ height: backgroundHeight }} />
      </Animated.View>
      {children}
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  header: { position: 'absolute', top: 0, right: 0, left: 0, overflow: 'hidden' },
  ground: { pointerEvents: 'none' },
});
