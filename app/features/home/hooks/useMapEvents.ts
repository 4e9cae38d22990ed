/*
 * Subscribes to the indoor map for as long as the calling component is mounted, and turns its
 * events into navigation, inbox messages and the airport flag. Events that navigate act only if
 * the map is still the page in front, and two of them first release the map on Android. A
 * proximity event is stored as an inbox message before the notification that points to it goes
 * out.
 */
import { StackActions, type StackActionType } from '@react-navigation/native';
import { inboxControllerCreateMessage } from '@tarvo/api/operations';
import { TAP_TAGGING_PARAMS_MAPPING } from '@tarvo/core/analytics/labels/taps';
import { useLogTap } from '@tarvo/core/analytics/useLogTap';
import { isAndroid } from '@tarvo/core/device/platform';
import { isAtAirportAtom } from '@tarvo/core/domains/map/mapAtoms';
import { releaseMap } from '@tarvo/core/domains/map/releaseMap';
import { useNotification } from '@tarvo/core/domains/notifications/notificationContext';
import { getBackendLanguage } from '@tarvo/core/language/engine';
import { logError } from '@tarvo/core/logging/crashLog';
import { debugLogger } from '@tarvo/core/logging/debugLogger';
import { rememberPage } from '@tarvo/core/navigation/front';
import { goBack, navigationRef } from '@tarvo/core/navigation/navigationRef';
import { indoorMapEvents } from '@tarvo/platform/indoorMap';
import type { IndoorMapEvent, ProximityMessage } from '@tarvo/platform/indoorMap/types';
import { useSetAtom } from 'jotai';
import { useEffect, useEffectEvent } from 'react';

const debug = debugLogger('tarvo:app:screens:HomeScreen');

/** Through the container, which asks the map's own stack first. The home tab's navigation would pass it by. */
const openOverMap = (action: StackActionType) => navigationRef.dispatch(action);

/**
 * Ends at once on other systems. A failed release is logged and swallowed, so the navigation after
 * it still gets its turn.
 */
async function leaveMap(occasion: string) {
  if (!isAndroid()) return;
  await releaseMap().catch((error: unknown) =>
    debug(`Failed to cleanup map fragment on ${occasion}: error=%s`, error),
  );
}

/** Follows the indoor map's events on behalf of the whole app. */
export function useMapEvents() {
  const logTap = useLogTap();
  const { sendNotification } = useNotification();
  const setIsAtAirport = useSetAtom(isAtAirportAtom);

  const logFilter = (category: string) => logTap('mapSearchQuickFilter', { category });

  async function announce(message?: ProximityMessage) {
    const language = getBackendLanguage();
    const title = message?.titles?.[language] ?? '';
    // `||` also replaces a text that is present but empty, so the message has a body in either
    // case.
    const body = message?.messages?.[language] || 'Proximity Detected';
    // A failed request becomes undefined and ends the function below. No notification goes out
    // without a stored message behind it.
    const answer = await inboxControllerCreateMessage({
      body: { title, body, type: 'campaign', deliveryTimestamp: Date.now(), read: false, language },
    }).catch(() => undefined);
    const created = answer?.data.data;
    if (!created) return;
    await sendNotification({
      title: title || 'Tarvo',
      body,
      data: { type: 'campaign', contentId: created.contentId ?? undefined },
    });
  }

  // The subscription is made once, yet as an effect event this sees the values of the latest
  // render.
  const handle = useEffectEvent(async ({ type, message }: IndoorMapEvent) => {
    // Has to come before any await, as it notes the page on which the press happened. Of two
    // presses on the map, the second finds another page in front after its wait and does nothing.
    const isStillThere = rememberPage();
    // Of two quick presses, the second must neither open a screen again nor close the one underneath.
    const isMapInFront = () => isStillThere() && navigationRef.getCurrentRoute()?.name === 'MapScreen';
    switch (type) {
      case 'EventType_Back':
        // The release comes before the screen closes, and the check after it, because the front
        // page may change during the wait.
        await leaveMap('back');
        if (isMapInFront()) goBack();
        return;
      case 'EventType_OpenShoppingAndDining':
        await leaveMap('shop and dine');
        if (!isMapInFront()) return;
        // Logged after the check, so a press that is dropped does not count as a tap.
        logFilter(TAP_TAGGING_PARAMS_MAPPING.mapSearchQuickFilterShopAndDine);
        return openOverMap(StackActions.push('ShopAndDineScreen', { fromNative: true }));
      case 'EventType_OpenArtAndCulture':
        // With no release there is no wait either: the check and the push run while the event is
        // being delivered.
        if (!isMapInFront()) return;
        logFilter(TAP_TAGGING_PARAMS_MAPPING.mapSearchQuickFilterArtAndCulture);
        return openOverMap(StackActions.push('ArtAndCultureScreen'));
      case 'EventType_ProximityDetected':
        return announce(message);
      case 'EventType_EnterAirport':
        return setIsAtAirport(true);
      case 'EventType_ExitAirport':
        return setIsAtAirport(false);
    }
  });

  // The arrow returns what subscribe gives, which React runs as the cleanup. Rejections are logged
  // here because the emitter gets no promise to handle.
  useEffect(() => indoorMapEvents.subscribe((event) => void handle(event).catch(logError)), []);
}
