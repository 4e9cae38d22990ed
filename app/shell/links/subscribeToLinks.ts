/*
 * Listens for opened links and decides whether a link is new or a repeat, and who follows it.
 * onOpenStart announces an address, onOpenComplete delivers the link, and handleURL then drops it
 * or passes it on. The variables at the top of subscribeToLinks live as long as the subscription
 * and carry what one event must know of an earlier one.
 */
import { isAndroid, isIOS } from '@tarvo/core/device/platform';
import { isAppLink } from '@tarvo/core/links/appLinks';
import { debugLogger } from '@tarvo/core/logging/debugLogger';
import { navigationQueue } from '@tarvo/core/navigation/navigationQueue';
import { appState } from '@tarvo/platform/appState';
import { links } from '@tarvo/platform/links';
import type { OpenedLink } from '@tarvo/platform/links/types';
import { network } from '@tarvo/platform/network';
import { extractPathFromURL } from './appPath';
import { linkingHandlerRegistry } from './linkingHandlerRegistry';
import { checkManualHandlingPath } from './manualLinkPaths';

const debug = debugLogger('tarvo:app:constants:navigation');

/** Nothing for an ordinary start, which the service reports too. */
function urlOf({ params = {}, uri }: OpenedLink) {
  if (params['+non_branch_link']) return params['+non_branch_link'];
  if (!params['+clicked_branch_link']) return undefined;
  // The first filled value wins, so the raw uri counts when the params name no target.
  return params['+url'] || params.$deeplink_path || params.$canonical_url || uri;
}

/** Sends each link to the manual handler, through the navigation queue to `navigate`, or to both. */
export function subscribeToLinks(navigate: (url: string) => void) {
  let lastAppState = appState.current();
  let upcomingURL: string | undefined;
  let isReturningFromBackground = false;
  let failedPath: string | undefined;

  async function handleURL(url: string | undefined, { error }: OpenedLink) {
    if (!url) return;
    const wasAnnounced = Boolean(upcomingURL);
    // Cleared once it has been read, so that one announcement vouches for one delivery.
    upcomingURL = undefined;

    // The service repeats the last link: on Android at a return to the app, on iOS after a failed delivery.
    if (isReturningFromBackground && !wasAnnounced) {
      isReturningFromBackground = false;
      return debug('Returning from background with no upcoming URL on Android');
    }
    const path = extractPathFromURL(url);
    // Has to come before the next line, which overwrites failedPath with the outcome of this
    // delivery.
    const isRepeated = path === failedPath;
    failedPath = error ? path : undefined;
    // network.refresh stands last, so the network is asked just for an unannounced repeat on iOS.
    // The failed delivery itself is still followed below.
    if (isIOS() && isRepeated && !wasAnnounced && (await network.refresh()))
      return debug('Reconnected to the internet after the previous deeplink with error is handled');

    const [isManual, withDefaultNavigation] = checkManualHandlingPath(path);
    if (isManual) linkingHandlerRegistry.call(path, isAppLink(url));
    if (!isManual || withDefaultNavigation) navigationQueue.enqueue(() => navigate(url));
  }

  const stopWatchingAppState = appState.subscribe((state) => {
    // Compares with the state before this change, so lastAppState may be updated only afterwards.
    if (isAndroid() && state === 'active' && lastAppState !== 'active') isReturningFromBackground = true;
    lastAppState = state;
  });
  const stopListening = links.subscribe({
    onOpenStart({ uri }) {
      upcomingURL = uri;
    },
    onOpenComplete(link) {
      // After an error the params are not consulted: the link's own uri counts, then the announced
      // one, which is read here before handleURL clears it.
      const url = link.error ? link.uri || upcomingURL : urlOf(link);
      handleURL(url, link).catch((error) => debug('The link could not be followed:', error));
    },
  });

  return () => {
    debug('linking', 'unsubscribe');
    stopWatchingAppState();
    stopListening();
  };
}
