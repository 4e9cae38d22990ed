/*
 * Holds what the app does for links that need more than a change of route, such as logging a tap,
 * converting map identifiers or opening a web page. useManualLinkHandlers builds a table from path
 * to handler, and useLinkingHandler registers one function that looks up the path and passes on
 * its query. Screens and in-app pages are opened through the navigation queue, since a link can
 * arrive before navigation is ready.
 */
import { StackActions } from '@react-navigation/native';
import { useLogItemTap, useLogTap } from '@tarvo/core/analytics/useLogTap';
import { isKnownSite, SERVICE_BOOKING_URL } from '@tarvo/core/browser/addresses';
import {
  convertToKDXCheckin,
  convertToKDXGate,
  convertToKDXGateId,
  convertToKDXParamPoiIds,
} from '@tarvo/core/domains/map/identifiers';
import { openExternalBrowser } from '@tarvo/core/links/openLinks';
import { isWebUrl } from '@tarvo/core/links/parseUrl';
import { debugLogger } from '@tarvo/core/logging/debugLogger';
import { navigationQueue } from '@tarvo/core/navigation/navigationQueue';
import { navigationRef } from '@tarvo/core/navigation/navigationRef';
import { useEcouponNavigation } from '@tarvo/ui/organisms/InAppBrowserModal/useEcouponNavigation';
import { useInAppBrowser } from '@tarvo/ui/organisms/InAppBrowserModal/useInAppBrowser';
import { useEffect, useEffectEvent } from 'react';
import { parseAppPath } from './appPath';
import { linkingHandlerRegistry } from './linkingHandlerRegistry';
import type { ManualLinkPath } from './manualLinkPaths';
import { useWalletLinkHandlers } from './useWalletLinkHandlers';

const debug = debugLogger('tarvo:app:hooks:useLinkingHandler');

type Query = Partial<Record<string, string>>;
/**
 * Keyed by ManualLinkPath, so the compiler reports a path that has no handler. isFromApp may be
 * absent, and then counts as a link from outside.
 */
type Handlers = Record<ManualLinkPath, (query: Query, isFromApp?: boolean) => void>;

/**
 * Takes identifiers that are already in the map's own form, so callers convert gates and desks
 * first.
 */
function showOnMap(poiIds: string[]) {
  // A push adds a new map on top even when one is open, so going back returns to the earlier one.
  const push = StackActions.push('MapStack', {
    screen: 'MapScreen',
    params: convertToKDXParamPoiIds(poiIds),
  });
  navigationQueue.enqueue(() => navigationRef.dispatch(push));
}

/**
 * Builds a new table at each render, so the handlers use the current values of the hooks they
 * close over.
 */
function useManualLinkHandlers(): Handlers {
  const logTap = useLogTap();
  const logItemTap = useLogItemTap();
  const { navigateToEcouponDestination } = useEcouponNavigation();
  const openBrowser = useInAppBrowser();
  const openPage = (url: string) => navigationQueue.enqueue(() => openBrowser({ url }));
  const walletHandlers = useWalletLinkHandlers();

  return {
    ...walletHandlers,
    '/bookAirportServices': () => {
      logTap('bookAirportServices');
      openPage(SERVICE_BOOKING_URL);
    },
    '/checkInDeskLocation': ({ checkInDesk }) => {
      // Checked before logging, so a link without a desk leaves no trace in the analytics.
      if (!checkInDesk) return;
      logItemTap('liveActivityCheckInDeskLocation', { checkInDesk });
      // One link can name several desks: "A/B" becomes ["A", "B"] and shows both on the map.
      showOnMap(convertToKDXCheckin(checkInDesk.split('/')));
    },
    '/ShopAndDine': () => {
      logTap('liveActivityShopAndDine');
      navigationQueue.enqueue(() =>
        navigationRef.navigate('BottomTab', { screen: 'ShopAndDine', params: { scrollToNearby: true } }),
      );
    },
    '/gateLocation': ({ gate, entrance }) => {
      if (!gate) return;
      // Both kinds of link show the same map. The entrance just decides which event is logged.
      logItemTap(entrance === 'gateLocation' ? 'liveActivityGateLocation' : 'liveActivityGoToGate', { gate });
      showOnMap([convertToKDXGate(convertToKDXGateId(gate))]);
    },
    '/luggoCenter': () => {
      logTap('luggosCenter');
      navigationQueue.enqueue(() =>
        navigationRef.navigate('GeneralStack', { screen: 'LuggoCoordinatorScreen' }),
      );
    },
    '/flightDetailInfo': ({ source, flightID = '' }) => {
      // Logs and opens nothing itself. The route belongs to rewritePath, which has a rule that
      // turns "flightDetailInfo?flightID=1" into "flightInfo/1".
      if (source === 'LiveActivity') logItemTap('liveActivityFlightDetails', { flightId: flightID });
    },
    // Anyone can send this link. The app's own window shows no address, so a stranger's page could pass for the login.
    '/web': ({ url }, isFromApp) => {
      // A missing address, or one that isWebUrl refuses, ends here and opens neither window.
      if (!url || !isWebUrl(url)) return;
      if (isFromApp || isKnownSite(url)) openPage(url);
      else void openExternalBrowser(url);
    },
    '/ecouponlist': ({ offerId }) => navigateToEcouponDestination(offerId),
  };
}

/** Follows the manual links. Mount it once, inside the navigation container and outside any navigator. */
export function useLinkingHandler() {
  const handlers = useManualLinkHandlers();

  // Sees the handlers of the latest render, although the effect below registers just once.
  const handleLinkingManually = useEffectEvent((path: string, isFromApp?: boolean) => {
    // The pathname must equal a key in full, so "/luggoCenter/more" finds no handler and is merely
    // logged. If a query repeats a key, its last value counts.
    const { pathname, searchParams } = parseAppPath(path);
    const [, handle] = Object.entries(handlers).find(([manualPath]) => manualPath === pathname) ?? [];
    if (handle) handle(Object.fromEntries(searchParams), isFromApp);
    else debug('_handleLinkingManually: no matching path');
  });

  useEffect(() => {
    linkingHandlerRegistry.register((...link) => handleLinkingManually(...link));
    // unregister takes no argument and so cannot tell two mounted copies of this hook apart.
    return () => linkingHandlerRegistry.unregister();
  }, []);
}
