/*
 * Shows its children as pages side by side, one page to a swipe.
 */
import type { SnapListHandle } from '@tarvo/ui/molecules/SnapList';
import { SnapList } from '@tarvo/ui/molecules/SnapList';
import type { ReactNode, Ref } from 'react';
import { Children } from 'react';
import { View } from 'react-native';

interface PaginatedScrollViewProps {
  ref?: Ref<SnapListHandle>;
  /** Of one page. */
  width: number;
  children: ReactNode;
  onPageChange(index: number): void;
}

/**
 * `Children.toArray` drops null and false, so a child left out by a condition makes no blank page,
 * and page indexes count only the children that remain. Page and snap interval share `width`,
 * which keeps the pages aligned.
 */
export function PaginatedScrollView({ width, children, ...props }: PaginatedScrollViewProps) {
  return (
    <SnapList
      isOnePagePerSwipe
      tabIndex={0}
      interval={width}
      data={Children.toArray(children)}
      keyExtractor={(_page, index) => String(index)}
      renderItem={({ item }) => <View style={{ width }}>{item}</View>}
      {...props}
    />
  );
}
