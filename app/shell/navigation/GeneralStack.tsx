/*
 * Builds the navigator for the general and modal screens, with its own connection check and
 * snackbars, and decides for the navigator around it whether the whole stack may be swiped away.
 * The screen elements are made once, when the module loads, since making them creates components.
 * The modal ones are exported so that another stack can hold them too.
 */
import type { NavigationState } from '@react-navigation/native';
import { isIOS } from '@tarvo/core/device/platform';
import type { RouteTable } from '@tarvo/core/navigation/routes';
import { InternetCheck } from '@tarvo/ui/organisms/InternetCheck';
import { SnackbarHost } from '@tarvo/ui/providers/snackbar/SnackbarHost';
import { getPageId, nestedRouter } from './routers';
import { GENERAL_SCREENS, MODAL_SCREENS, type PageOptions } from './screenTables';
import { BLUE_HEADER, Stack, screensOf } from './stack';

const generalScreens = screensOf(GENERAL_SCREENS, { getId: getPageId });

export const modalScreens = screensOf(MODAL_SCREENS);

/** They go by their own buttons alone. */
const UNSWIPEABLE_SCREENS: (string | undefined)[] = [...GENERAL_SCREENS, ...MODAL_SCREENS]
  .filter(({ options }) => options.gestureEnabled === false)
  .map(({ name }) => name);

interface OpenStack {
  route: { key: string; params?: RouteTable['GeneralStack'] };
  navigation: { getState(): NavigationState };
}

/** iOS hands a swipe that a page refuses on to the stack around it, which would take all the pages away. */
export function generalStackOptions({ route, navigation }: OpenStack): PageOptions {
  const pages = navigation.getState().routes.find(({ key }) => key === route.key)?.state?.routes ?? [];
  // The nested state is missing until the stack has mounted, so the screen named in the parameters
  // stands in for the first page.
  const first = pages[0]?.name ?? route.params?.screen;
  // With two pages the swipe belongs to the upper one, so the stack itself refuses it.
  return { gestureEnabled: isIOS() && pages.length < 2 && !UNSWIPEABLE_SCREENS.includes(first) };
}

export function GeneralStack() {
  return (
    <>
      <Stack.Navigator screenOptions={BLUE_HEADER} UNSTABLE_router={nestedRouter}>
        {generalScreens}
        {modalScreens}
      </Stack.Navigator>
      <InternetCheck channel="general" />
      <SnackbarHost channel="general" />
    </>
  );
}
