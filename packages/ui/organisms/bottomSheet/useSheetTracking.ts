import {
  CUSTOM_BOTTOM_SHEET_MODAL_MAPPING,
  type SheetTrackingName,
} from '@tarvo/core/analytics/labels/bottomSheets';
import { useLogTap } from '@tarvo/core/analytics/useLogTap';
import { useLogPageEvent } from '@tarvo/core/analytics/useTrackingHelper';

/** Reports a page view each time a tracked sheet shows. Gives the reporter of its close icon. */
export function useSheetTracking(name: SheetTrackingName | undefined, visible: boolean) {
  const logTap = useLogTap();
  const entry = name && CUSTOM_BOTTOM_SHEET_MODAL_MAPPING[name];
  const eventParams = { screen_name: entry?.description };

  useLogPageEvent({
    pageName: visible ? entry?.pageName : undefined,
    firebase: { eventType: 'screen', eventParams },
  });

  return function logCloseTap() {
    if (!entry) return;
    logTap(entry.closeButtonName ?? 'modalClose', eventParams);
  };
}
