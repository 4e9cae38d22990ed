import { serverMessageOf } from '@tarvo/core/domains/booking/failures';
import { useGenericErrorAlert } from '@tarvo/ui/hooks/useGenericErrorAlert';
import { useSnackbar } from '@tarvo/ui/providers/snackbar/snackbarContext';

/** Shows the server's message in a snackbar, or the generic alert when a failure has none. */
export function useShowBookingFailure() {
  const { showSnackbar } = useSnackbar();
  const [showGenericErrorAlert] = useGenericErrorAlert();

  return (failure: unknown) => {
    const message = serverMessageOf(failure);
    if (message) showSnackbar({ message, type: 'error' });
    else showGenericErrorAlert();
  };
}
