/*
 * Sends a content link to its destination according to its content type: a browser, a screen of
 * the app, the map, the dialler or the mail app. Each branch checks the field it depends on first,
 * except for the map, whose request is built from the whole record. A type without a branch is
 * passed over silently.
 */
import type { ContentfulLink } from '@tarvo/api/records';
import { useMemberId } from '@tarvo/core/auth/useMemberId';
import { mapRequestOf } from '@tarvo/core/domains/content/mapLink';
import { dialPhoneNumber, openExternalBrowser } from '@tarvo/core/links/openLinks';
import { debugLogger } from '@tarvo/core/logging/debugLogger';
import { useTypedNavigation } from '@tarvo/core/navigation/useTypedNavigation';
import { useInAppBrowser } from '../organisms/InAppBrowserModal/useInAppBrowser';

const debug = debugLogger('tarvo:ui:hooks:useContentfulQuickLinkItem');

/** Acts on a link of the content by its type. A link that lacks what its type needs does nothing. */
export function useContentfulQuickLinkItem() {
  const navigation = useTypedNavigation();
  const openInAppBrowser = useInAppBrowser();
  // Taken at render, so listeners to the modal get the login state from before the browser opened
  // and can compare it with a later one.
  const originalIsLoggedIn = useMemberId() !== undefined;

  // The default covers only undefined; null would fail at the destructuring below.
  async function onPress(record: ContentfulLink = {}) {
    const { contentType, title, url, termsAndConditions, page, link, phoneNumber, emailAddress } = record;
    debug('onPress', contentType, url);

    switch (contentType) {
      case 'external-link':
        if (!url) break;
        if (record.openUsingInAppBrowser)
          openInAppBrowser({ url }, { context: { InAppBrowserModal: { url, originalIsLoggedIn } } });
        else await openExternalBrowser(url);
        break;
      case 'termsAndConditionsLink':
        if (termsAndConditions)
          navigation.navigate('ContentfulTncScreen', { id: termsAndConditions.id, title });
        break;
      case 'internal-link':
      case 'page':
        // Without an id there is no page to load. The page's own title goes before that of the
        // link, and an empty one counts too, since only null or undefined falls through.
        if (page?.id)
          navigation.navigate('ContentfulPageScreen', { title: page.title ?? title, pageId: page.id });
        break;
      case 'deepLink':
        if (link) await openExternalBrowser(link);
        break;
      case 'map-link':
        navigation.push('MapStack', { screen: 'MapScreen', params: mapRequestOf(record) });
        break;
      case 'phone-link':
        if (phoneNumber) dialPhoneNumber(phoneNumber);
        break;
      case 'email-link':
        if (emailAddress) await openExternalBrowser(`mailto:${emailAddress}`);
        break;
    }
  }

  return { onPress };
}
