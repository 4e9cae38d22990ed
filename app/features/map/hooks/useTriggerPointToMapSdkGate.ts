/*
 * Checks the position when the number of tracked flights or the state of the map changes, and
 * again when the app returns to the foreground. The map SDK is enabled only if both conditions
 * hold at that check.
 */
import { useOnForeground } from '@tarvo/core/device/useAppState';
import { useFlightBookmarks } from '@tarvo/core/domains/bookmarks/useFlightBookmarks';
import { useEnableMapSdk } from '@tarvo/core/domains/map/useEnableMapSdk';
import { IndoorMapModule } from '@tarvo/platform/indoorMap';
import { useEffect, useEffectEvent } from 'react';

/** Starts the map early for a traveller who is at the airport and tracks a flight. */
export function useTriggerPointToMapSdkGate() {
  const { bookmarkedFlightList } = useFlightBookmarks({ autoRefetchOnFocus: false });
  const { enableMapSdkIfNeeded, isMapInitialized } = useEnableMapSdk();
  const trackedCount = bookmarkedFlightList?.length ?? 0;

  async function check(isWanted: boolean) {
    // A module without this method gives undefined, which counts as not being there, just like a
    // failed check.
    const isAtAirport = await IndoorMapModule.isAtAirportByGps?.().catch(() => false);
    if (isAtAirport && isWanted) void enableMapSdkIfNeeded('trigger2_trackedFlight_atAirport');
  }

  const checkOnChange = useEffectEvent(check);
  useEffect(() => {
    void checkOnChange(trackedCount > 0 && !isMapInitialized);
  }, [trackedCount, isMapInitialized]);
  useOnForeground(() => void check(trackedCount > 0));
}
