import {
  PREVIOUS_BOTTOM_TAB_TAGGING_PARAMS_MAPPING,
  webPageName,
} from '@tarvo/core/analytics/labels/webPages';
import { useLogPageEvent } from '@tarvo/core/analytics/useTrackingHelper';
import { debug } from '@tarvo/core/browser/debug';
import { parseUrl } from '@tarvo/core/links/parseUrl';
import { logUserAction } from '@tarvo/core/logging/crashLog';
import { getRootState } from '@tarvo/core/navigation/navigationRef';
import { isPlainObject } from 'es-toolkit';
import { useEffect, useState } from 'react';
import type { BrowserProps } from './browserProps';

/** The title that the navigator in front was opened with, or else the selected tab. */
function nameOfOpener() {
  const root = getRootState();
  const params = root?.routes[root.index]?.params;
  const title: unknown = isPlainObject(params) ? params.params?.title : undefined;
  if (typeof title === 'string') return title;
  // They may lie under other screens.
  const tabs = root?.routes.find(({ name }) => name === 'BottomTab');
  return tabs && PREVIOUS_BOTTOM_TAB_TAGGING_PARAMS_MAPPING[tabs.state?.index ?? 0];
}

/** Reports the page view, and gives the function that reports a load failure. */
export function useBrowserTracking({
  url,
  previousScreen,
  pageTrackingName,
  isMaintenanceEnabled,
}: BrowserProps) {
  const [opener] = useState(nameOfOpener);
  const [hasFailed, setFailed] = useState(false);

  useEffect(() => logUserAction(`Open URL "${url}"`, 'InAppBrowserModal'), [url]);

  useLogPageEvent({
    pageName: isMaintenanceEnabled ? undefined : webPageName(parseUrl(url)?.origin, previousScreen ?? opener),
    firebase: { eventType: 'screen', eventParams: { url } },
  });
  useLogPageEvent({
    pageName: hasFailed ? pageTrackingName : undefined,
    firebase: { eventType: 'error', eventParams: { url } },
  });

  // Cleared at once, so that the next failure is reported too.
  useEffect(() => {
    if (!hasFailed) return undefined;
    const timer = setTimeout(() => setFailed(false));
    return () => clearTimeout(timer);
  }, [hasFailed]);

  return (description: string) => {
    debug('WebView error:', description);
    setFailed(true);
  };
}
