import { GoogleMapAvailabilityProvider } from '@tarvo/core/domains/map/outdoor/GoogleMapAvailabilityProvider';
import { AuthProvider } from '@tarvo/core/domains/member/login/AuthProvider';
import { NotificationProvider } from '@tarvo/core/domains/notifications/NotificationProvider';
import { MODAL_SCREEN_NAMES } from '@tarvo/core/navigation/screenNames';
import { CustomBottomSheetModalProvider } from '@tarvo/ui/providers/bottomSheet/CustomBottomSheetModalProvider';
import { ModalProvider } from '@tarvo/ui/providers/modal/ModalProvider';
import { SnackbarProvider } from '@tarvo/ui/providers/snackbar/SnackbarProvider';
import type { PropsWithChildren } from 'react';

/** The services that every screen can use. Each may use those around it. */
export function AppServices({ children }: PropsWithChildren) {
  return (
    <NotificationProvider>
      <AuthProvider>
        <ModalProvider>
          <CustomBottomSheetModalProvider>
            <SnackbarProvider modelScreenNames={MODAL_SCREEN_NAMES}>
              <GoogleMapAvailabilityProvider>{children}</GoogleMapAvailabilityProvider>
            </SnackbarProvider>
          </CustomBottomSheetModalProvider>
        </ModalProvider>
      </AuthProvider>
    </NotificationProvider>
  );
}
