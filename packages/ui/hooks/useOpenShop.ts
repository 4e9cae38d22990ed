import { useShopSummaries } from '@tarvo/core/domains/shops/useShops';
import { useTypedNavigation } from '@tarvo/core/navigation/useTypedNavigation';

/** Gives the function that opens a brand's page. It answers false for a brand that the data lacks. */
export function useOpenShop() {
  const navigation = useTypedNavigation();
  const summaries = useShopSummaries();

  return (brandId: string, prevRouteName?: string) => {
    const item = summaries.find((summary) => summary.brandId === brandId);
    if (item)
      navigation.navigate('GeneralStack', { screen: 'ShopDetailScreen', params: { item, prevRouteName } });
    return Boolean(item);
  };
}
