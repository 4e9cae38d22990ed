import { lazy, Suspense } from 'react';
import type { RouteName, ScreenComponent, ScreenProps } from './routes';

/** Loads the screen on first use, behind a boundary of its own: the root's would show the splash. */
export function lazyScreen<Name extends RouteName>(
  load: () => Promise<ScreenComponent<Name>>,
): ScreenComponent<Name> {
  const Screen = lazy(async () => {
    const Loaded = await load();
    return { default: ({ props }: { props: ScreenProps<Name> }) => <Loaded {...props} /> };
  });

  return (props) => (
    <Suspense>
      <Screen props={props} />
    </Suspense>
  );
}
