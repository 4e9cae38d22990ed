import {
  createNativeStackNavigator,
  type NativeStackNavigationOptions,
} from '@react-navigation/native-stack';
import type { RouteTable, ScreenName } from '@tarvo/core/navigation/routes';
import { MODAL_SCREEN_NAMES } from '@tarvo/core/navigation/screenNames';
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

const MODAL_ROUTES = Object.keys({ ...MODAL_SCREEN_NAMES, MapStack: true });

interface StackScreen {
  route: { key: string };
  navigation: { getState(): { routes: { key: string; name: string }[] } };
}

/**
 * iOS draws the modals of a stack over all of its cards, so a screen that is opened from a modal has to be one too.
 * By itself the library would make it a sheet of the system's, which covers the app's own sheets and windows.
 */
export function optionsOf({ route, navigation }: StackScreen): NativeStackNavigationOptions {
  const { routes } = navigation.getState();
  const position = routes.findIndex(({ key }) => key === route.key);
  const isOverModal = routes.slice(0, position).some(({ name }) => MODAL_ROUTES.includes(name));
  return { ...BLUE_HEADER, presentation: isOverModal ? 'containedModal' : 'card' };
}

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
