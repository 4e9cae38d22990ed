/*
 * Decides where a link in an inbox message leads: to the caller's feedback handler, the in-app
 * browser or the system.
 */
import type { InboxMessageLink } from '@tarvo/api/records';
import { URL_SCHEME } from '@tarvo/core/links/linkSettings';
import { openExternalBrowser } from '@tarvo/core/links/openLinks';
import { parseUrl } from '@tarvo/core/links/parseUrl';
import { debugLogger } from '@tarvo/core/logging/debugLogger';
import { useInAppBrowser } from '../organisms/InAppBrowserModal/useInAppBrowser';

const debug = debugLogger('tarvo:ui:hooks:useInboxMessageLinksHandler');

export const FeedbackType = { Luggo: 'luggo' } as const;

export function useInboxMessageLinksHandler({
  onFeedbackLinkPress,
}: {
  onFeedbackLinkPress?(feedbackType?: string): void;
}) {
  const openInAppBrowser = useInAppBrowser();

  // Feedback links are tested first, so their browser setting has no effect. One ending in
  // "feedback?type=luggo" passes on "luggo", one without a type undefined; without a handler
  // nothing happens.
  function onInboxMessageLinkPress(link: InboxMessageLink) {
    debug('onInboxMessageLinkPress', link);
    const { url, useInternalBrowser } = link;
    if (url.startsWith(`${URL_SCHEME}://feedback`))
      onFeedbackLinkPress?.(parseUrl(url)?.searchParams.get('type') ?? undefined);
    else if (useInternalBrowser) openInAppBrowser({ url });
    else void openExternalBrowser(url);
  }

  return { onInboxMessageLinkPress };
}
