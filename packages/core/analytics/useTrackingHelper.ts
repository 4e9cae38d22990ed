import { useMemo } from 'react';
import { useAuth } from '../auth/authContext';
import { BUTTON_CLICK_MAPPING } from './buttons/buttonTable';
import { CLICK_EVENT_NAME_MAPPING } from './itemClickTable';
import { lookUp } from './lookUp';
import { PAGE_TRACKING_PARAMS_MAPPING } from './pages/pageTable';
import type { ButtonClickRequest, ItemClickRequest, PageViewRequest } from './requests';
import { logButtonClickTagging, logItemClickTagging, NOT_AVAILABLE } from './senders';
import { usePageTagging } from './usePageTagging';
import { setLoginStatusProperty } from './userProperties';

const useReportedMemberId = () => useAuth().userProfile?.id || NOT_AVAILABLE;

/**
 * Declares a screen's page view. Import it rather than take it from `useTrackingHelper`: React Compiler
 * does not optimise a component that calls a hook it was handed at run time.
 */
export function useLogPageEvent({ pageName, firebase }: PageViewRequest) {
  const tagging = lookUp(PAGE_TRACKING_PARAMS_MAPPING, pageName) ?? {};
  usePageTagging(tagging, firebase?.eventType, useReportedMemberId(), firebase?.eventParams);
}

function createTrackingHelper(memberId: string) {
  return {
    useLogPageEvent,
    logButtonClick({ buttonName, firebase }: ButtonClickRequest) {
      const base = lookUp(BUTTON_CLICK_MAPPING, buttonName);
      if (base && firebase?.eventType)
        logButtonClickTagging(base, firebase.eventType, firebase.eventParams, memberId);
    },
    logItemClick({ firebase }: ItemClickRequest) {
      const base = lookUp(CLICK_EVENT_NAME_MAPPING, firebase?.clickEventName);
      if (base && firebase?.eventType)
        logItemClickTagging(base, firebase.eventType, firebase.eventParams, memberId);
    },
    setLoginStatusProperty,
  };
}

/** Stays the same until the member changes, so effects may depend on it. */
export function useTrackingHelper() {
  const memberId = useReportedMemberId();
  return useMemo(() => createTrackingHelper(memberId), [memberId]);
}
