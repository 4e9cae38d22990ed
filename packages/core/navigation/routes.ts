import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import type { ComponentType } from 'react';

/**
 * Every route and its parameters. Each feature adds its own in its `routes.ts`, so that features
 * can open one another's screens, fully typed, without importing one another.
 */
export interface RouteParams {
  PlaceholderScreen: undefined;
}

export type RouteName = keyof RouteParams;

/** The navigation library wants a plain record, not an interface. */
export type RouteTable = { [Name in RouteName]: RouteParams[Name] };

export type ScreenProps<Name extends RouteName> = NativeStackScreenProps<RouteTable, Name>;

export type ScreenComponent<Name extends RouteName> = ComponentType<ScreenProps<Name>>;

/** A feature's screens, each loaded on first use. */
export type ScreenLoaders = { [Name in RouteName]?: () => Promise<ScreenComponent<Name>> };
