import type { PropsWithChildren } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import Animated from 'react-native-reanimated';
import { useFold } from '../hooks/useFold';
import { useLingeringFlag } from '../hooks/useLingeringFlag';

interface ExpandableViewProps extends PropsWithChildren {
  isExpanded: boolean;
  animationDuration?: number;
  contentContainerStyle?: StyleProp<ViewStyle>;
}

export function ExpandableView({
  isExpanded,
  animationDuration = 300,
  contentContainerStyle,
  children,
}: ExpandableViewProps) {
  const { frameStyle, contentStyle, onContentLayout } = useFold(isExpanded, animationDuration);
  const hasContent = useLingeringFlag(isExpanded, animationDuration);

  return (
    <Animated.View aria-hidden={!isExpanded} style={frameStyle}>
      {hasContent && (
        <View onLayout={onContentLayout} style={contentStyle}>
          <View style={contentContainerStyle}>{children}</View>
        </View>
      )}
    </Animated.View>
  );
}
