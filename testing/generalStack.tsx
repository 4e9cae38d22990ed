import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { navigationRef } from '@tarvo/core/navigation/navigationRef';
import type { RouteName, RouteTable, ScreenComponent } from '@tarvo/core/navigation/routes';
import { GENERAL_SCREEN_NAMES, MODAL_SCREEN_NAMES } from '@tarvo/core/navigation/screenNames';
import { act } from '@testing-library/react-native';
import { Blank } from './Blank';
import { renderInApp } from './render';

const Main = createNativeStackNavigator<RouteTable>();
const General = createNativeStackNavigator<RouteTable>();
const ROUTES = Object.values({ ...GENERAL_SCREEN_NAMES, ...MODAL_SCREEN_NAMES });

/** The route in front, with its parameters. */
export const currentRoute = () => navigationRef.getCurrentRoute();

/**
 * Opens a screen in the general stack, over the tabs, for tests of where it leads.
 * The tabs, the map and every other route of the stack are there, but blank.
 */
export async function openInGeneralStack<Name extends RouteName>(
  name: Name,
  screen: ScreenComponent<Name>,
  params?: RouteTable[Name],
  phone?: Parameters<typeof renderInApp>[1],
) {
  const generalStack = (
    <General.Navigator>
      <General.Screen name={name} component={screen} />
      {ROUTES.filter((route) => route !== name).map((route) => (
        <General.Screen key={route} name={route} component={Blank} />
      ))}
    </General.Navigator>
  );
  await renderInApp(
    <Main.Navigator>
      <Main.Screen name="BottomTab" component={Blank} />
      <Main.Screen name="GeneralStack">{() => generalStack}</Main.Screen>
      <Main.Screen name="MapStack" component={Blank} />
    </Main.Navigator>,
    phone,
  );
  await act(() =>
    navigationRef.dispatch({
      type: 'NAVIGATE',
      payload: { name: 'GeneralStack', params: { screen: name, params } },
    }),
  );
}
