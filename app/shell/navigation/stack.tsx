import { createNativeStackNavigator, type NativeStackTypeBag } from '@react-navigation/native-stack';
import type { RouteTable, ScreenName } from '@tarvo/core/navigation/routes';
import { lazyComponent } from '@tarvo/ui/atoms/lazyComponent';
import { COLORS } from '@tarvo/ui/tokens/colors';
import type { ComponentProps } from 'react';
import { screenLoaders } from './screenLoaders';
import type { PageOptions, ScreenRow } from './screenTables';

interface PageStack extends NativeStackTypeBag<RouteTable> {
  ScreenOptions: PageOptions;
}

export const Stack = createNativeStackNavigator<RouteTable, string | undefined, PageStack>();

/** The header draws its own back button, so the stack's is off on phones and in the browser. */
export const BARE_HEADER: PageOptions = {
  headerBackVisible: false,
  headerLeft: () => null,
  headerShadowVisible: false,
};

export const BLUE_HEADER: PageOptions = {
  ...BARE_HEADER,
  headerTitle: '',
  headerTintColor: COLORS.white,
  headerStyle: { backgroundColor: COLORS.darkBlue },
};

type ScreenConfig<Name extends ScreenName> = Pick<
  ComponentProps<typeof Stack.Screen<Name>>,
  'options' | 'getId' | 'listeners'
>;

/** Nothing for a route that no feature has a screen for. Call it outside components: it creates one. */
export function screenOf<Name extends ScreenName>(name: Name, config: ScreenConfig<Name>) {
  const load = screenLoaders[name];
  return load && <Stack.Screen key={name} name={name} component={lazyComponent(load)} {...config} />;
}

export function screensOf(rows: ScreenRow[], config: ScreenConfig<ScreenName> = {}) {
  return rows.flatMap(({ name, options }) => screenOf(name, { options, ...config }) ?? []);
}
