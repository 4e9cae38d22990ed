/*
 * Sorts the gifts of one status and shows them as cards, leaving the loading and empty states to
 * `RewardList`; selecting a gift opens its verification screen.
 */
import type { Gift } from '@tarvo/api/records';
import { OfferTypes } from '@tarvo/core/domains/rewards/offerTypes';
import { type SortPickOption, sortGifts } from '@tarvo/core/domains/rewards/rewardSorting';
import { useTypedNavigation } from '@tarvo/core/navigation/useTypedNavigation';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { GiftCard } from './GiftCard';
import { RewardList, type RewardQuery } from './RewardList';

interface GiftListViewProps {
  /**
   * Required, unlike the coupons: the caller supplies an empty array while nothing has loaded.
   */
  data: Gift[];
  query: RewardQuery;
  sortOption: SortPickOption | undefined;
  style: StyleProp<ViewStyle>;
  onRedeemedSucess(): void;
}

export function GiftListView({ data, query, sortOption, style, onRedeemedSucess }: GiftListViewProps) {
  const navigation = useTypedNavigation();
  // The gift travels with the callback, so the verification screen can have the gift lists
  // reloaded without knowing where they are kept.
  const verify = (gift: Gift) =>
    navigation.navigate('GeneralStack', {
      screen: 'GiftVerificationScreen',
      params: { gift, onRedeemedSucess },
    });
  return (
    <View style={style}>
      <RewardList kind={OfferTypes.Gift} query={query} isEmpty={data.length === 0}>
        {sortGifts(data, sortOption).map((gift) => (
          <GiftCard key={gift.userOfferId} gift={gift} onGiftSelectButtonPress={() => verify(gift)} />
        ))}
      </RewardList>
    </View>
  );
}
