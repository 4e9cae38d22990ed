/*
 * Gathers the app's own shops, summaries and art programmes through hooks, then has
 * `buildFacilityRow` merge them with each element of a message, in the message's order.
 */
import { useSprintfTranslation } from '../../../language/useSprintfTranslation';
import { artAndCultureAtom } from '../../content/stores';
import { useLocaleAtomValue } from '../../content/useLocaleAtomValue';
import { useFormatShopAddress } from '../../shops/shopAddress';
import { useShopSummaries, useShops } from '../../shops/useShops';
import { type ChatRoomMessage, MessageType } from '../messages/chatRoomMessage';
import { buildFacilityRow } from './buildFacilityRow';

/** One card for each shop, art programme or facility of the message. */
export function useMixedFacilityCardData({ respondType, elements = [] }: ChatRoomMessage) {
  const { t } = useSprintfTranslation();
  const summaries = useShopSummaries();
  const shops = useShops().shopAndDineResponse;
  // Until programmes are there, the empty object makes each lookup miss, and art falls through to
  // the other builders.
  const programmes = useLocaleAtomValue(artAndCultureAtom)?.artCulture ?? {};
  const formatShopAddress = useFormatShopAddress();

  // Stays below the hooks, which React needs called in the same order on every render.
  if (respondType !== MessageType.FACILITY) return [];
  return elements.map((element) =>
    buildFacilityRow(element, { t, summaries, shops, programmes, formatShopAddress }),
  );
}
