/*
 * Reports the page to analytics while its tab has focus, and leaves a breadcrumb in the crash log.
 */
import { useIsFocused } from '@react-navigation/native';
import { useLogPageEvent } from '@tarvo/core/analytics/useTrackingHelper';
import { logUserAction } from '@tarvo/core/logging/crashLog';
import { useEffect } from 'react';

const BREADCRUMBS = { meLogin: 'Render post-login screen', meLogout: 'Render pre-login screen' };

/** A tab stays mounted, so its page view goes by focus. */
export function useMeScreenTracking(pageName: keyof typeof BREADCRUMBS) {
  const isFocused = useIsFocused();
  useLogPageEvent({ pageName: isFocused ? pageName : undefined, firebase: { eventType: 'screen' } });
  // Goes by the page name and not by focus: coming back to the tab adds no second breadcrumb.
  useEffect(() => logUserAction(BREADCRUMBS[pageName], 'MeScreen'), [pageName]);
}
