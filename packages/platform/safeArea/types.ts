import type { ComponentType, PropsWithChildren } from 'react';

/** Wraps the app once, and answers `useSafeAreaInsets` below it. */
export type SafeAreaRootComponent = ComponentType<PropsWithChildren>;
