/*
 * Folds its children open and shut inside an animated frame. The content reports its height
 * through `onContentLayout`, and screen readers lose it as soon as `isExpanded` turns false.
 */
import type { PropsWithChildren } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import Animated from 'react-native-reanimated';
import { useFold } from '../hooks/useFold';
import { useLingeringFlag } from '../hooks/useLingeringFlag';

interface ExpandableViewProps extends PropsWithChildren {
  isExpanded: boolean;
  animationDuration?: number;
  /** Whether what is expanded when it first shows stands there at once, without unfolding. */
  standsAtOnce?: boolean;
  contentContainerStyle?: StyleProp<ViewStyle>;
}

export function ExpandableView({
  isExpanded,
  animationDuration = 300,
  standsAtOnce,
  contentContainerStyle,
  children,
}: ExpandableViewProps) {
  // Measured on a plain wrapper, so that margins in `contentContainerStyle` count towards the
  // height. Both hooks get the same duration, which keeps the folding and the content's stay in
  // step.
  const { frameStyle, onContentLayout } = useFold(isExpanded, animationDuration, standsAtOnce);
  const hasContent = useLingeringFlag(isExpanded, animationDuration);

  return (
    <Animated.View aria-hidden={!isExpanded} style={frameStyle}>
      {hasContent && (
        <View onLayout={onContentLayout}>
          <View style={contentContainerStyle}>{children}</View>
        </View>
      )}
    </Animated.View>
  );
}
