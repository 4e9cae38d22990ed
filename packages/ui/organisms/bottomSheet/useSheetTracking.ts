import {
  CUSTOM_BOTTOM_SHEET_MODAL_MAPPING,
  type SheetTrackingName,
} from '@tarvo/core/analytics/labels/bottomSheets';
import { useLogPageEvent, useTrackingHelper } from '@tarvo/core/analytics/useTrackingHelper';

/** Reports a page view each time a tracked sheet shows. Gives the reporter of its close icon. */
export function useSheetTracking(name: SheetTrackingName | undefined, visible: boolean) {
  const { logButtonClick } = useTrackingHelper();
  const entry = name && CUSTOM_BOTTOM_SHEET_MODAL_MAPPING[name];
  const eventParams = { screen_name: entry?.description };

  useLogPageEvent({
    pageName: visible ? entry?.pageName : undefined,
    firebase: { eventType: 'screen', eventParams },
  });

  return function logCloseTap() {
    if (!entry) return;
    logButtonClick({
      buttonName: entry.closeButtonName ?? 'modalClose',
      firebase: { eventType: 'tap', eventParams },
    });
  };
}
