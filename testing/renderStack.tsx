import { createNativeStackNavigator } from '@react-navigation/native-stack';
import type { RouteName, RouteTable, ScreenComponent } from '@tarvo/core/navigation/routes';
import { Blank } from './Blank';
import { renderInApp } from './render';

const Stack = createNativeStackNavigator<RouteTable>();

/** Renders a screen in a stack in which the routes that it leads to exist, but are blank. */
export function renderInStack<Name extends RouteName>(
  name: Name,
  screen: ScreenComponent<Name>,
  { params, leadsTo }: { params?: Partial<RouteTable[Name]>; leadsTo: RouteName[] },
) {
  return renderInApp(
    <Stack.Navigator>
      <Stack.Screen name={name} component={screen} initialParams={params} />
      {leadsTo.map((other) => (
        <Stack.Screen key={other} name={other} component={Blank} />
      ))}
    </Stack.Navigator>,
  );
}
