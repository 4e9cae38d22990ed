/*
 * Keeps the selected location together with the rows found for it. `load`, `refresh` and `choose`
 * each take a turn, question the map carousel by carousel, and change the choice only if no later
 * turn has begun. While a gate is being looked up, `load` and `refresh` do nothing. Rows around
 * the phone are held apart from those of a gate, so choosing a gate does not lose them.
 */
import { useSetAtom, useStore } from 'jotai';
import { useRef, useState } from 'react';
import { isMapInitializeAtom } from '../../map/mapAtoms';
import { useEnableMapSdk } from '../../map/useEnableMapSdk';
import { nearbyCarouselAtom } from '../nearbyCarouselAtom';
import { shopAndDineInitialLoadingAtom } from './nearbyAtoms';
import { type NearbySection, usePoisConvert } from './nearbyItems';
import {
  findPlaces,
  isGateOption,
  NEARBY_AIRPORT_OPTION_VALUE,
  YOUR_LOCATION_OPTION_VALUE,
} from './nearbyPlaces';

interface Choice {
  selectedValue: string;
  isGettingPois: boolean;
  /** The rows of the selected gate. */
  poiSections: NearbySection[];
}

const settled = (selectedValue: string, poiSections: NearbySection[] = []): Choice => ({
  selectedValue,
  isGettingPois: false,
  poiSections,
});

/** The selected location and the rows that the indoor map finds for it. Only the latest choice's answer counts. */
export function useNearbyRows() {
  const store = useStore();
  const setInitialLoading = useSetAtom(shopAndDineInitialLoadingAtom);
  const { enableMapSdkIfNeeded } = useEnableMapSdk();
  const { findNearbyItemsWithPois } = usePoisConvert();
  // Starts as loading, so that the time before the first `load` does not look like a finished
  // search without results.
  const [choice, setChoice] = useState<Choice>({
    ...settled(NEARBY_AIRPORT_OPTION_VALUE),
    isGettingPois: true,
  });
  const [yourLocationPois, setYourLocationPois] = useState<NearbySection[]>([]);
  // Refs, because calls still running from earlier renders must see the current numbers.
  const latestTurn = useRef(0);
  const gateLookUps = useRef(0);

  // If `load` takes turn 1 and `choose` then takes turn 2, the check held by `load` compares 1
  // with 2 and its answer is ignored.
  function takeTurn() {
    latestTurn.current += 1;
    const turn = latestTurn.current;
    return () => turn === latestTurn.current;
  }

  // The carousels are read from the store at the time of the call, so a group received during
  // `prepare` is already used.
  async function rowsAround(option: string) {
    const rows: NearbySection[] = [];
    // The map answers one question at a time.
    for (const carousel of store.get(nearbyCarouselAtom)?.nearbyCarousels ?? []) {
      const items = findNearbyItemsWithPois(await findPlaces(carousel, option));
      if (items.length > 0) rows.push({ id: carousel.id ?? '', title: carousel.title ?? '', items });
    }
    return rows;
  }

  async function locate(isLatest: () => boolean) {
    // A map that is not initialised is not asked; the empty result then selects the airport
    // option.
    const rows = store.get(isMapInitializeAtom) ? await rowsAround(YOUR_LOCATION_OPTION_VALUE) : [];
    // Set even when a later turn has begun, since these rows describe the phone's surroundings
    // whichever option is selected.
    setYourLocationPois(rows);
    if (isLatest())
      setChoice(settled(rows.length > 0 ? YOUR_LOCATION_OPTION_VALUE : NEARBY_AIRPORT_OPTION_VALUE));
  }

  /** Starts afresh from where the phone is, unless a gate is being looked up. `prepare` must not reject. */
  async function load(prepare: () => Promise<void>) {
    if (gateLookUps.current > 0) return;
    const isLatest = takeTurn();
    setChoice((current) => ({ ...current, isGettingPois: true }));
    await prepare();
    await locate(isLatest);
    setInitialLoading({ near: false });
  }

  /** Looks again around the selected place. What was found before stays in sight meanwhile. */
  async function refresh(prepare: () => Promise<unknown>) {
    if (gateLookUps.current > 0) return;
    const isLatest = takeTurn();
    const { selectedValue } = choice;
    await prepare();
    // Both options without a gate search around the phone, so a refresh can move the selection
    // from the airport to the phone's location once rows are found.
    if (!isGateOption(selectedValue)) return locate(isLatest);
    const rows = await rowsAround(selectedValue);
    if (isLatest()) setChoice(settled(selectedValue, rows));
  }

  async function choose(value: string) {
    const isLatest = takeTurn();
    // Rows of the previous gate disappear at once. Only a gate shows as loading; for the other
    // options the turn just taken is enough to discard a pending answer.
    setChoice({ ...settled(value), isGettingPois: isGateOption(value) });
    if (!isGateOption(value)) return;

    // A count rather than a flag: with two gates chosen quickly it goes to 2, and the end of the
    // first look-up leaves 1, which still holds back `load` and `refresh`.
    gateLookUps.current += 1;
    await enableMapSdkIfNeeded('trigger3_shopDineLocationOption');
    const rows = await rowsAround(value);
    gateLookUps.current -= 1;
    if (isLatest()) setChoice(settled(value, rows));
  }

  // Takes no turn and keeps the rows, so a search already running may still replace this value.
  const select = (selectedValue: string) => setChoice((current) => ({ ...current, selectedValue }));

  return { ...choice, yourLocationPois, load, refresh, choose, select };
}
