import type { ComponentType, ReactNode } from 'react';
import type { RefreshControlProps } from 'react-native';

export interface PullToRefreshProps
  extends Pick<
    RefreshControlProps,
    'refreshing' | 'tintColor' | 'title' | 'titleColor' | 'progressViewOffset' | 'style' | 'testID'
  > {
  onRefresh(): void;
  /** Filled in by the scroll view. */
  children?: ReactNode;
}

/** Goes into the `refreshControl` property of a scroll view or list. */
export type PullToRefreshComponent = ComponentType<PullToRefreshProps>;
