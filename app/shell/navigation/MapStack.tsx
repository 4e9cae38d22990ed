import { SnackbarHost } from '@tarvo/ui/providers/snackbar/SnackbarHost';
import { nestedRouter } from './routers';
import { MAP_SCREENS } from './screenTables';
import { BARE_HEADER, Stack, screensOf } from './stack';

const mapScreens = screensOf(MAP_SCREENS);

export function MapStack() {
  return (
    <>
      <Stack.Navigator screenOptions={BARE_HEADER} UNSTABLE_router={nestedRouter}>
        {mapScreens}
      </Stack.Navigator>
      <SnackbarHost channel="general" />
    </>
  );
}
