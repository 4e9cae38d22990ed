/*
 * Presets the shared skeleton with see-through colours and a height of 25. The caller's props are
 * spread last and win, as the height of 20 in ProfileView does.
 */
import { SkeletonPlaceholder } from '@tarvo/ui/molecules/SkeletonPlaceholder';
import type { ComponentProps } from 'react';

export function PlaceholderOnBlue(props: ComponentProps<typeof SkeletonPlaceholder>) {
  return (
    <SkeletonPlaceholder
      height={25}
      backgroundColor="skeletonTransparentBackgroundColor"
      foregroundColor="skeletonTransparentForegroundColor"
      {...props}
    />
  );
}
