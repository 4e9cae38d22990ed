import { Grayscale } from '@tarvo/platform/image';
import type { PropsWithChildren } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { useIsMonotone } from '../hooks/useIsMonotone';

interface GrayscaleOnConfigProps extends PropsWithChildren {
  isMonotoneSwitchEnable?: boolean;
  /** For the filter's own view, which exists only while the children are grey. */
  style?: StyleProp<ViewStyle>;
}

export function GrayscaleOnConfig({
  isMonotoneSwitchEnable = false,
  style,
  children,
}: GrayscaleOnConfigProps) {
  const isMonotone = useIsMonotone();
  return isMonotoneSwitchEnable && isMonotone ? <Grayscale style={style}>{children}</Grayscale> : children;
}
