import { lazy, Suspense } from 'react';
import type { HtmlViewProps } from './HtmlView';

// The only way in: on the web, a module that two lazy screens import directly is loaded at start.
const HtmlView = lazy(async () => ({ default: (await import('./HtmlView')).HtmlView }));

export function LazyHtmlView(props: HtmlViewProps) {
  return (
    <Suspense>
      <HtmlView {...props} />
    </Suspense>
  );
}
