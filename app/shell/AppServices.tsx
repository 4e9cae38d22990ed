/*
 * Wraps the app's content in its shared services, from notifications on the outside to map
 * availability on the inside. React context flows inwards only, so a provider can read what those
 * around it offer but not what those within it offer. Changing the order can therefore take a
 * service away from another that uses it.
 */
import { GoogleMapAvailabilityProvider } from '@tarvo/core/domains/map/outdoor/GoogleMapAvailabilityProvider';
import { AuthProvider } from '@tarvo/core/domains/member/login/AuthProvider';
import { NotificationProvider } from '@tarvo/core/domains/notifications/NotificationProvider';
import { DIGITAL_WALLET_FLOW_SCREEN_NAMES, MODAL_SCREEN_NAMES } from '@tarvo/core/navigation/screenNames';
import { CustomBottomSheetModalProvider } from '@tarvo/ui/providers/bottomSheet/CustomBottomSheetModalProvider';
import { ModalProvider } from '@tarvo/ui/providers/modal/ModalProvider';
import { SnackbarProvider } from '@tarvo/ui/providers/snackbar/SnackbarProvider';
import type { PropsWithChildren } from 'react';

/** They leave it to the main stack to draw one over them. */
const SCREENS_WITHOUT_SNACKBAR = { ...MODAL_SCREEN_NAMES, ...DIGITAL_WALLET_FLOW_SCREEN_NAMES };

/** The services that every screen can use. Each may use those around it. */
export function AppServices({ children }: PropsWithChildren) {
  // `AuthProvider`, for example, can read the context of `NotificationProvider` but not that of
  // the modals or snackbars, while `children` can read that of all six.
  return (
    <NotificationProvider>
      <AuthProvider>
        <ModalProvider>
          <CustomBottomSheetModalProvider>
            <SnackbarProvider modelScreenNames={SCREENS_WITHOUT_SNACKBAR}>
              <GoogleMapAvailabilityProvider>{children}</GoogleMapAvailabilityProvider>
            </SnackbarProvider>
          </CustomBottomSheetModalProvider>
        </ModalProvider>
      </AuthProvider>
    </NotificationProvider>
  );
}
