import { type ComponentProps, lazy, Suspense } from 'react';

// The only way in, which keeps the zoom library out of start-up.
const ImageViewer = lazy(async () => ({ default: (await import('./ImageViewer')).ImageViewer }));

export function LazyImageViewer(props: ComponentProps<typeof ImageViewer>) {
  return (
    <Suspense>
      <ImageViewer {...props} />
    </Suspense>
  );
}
