/*
 * Stacks the map screens with a snackbar host of their own, using the shared page options without
 * the blue header of the other stacks.
 */
import { SnackbarHost } from '@tarvo/ui/providers/snackbar/SnackbarHost';
import { nestedRouter } from './routers';
import { MAP_SCREENS } from './screenTables';
import { EVERY_PAGE, Stack, screensOf } from './stack';

const mapScreens = screensOf(MAP_SCREENS);

export function MapStack() {
  return (
    <>
      <Stack.Navigator screenOptions={EVERY_PAGE} UNSTABLE_router={nestedRouter}>
        {mapScreens}
      </Stack.Navigator>
      <SnackbarHost channel="general" />
    </>
  );
}
