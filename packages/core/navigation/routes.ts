import type { NavigatorScreenParams } from '@react-navigation/native';
import type { NativeStackNavigationProp, NativeStackScreenProps } from '@react-navigation/native-stack';
import type { ComponentType } from 'react';
import type * as screenNames from './screenNames';
import type {
  BOTTOM_TAB_SCREEN_NAMES,
  GENERAL_SCREEN_NAMES,
  MAP_SCREEN_NAMES,
  MODAL_SCREEN_NAMES,
  ONBOARDING_SCREEN_NAMES,
} from './screenNames';

/** `{ screen, params }` of a navigator that holds the routes of a name map. */
type Nested<Names> =
  NavigatorScreenParams<{ [Name in keyof Names & RouteName]: RouteParams[Name] }> | undefined;

/**
 * Every route and its parameters. Each feature adds its own in its `routes.ts`, so that features
 * can open one another's screens, fully typed, without importing one another.
 */
export interface RouteParams {
  GeneralStack: Nested<typeof GENERAL_SCREEN_NAMES & typeof MODAL_SCREEN_NAMES>;
  OnboardingStack: Nested<typeof ONBOARDING_SCREEN_NAMES>;
  BottomTab: Nested<typeof BOTTOM_TAB_SCREEN_NAMES>;
  MapStack: Nested<typeof MAP_SCREEN_NAMES>;
  PlaceholderScreen: undefined;
}

export type RouteName = keyof RouteParams;

/** The navigation library wants a plain record, not an interface. */
export type RouteTable = { [Name in RouteName]: RouteParams[Name] };

/** Without the library's `navigation`: a screen takes its own from `useTypedNavigation`. */
export type ScreenProps<Name extends RouteName> = Pick<NativeStackScreenProps<RouteTable, Name>, 'route'>;

export type Navigation = NativeStackNavigationProp<RouteTable>;

export type ScreenComponent<Name extends RouteName> = ComponentType<NativeStackScreenProps<RouteTable, Name>>;

/** A route that a navigator lists. Any other would never open. */
export type ScreenName = RouteName &
  { [List in keyof typeof screenNames]: keyof (typeof screenNames)[List] }[keyof typeof screenNames];

/** Screens that load on first use. Name a new one in `screenNames.ts` too. */
export type ScreenLoaders = { [Name in ScreenName]?: () => Promise<ScreenComponent<Name>> };

/** What a feature's `routes.ts` exports. */
export interface FeatureScreens {
  /** They stay open when a member logs out, and must then be fit for whoever comes next. */
  publicScreens?: ScreenLoaders;
  /** They close with the login: they show what is the member's, or act in the member's name. */
  memberScreens?: ScreenLoaders;
}
