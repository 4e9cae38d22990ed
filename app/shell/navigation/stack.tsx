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

/** What the pages of every stack share. */
export const EVERY_PAGE: PageOptions = {
  // The header draws its own back button, so the stack's is off on phones and in the browser.
  headerBackVisible: false,
  headerLeft: () => null,
  headerShadowVisible: false,
  // From iOS 26 on, a swipe anywhere would take a page away, also one that moves a map or a slider.
  fullScreenGestureEnabled: false,
};

export const BLUE_HEADER: PageOptions = {
  ...EVERY_PAGE,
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
