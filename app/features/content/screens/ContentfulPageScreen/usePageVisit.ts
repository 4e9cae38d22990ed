/*
 * Reports one opening of a Contentful page to three places. The visit count and the crash log
 * entry are made on mount, while the analytics event is described anew on each render from the
 * route, the page record and the screen underneath.
 */
import type { ContentfulPage } from '@tarvo/api/records';
import { contentPageName } from '@tarvo/core/analytics/labels/contentPages';
import { useLogPageEvent } from '@tarvo/core/analytics/useTrackingHelper';
import { useMetaContentfulPostContentVisitsMutation } from '@tarvo/core/domains/content/queries/visits';
import { logUserAction } from '@tarvo/core/logging/crashLog';
import type { ScreenProps } from '@tarvo/core/navigation/routes';
import { useTypedNavigation } from '@tarvo/core/navigation/useTypedNavigation';
import { useEffect, useEffectEvent } from 'react';

type Route = ScreenProps<'ContentfulPageScreen'>['route'];

/** The page id, else the title, of the screen below this one. */
function useOpenerName(route: Route) {
  // Searches by key, as several routes may share a screen name. If this route is at index 2, the
  // params at index 1 are read. At index 0, or when the key isn't found, the lookup gives
  // undefined and the empty object stands in.
  const { routes } = useTypedNavigation().getState();
  const params = routes[routes.findIndex(({ key }) => key === route.key) - 1]?.params ?? {};
  if ('pageId' in params) return params.pageId;
  return 'title' in params ? params.title : undefined;
}

/** Tells the backend, the crash log and analytics that the page was opened. */
export function usePageVisit(route: Route, page: ContentfulPage | undefined) {
  const { pageId, title, previousScreen, isMaintenanceEnabled } = route.params;
  const [, { mutate }] = useMetaContentfulPostContentVisitsMutation();
  const opener = useOpenerName(route);

  const countVisit = useEffectEvent(() => {
    if (!pageId) return;
    mutate({ body: { contentId: pageId, type: 'CONTENT_PAGE' } });
    logUserAction(`Visited Contentful page "${pageId}"`, 'ContentfulPageScreen');
  });
  // The empty list keeps later renders, such as the one that brings the page record, from counting
  // the visit again.
  useEffect(() => countVisit(), []);

  // With || an empty route title falls through to the page's title, which ?? would not do.
  useLogPageEvent({
    pageName: isMaintenanceEnabled ? undefined : contentPageName(pageId, previousScreen ?? opener),
    firebase: { eventType: 'screen', eventParams: { page_id: pageId, title: title || page?.title || '' } },
  });
}
