/*
 * Runs the nearby section: it joins the carousel group, the tracked flights, the location
 * permission and the places held by useNearbyRows into one object for the view. Places are loaded
 * on focus once the group and bookmark requests have settled, and looked up again when a new group
 * arrives or the user refreshes. The rows hold the selection as a value while the options are
 * derived on each render, so the two are matched again each time.
 */
import { keepPreviousData } from '@tanstack/react-query';
import { useLogItemTap } from '@tarvo/core/analytics/useLogTap';
import { checkLocationPermission } from '@tarvo/core/device/permissionChecks';
import { useOnForeground } from '@tarvo/core/device/useAppState';
import { useBookmarkApi } from '@tarvo/core/domains/bookmarks/useBookmarkApi';
import { useContentfulGetExploreNearbyQuery } from '@tarvo/core/domains/content/queries/promotions';
import { convertToKDXParamPoiIds } from '@tarvo/core/domains/map/identifiers';
import { isAtAirportAtom } from '@tarvo/core/domains/map/mapAtoms';
import type { NearbyItem, NearbySection } from '@tarvo/core/domains/shops/nearby/nearbyItems';
import {
  isGateOption,
  NEARBY_AIRPORT_OPTION_VALUE,
  YOUR_LOCATION_OPTION_VALUE,
} from '@tarvo/core/domains/shops/nearby/nearbyPlaces';
import { useNearbyDefaultCarousel } from '@tarvo/core/domains/shops/nearby/useNearbyDefaultCarousel';
import { useNearbyRows } from '@tarvo/core/domains/shops/nearby/useNearbyRows';
import { nearbyCarouselAtom } from '@tarvo/core/domains/shops/nearbyCarouselAtom';
import { unlessStalled, useIsWorthWaiting } from '@tarvo/core/startup/unlessStalled';
import { useCarouselItemHandler } from '@tarvo/ui/hooks/useCarouselItemHandler';
import { useAtom, useAtomValue } from 'jotai';
import { useEffect, useEffectEvent, useState } from 'react';
import { useLeaveLanding } from './useLeaveLanding';
import { useLoadOnFocus } from './useLoadOnFocus';
import { useNearbyOptions } from './useNearbyOptions';

/**
 * Loading comes first and hides any selection behind the skeleton. A value that is neither a gate
 * nor the phone's place counts as the airport.
 */
function renderModeOf({ isGettingPois, selectedValue }: ReturnType<typeof useNearbyRows>) {
  if (isGettingPois) return 'skeleton';
  if (isGateOption(selectedValue)) return 'nearGate';
  return selectedValue === YOUR_LOCATION_OPTION_VALUE ? 'nearbyYourLocation' : 'nearbyDefault';
}

export function useShopAndDineNearBy({ onRefreshed }: { onRefreshed?(): void }) {
  const [received, groupQuery] = useContentfulGetExploreNearbyQuery();
  const [group, setGroup] = useAtom(nearbyCarouselAtom);
  const { bookmarkQuery, bookmarkRes } = useBookmarkApi('flight', { placeholderData: keepPreviousData });
  const isAtAirport = useAtomValue(isAtAirportAtom);
  const [hasLocationPermission, setHasLocationPermission] = useState(false);
  const rows = useNearbyRows();
  const { defaultSections } = useNearbyDefaultCarousel();
  const { preserve, pushOnce } = useLeaveLanding();
  const { onPress: followContentLink } = useCarouselItemHandler();
  const logItemTap = useLogItemTap();

  // With no places found around the phone it counts as not located, and the first option becomes
  // the airport.
  const isLocated = hasLocationPermission && isAtAirport && rows.yourLocationPois.length > 0;
  const options = useNearbyOptions(isLocated, bookmarkRes?.bookmarkList);
  const selectedNearbyOption = options.find(({ value }) => value === rows.selectedValue) ?? options[0];
  // The selected option can vanish, for example when its flight goes out of date or the phone's
  // place takes over from the airport. The selection then moves to the first option. This happens
  // during render, so the comparison is needed to keep select from being called every time.
  if (selectedNearbyOption.value !== rows.selectedValue) rows.select(selectedNearbyOption.value);

  // A check that fails counts as no permission, so whoever awaits this does not fail with it.
  const checkPermission = async () =>
    setHasLocationPermission(await checkLocationPermission().catch(() => false));
  useOnForeground(() => void checkPermission());

  // An effect event reads the current rows without being a dependency, so the effect below runs
  // for a new group and not for each change of the rows.
  const onGroup = useEffectEvent(() => {
    // Too late for the first look, or new since.
    if (!rows.isGettingPois) void rows.refresh(checkPermission);
  });
  useEffect(() => {
    if (!received) return;
    setGroup(received);
    onGroup();
  }, [received, setGroup]);

  // isFetching also turns false when a request has failed, so a failure does not hold back the
  // first load.
  const isNearbyLoading = useIsWorthWaiting(groupQuery.isFetching || bookmarkQuery.isFetching);
  useLoadOnFocus(
    !isNearbyLoading,
    () =>
      void rows.load(() => {
        // Started without being awaited: load gets only the promise of the permission check.
        void bookmarkQuery.refetch();
        return checkPermission();
      }),
  );

  function moreButtonClicked(row: NearbySection) {
    const carousels = group?.nearbyCarousels ?? [];
    // A row drawn from an earlier group may carry an old title, so the id is tried when no title
    // matches.
    const nearbyCarousel =
      carousels.find(({ title }) => title === row.title) ?? carousels.find(({ id }) => id === row.id);
    if (!nearbyCarousel || rows.selectedValue === NEARBY_AIRPORT_OPTION_VALUE) return;
    const params = { nearbyCarousel, options, defeaultOptionIndex: options.indexOf(selectedNearbyOption) };
    pushOnce('GeneralStack', { screen: 'NearbyDetailScreen', params });
  }

  // Content items follow their own link, which does not go through pushOnce, so the selection is
  // preserved by hand. Other items open as a place on the map, and pushOnce preserves it for them.
  function handleNearbyItemPress(_index: number, item: NearbyItem, rowId: string) {
    if (item.contentfulItem) {
      preserve();
      return void followContentLink(item.contentfulItem);
    }
    const click = rowId === 'nearby_shop' ? 'shopTheMomentItemClick' : 'feastYourWayItemClick';
    logItemTap(click, { screen: 'ShopDineIndex', itemIdentifier: item.title });
    pushOnce('MapStack', { screen: 'MapScreen', params: convertToKDXParamPoiIds([item.externalId ?? '']) });
  }

  async function nearbyContentRefreshed() {
    // The permission check and the group's refetch run side by side. onRefreshed is called only
    // after the whole refresh has resolved.
    await rows.refresh(() => Promise.all([checkPermission(), unlessStalled(groupQuery.refetch())]));
    onRefreshed?.();
  }

  return {
    options,
    selectedNearbyOption,
    handleLocationOptionSelected: rows.choose,
    exploreNearbyRenderMode: renderModeOf(rows),
    poiSections: rows.poiSections,
    yourLocationPois: rows.yourLocationPois,
    defaultSections,
    moreButtonClicked,
    handleNearbyItemPress,
    nearbyContentRefreshed,
  } as const;
}
