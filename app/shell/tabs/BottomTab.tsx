import { type BottomTabBarProps, createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import { logError } from '@tarvo/core/logging/crashLog';
import type { RouteTable } from '@tarvo/core/navigation/routes';
import { lazyComponent } from '@tarvo/ui/atoms/lazyComponent';
import { COLORS } from '@tarvo/ui/tokens/colors';
import { ErrorBoundary } from '../ErrorBoundary';
import { screenLoaders } from '../navigation/screenLoaders';
import { BOTTOM_TAB_SCREENS, type TabEntry } from './bottomTabScreens';
import { CurvedTabBar } from './CurvedTabBar';
import { HomeAdvertisement } from './HomeAdvertisement';
import { useTabListeners } from './useTabListeners';

const Tabs = createBottomTabNavigator<RouteTable>();

/** The centre button is a route without a page. */
const NoPage = () => null;

const preloads: { [Name in TabEntry['name']]?: () => Promise<unknown> } = {};

function tabOf<Name extends TabEntry['name']>(name: Name) {
  const load = screenLoaders[name];
  if (!load) return <Tabs.Screen key={name} name={name} component={NoPage} />;
  const Page = lazyComponent(load);
  preloads[name] = Page.preload;
  return <Tabs.Screen key={name} name={name} component={Page} />;
}

/** Fetched behind the splash, or the tab bar would show under an empty page. */
export const preloadHome = () => preloads.Home?.().catch(logError);

/** Every tab starts with deep blue, which also shows while its code is loading. */
const SCREEN_OPTIONS = { headerShown: false, sceneStyle: { backgroundColor: COLORS.darkBlue } };

const tabs = BOTTOM_TAB_SCREENS.map(({ name }) => tabOf(name));
const renderTabBar = (props: BottomTabBarProps) => <CurvedTabBar {...props} />;

export function BottomTab() {
  const listeners = useTabListeners();
  return (
    <ErrorBoundary>
      <Tabs.Navigator screenOptions={SCREEN_OPTIONS} screenListeners={listeners} tabBar={renderTabBar}>
        {tabs}
      </Tabs.Navigator>
      <HomeAdvertisement />
    </ErrorBoundary>
  );
}
