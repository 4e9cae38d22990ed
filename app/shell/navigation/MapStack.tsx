import { ModalProvider } from '@tarvo/ui/providers/modal/ModalProvider';
import { SnackbarHost } from '@tarvo/ui/providers/snackbar/SnackbarHost';
import { nestedRouter } from './routers';
import { MAP_SCREENS } from './screenTables';
import { BARE_HEADER, Stack, screensOf } from './stack';

const mapScreens = screensOf(MAP_SCREENS);

/** Has a modal provider of its own: the root's window would open under this full-screen stack. */
export function MapStack() {
  return (
    <ModalProvider>
      <Stack.Navigator screenOptions={BARE_HEADER} UNSTABLE_router={nestedRouter}>
        {mapScreens}
      </Stack.Navigator>
      <SnackbarHost channel="general" />
    </ModalProvider>
  );
}
