interface PaginatedScrollViewProps {
  ref?: Ref<SnapListHandle>;
  /** Of one page. */
  width: number;
  children: ReactNode;
  onPageChange(index: number): void;
}

export function PaginatedScrollView({ width, children, ...props }: PaginatedScrollViewProps) {
  return (
    <SnapList isOnePagePerSwipe interval={width} data={Children.toArray(children)}
      keyExtractor={(_page, index) => String(index)}
      renderItem={({ item }) => <View style={{ width }}>{item}</View>}
      {...props}
    />
  );
}
