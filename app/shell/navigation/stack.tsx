import {
  createNativeStackNavigator,
  type NativeStackNavigationOptions,
} from '@react-navigation/native-stack';
import type { RouteName, RouteTable } from '@tarvo/core/navigation/routes';
import { lazyComponent } from '@tarvo/ui/atoms/lazyComponent';
import { COLORS } from '@tarvo/ui/tokens/colors';
import type { ComponentProps } from 'react';
import { screenLoaders } from './screenLoaders';
import type { ScreenRow } from './screenTables';

export const Stack = createNativeStackNavigator<RouteTable>();

/** The header draws its own back button, so the stack's is off on phones and in the browser. */
export const BARE_HEADER: NativeStackNavigationOptions = {
  headerBackVisible: false,
  headerLeft: () => null,
  headerShadowVisible: false,
};

export const BLUE_HEADER: NativeStackNavigationOptions = {
  ...BARE_HEADER,
  headerTitle: '',
  headerTintColor: COLORS.white,
  headerStyle: { backgroundColor: COLORS.darkBlue },
};

type ScreenConfig<Name extends RouteName> = Pick<
  ComponentProps<typeof Stack.Screen<Name>>,
  'options' | 'getId' | 'listeners'
>;

/** Nothing for a route that no feature has a screen for. Call it outside components: it creates one. */
export function screenOf<Name extends RouteName>(name: Name, config: ScreenConfig<Name>) {
  const load = screenLoaders[name];
  return load && <Stack.Screen key={name} name={name} component={lazyComponent(load)} {...config} />;
}

export function screensOf(rows: ScreenRow[], config: ScreenConfig<RouteName> = {}) {
  return rows.flatMap(({ name, options }) => screenOf(name, { options, ...config }) ?? []);
}
