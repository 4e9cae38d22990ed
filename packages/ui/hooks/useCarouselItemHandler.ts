/*
 * Turns a press on a carousel card into navigation or a browser. The link is first resolved to a
 * target, whose kind then decides between a web address, a content page, a shop, the map and
 * another app. A link that cannot be acted on leaves only a debug line.
 */
import type { ContentfulCarouselItem } from '@tarvo/api/records';
import { useAuth } from '@tarvo/core/auth/authContext';
import { signInPrefillScript } from '@tarvo/core/browser/signInPrefillScript';
import { cardTargetOf } from '@tarvo/core/domains/content/cardTarget';
import { openDeeplinkIfNecessary, openExternalBrowser } from '@tarvo/core/links/openLinks';
import { debugLogger } from '@tarvo/core/logging/debugLogger';
import { useTypedNavigation } from '@tarvo/core/navigation/useTypedNavigation';
import { useInAppBrowser } from '../organisms/InAppBrowserModal/useInAppBrowser';
import { useOpenShop } from './useOpenShop';

const debug = debugLogger('tarvo:app:hooks:useCarouselItemHandler');

/** Acts on a carousel card. `previousScreen` names the opener in the analytics of what opens. */
export function useCarouselItemHandler() {
  const navigation = useTypedNavigation();
  const openInAppBrowser = useInAppBrowser();
  const openShop = useOpenShop();
  const { isLoggedIn, userProfile } = useAuth();
  // Stays undefined for a guest, so the in-app browser then gets no prefill script.
  const email = isLoggedIn ? userProfile?.decryptedProfileEmail : undefined;

  async function onPress({ link }: Pick<ContentfulCarouselItem, 'link'>, previousScreen?: string) {
    debug('Carousel link: %O', link);
    if (!link) return debug('Link is undefined: Item must contain a link.');
    const target = cardTargetOf(link);
    // A link that carries a page must resolve to a page or a web address. Any other outcome,
    // including no target at all, stops here, before the switch.
    if (link.page && target?.kind !== 'page' && target?.kind !== 'web')
      return debug('Invalid page data: Page title and ID are required.');

    switch (target?.kind) {
      case 'web':
        // The order matters: an address that the app handles as a deep link must not reach a
        // browser. Of the rest, only links marked for it open inside the app.
        if (await openDeeplinkIfNecessary(target.url)) return;
        if (!link.openUsingInAppBrowser) return openExternalBrowser(target.url);
        return openInAppBrowser({
          url: target.url,
          previousScreen,
          injectJS: email ? signInPrefillScript(email) : undefined,
        });
      case 'page':
        return navigation.navigate('ContentfulPageScreen', {
          title: target.title,
          pageId: target.pageId,
          previousScreen,
        });
      case 'shop':
        if (!openShop(target.brandId, previousScreen)) debug(`Shop not found for mapId: ${target.brandId}`);
        return;
      case 'map':
        // Pushing puts a new map on top even if one is already open, so going back returns to the
        // earlier one.
        return navigation.push('MapStack', { screen: 'MapScreen', params: target.request });
      case 'app':
        return openExternalBrowser(target.url);
    }
  }

  return { onPress };
}
