import { type ComponentType, lazy, Suspense } from 'react';

/**
 * Loads a screen or a heavy widget on first use, behind a boundary of its own: the root's would show the splash.
 * Make it the only way in, since on the web a module that two screens import directly is loaded at start.
 */
export function lazyComponent<Props extends object>(load: () => Promise<ComponentType<Props>>) {
  const Component = lazy(async () => {
    const Loaded = await load();
    return { default: ({ props }: { props: Props }) => <Loaded {...props} /> };
  });

  return (props: Props) => (
    <Suspense>
      <Component props={props} />
    </Suspense>
  );
}
