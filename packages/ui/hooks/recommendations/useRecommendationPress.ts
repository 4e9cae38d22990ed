/*
 * Returns the action for a press on a recommendation. A link that `cardTargetOf` can resolve
 * decides where to go, through `follow`. Otherwise `openReference` goes by the item's type and the
 * facts found in the catalogues. The `Origin` travels along either way, so that the destination
 * can be told where the press came from.
 */
import { type CardTarget, cardTargetOf } from '@tarvo/core/domains/content/cardTarget';
import type { RecommendationItem } from '@tarvo/core/domains/home/recommendations/recommendationItem';
import { resolveReference } from '@tarvo/core/domains/home/recommendations/references';
import { useCatalogues } from '@tarvo/core/domains/home/recommendations/useCatalogues';
import type { KDXParam } from '@tarvo/core/domains/map/identifiers';
import { openDeeplinkIfNecessary, openIfPossible } from '@tarvo/core/links/openLinks';
import { useTypedNavigation } from '@tarvo/core/navigation/useTypedNavigation';
import { useInAppBrowser } from '../../organisms/InAppBrowserModal/useInAppBrowser';
import { useOpenShop } from '../useOpenShop';

interface Origin {
  previousScreen?: string;
  isMaintenanceEnabled?: boolean;
}

export function useRecommendationPress() {
  const navigation = useTypedNavigation();
  const openInAppBrowser = useInAppBrowser();
  const openShop = useOpenShop();
  const catalogues = useCatalogues();

  // Adds the maintenance flag only to an actual request: `{ poiIds: ['g'] }` gains
  // `isMaintenanceEnabled: false`, while no request gives empty params.
  function openMap(request: KDXParam | undefined, { isMaintenanceEnabled = false }: Origin) {
    // `push` puts a new map on top even when one is open already, where `navigate` might return to
    // that one.
    navigation.push('MapStack', {
      screen: 'MapScreen',
      params: request ? { ...request, isMaintenanceEnabled } : {},
    });
  }

  async function follow(target: CardTarget, origin: Origin) {
    switch (target.kind) {
      case 'web':
        // The in-app browser is the fallback, for an address that was not taken as a deep link.
        if (!(await openDeeplinkIfNecessary(target.url))) openInAppBrowser({ url: target.url, ...origin });
        return;
      case 'page':
        return navigation.navigate('ContentfulPageScreen', {
          title: target.title,
          pageId: target.pageId,
          ...origin,
        });
      case 'shop':
        // `void` drops the result, so the press does not wait for the shop to open.
        return void openShop(target.brandId, origin.previousScreen);
      case 'map':
        return openMap(target.request, origin);
      case 'app':
        return openIfPossible(target.url);
    }
  }

  function openReference(item: RecommendationItem, origin: Origin) {
    const { url, poiIds, poiCategory, programme } = resolveReference(item, catalogues).facts;
    // Also names the detail page for tracking: `home` becomes `homeDetail`, and no screen gives no
    // name.
    const { previousScreen } = origin;
    // Stays undefined without a category, so that `openMap` sees no request instead of an empty
    // one.
    const category = poiCategory ? { poiCategory } : undefined;

    // The order decides. Shops and facilities go by type, so a facility with a `url` still opens
    // the map, and its ids win over its category. An item that fits no branch does nothing.
    if (item.type === 'shops') openShop(item.identifier, previousScreen);
    else if (item.type === 'facilities') openMap(poiIds ? { poiIds } : category, origin);
    else if (url) openInAppBrowser({ url, ...origin });
    else if (programme)
      navigation.navigate('GeneralStack', {
        screen: 'ArtAndCultureDetailScreen',
        params: { item: programme, pageTrackingName: previousScreen && `${previousScreen}Detail` },
      });
  }

  return async (item: RecommendationItem, previousScreen?: string, isMaintenanceEnabled?: boolean) => {
    const origin = { previousScreen, isMaintenanceEnabled };
    // A link that resolves to nothing counts as no link, and the item's own type and identifier
    // are tried instead.
    const target = item.link && cardTargetOf(item.link);
    if (target) await follow(target, origin);
    else openReference(item, origin);
  };
}
