/*
 * Fills the screen with the default gradient, taken from the monochrome set when useIsMonotone
 * says so, and pads the top by the cached safe-area inset so that the children start below it.
 */
import { useCachedSafeAreaInsets } from '@tarvo/ui/hooks/useCachedSafeAreaInsets';
import { useIsMonotone } from '@tarvo/ui/hooks/useIsMonotone';
import { GRADIENTS, MONOCHROME_GRADIENTS } from '@tarvo/ui/tokens/gradients';
import { LinearGradient } from 'expo-linear-gradient';
import type { PropsWithChildren } from 'react';

export function HomeBackground({ children, testID }: PropsWithChildren<{ testID: string }>) {
  const { top } = useCachedSafeAreaInsets();
  const { defaultBackgroundGradient } = useIsMonotone() ? MONOCHROME_GRADIENTS : GRADIENTS;
  return (
    <LinearGradient colors={defaultBackgroundGradient} style={{ flex: 1, paddingTop: top }} testID={testID}>
      {children}
    </LinearGradient>
  );
}
