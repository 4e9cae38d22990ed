/*
 * Sets up what the steps of a parking booking share: a header with an info and a back button, and
 * the analytics event for the step's page. Both hooks take their event parameter from the same
 * mapping, but the header's is fixed at the new-booking value, while the page event follows the
 * type that the caller passes.
 */
import type { ButtonName } from '@tarvo/core/analytics/buttons/buttonTable';
import { PAGE_TAGGING_PARAMS_MAPPING } from '@tarvo/core/analytics/labels/parking';
import type { PageName } from '@tarvo/core/analytics/pages/pageTable';
import { useLogTap } from '@tarvo/core/analytics/useLogTap';
import { useLogPageEvent } from '@tarvo/core/analytics/useTrackingHelper';
import { PAGE_IDS } from '@tarvo/core/domains/content/ids/pages';
import { useTypedNavigation } from '@tarvo/core/navigation/useTypedNavigation';
import { useHeaderNavigationV2 } from '@tarvo/ui/hooks/useHeaderNavigationV2';

export type BookingType = keyof typeof PAGE_TAGGING_PARAMS_MAPPING.parkingBookingProduct;

/** The header's buttons report a new booking, in a modification too. */
export const NEW_BOOKING = { type: PAGE_TAGGING_PARAMS_MAPPING.parkingBookingProduct.new };

interface StepHeader {
  title: string;
  infoButtonName: ButtonName;
  backButtonName: ButtonName;
  backTestID: string;
}

export function useBookingStepHeader({ title, infoButtonName, backButtonName, backTestID }: StepHeader) {
  const navigation = useTypedNavigation();
  const logTap = useLogTap();

  useHeaderNavigationV2({
    headerTitle: title,
    infoButtonContentfulPageId: PAGE_IDS.CAR_PARK_BOOKING_GENERAL_INFO,
    infoButtonFirebaseTrackingName: infoButtonName,
    infoButtonFirebaseTrackingParams: NEW_BOOKING,
    headerLeftButtonTestID: backTestID,
    // The tap is logged before the screen is left.
    onHeaderLeftButtonPress() {
      logTap(backButtonName, NEW_BOOKING);
      navigation.goBack();
    },
  });
}

/**
 * The type is a key of the mapping, such as `new`; what is sent is the value stored under it.
 */
export function useLogBookingStep(pageName: PageName, type: BookingType) {
  const eventParams = { type: PAGE_TAGGING_PARAMS_MAPPING.parkingBookingProduct[type] };
  useLogPageEvent({ pageName, firebase: { eventType: 'screen', eventParams } });
}
