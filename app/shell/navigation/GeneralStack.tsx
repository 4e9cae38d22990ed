import { InternetCheck } from '@tarvo/ui/organisms/InternetCheck';
import { SnackbarHost } from '@tarvo/ui/providers/snackbar/SnackbarHost';
import { getPageId, nestedRouter } from './routers';
import { GENERAL_SCREENS, MODAL_SCREENS } from './screenTables';
import { optionsOf, Stack, screensOf } from './stack';

const generalScreens = screensOf(GENERAL_SCREENS, { getId: getPageId });

export const modalScreens = screensOf(MODAL_SCREENS);

export function GeneralStack() {
  return (
    <>
      <Stack.Navigator screenOptions={optionsOf} UNSTABLE_router={nestedRouter}>
        {generalScreens}
        {modalScreens}
      </Stack.Navigator>
      <InternetCheck channel="general" />
      <SnackbarHost channel="general" />
    </>
  );
}
