/*
 * Supplies the press handlers of a facility card, all derived from its row: one for the details,
 * one for the address on the map and one for dialling.
 */
import {
  type FacilityCardRow,
  mapRequestOfAddress,
  mapRequestOfCard,
} from '@tarvo/core/domains/chat/cards/facilityCardRow';
import { dialPhoneNumber } from '@tarvo/core/links/openLinks';
import { useTypedNavigation } from '@tarvo/core/navigation/useTypedNavigation';

export function useFacilityCardPresses(row: FacilityCardRow) {
  const navigation = useTypedNavigation();
  const { artAndCultureDetail: programme, shopSummaryForDetail: shop } = row;

  // The first match wins: a row with both a programme and a shop opens the programme. The map
  // comes last, and if no request can be made for it the press does nothing.
  function openDetails() {
    const params = mapRequestOfCard(row);
    if (programme)
      navigation.navigate('GeneralStack', {
        screen: 'ArtAndCultureDetailScreen',
        params: { item: programme },
      });
    else if (shop)
      navigation.navigate('GeneralStack', {
        screen: 'ShopDetailScreen',
        params: { item: shop, prevRouteName: 'ChatRoomScreen' },
      });
    else if (params) navigation.navigate('MapStack', { screen: 'MapScreen', params });
  }

  function openAddress() {
    const params = mapRequestOfAddress(row);
    // `push` adds a new entry to the stack, where `navigate` may reuse one that is already there.
    if (params) navigation.push('MapStack', { screen: 'MapScreen', params });
  }

  return { openDetails, openAddress, dial: () => dialPhoneNumber(row.phone ?? '') };
}
