import { i18n } from '@tarvo/core/language/engine';
import { type PropsWithChildren, Suspense, useSyncExternalStore } from 'react';
import { SplashScreenFallback } from './SplashScreen';

function subscribe(onChange: () => void) {
  i18n.on('initialized', onChange);
  return () => i18n.off('initialized', onChange);
}

/** Shows the splash until the texts have loaded. Left to suspend for them, the app would follow up to 300 ms late. */
export function SplashBoundary({ children }: PropsWithChildren) {
  const areTextsLoaded = useSyncExternalStore(subscribe, () => i18n.isInitialized);
  const splash = <SplashScreenFallback />;
  return <Suspense fallback={splash}>{areTextsLoaded ? children : splash}</Suspense>;
}
