/**
 * Links shop and dine buttons to their event bases. The keys shop, dine, vlRewards and myFavorite
 * share 'shop_dine_index', so a tap on any of them is named "shop_dine_index_tap" and the name
 * alone can't say which was pressed.
 */
export const SHOPS_BUTTONS = {
  shop: 'shop_dine_index',
  dine: 'shop_dine_index',
  vlRewards: 'shop_dine_index',
  myFavorite: 'shop_dine_index',
  shopDineFeastYourWayViewMore: 'shopDineFeastYourWayViewMore',
  shopIndexFilter: 'shop_dine_quick_filter',

  shopListSearchbar: 'shop_dine_search_bar',
  shopListSearch: 'shop_dine_search',

  shopDineFilterApply: 'shop_dine_list_filter_apply',
  shopDineFilterResetAll: 'shop_dine_filter_reset_all',

  shopDetailClose: 'shop_dine_detail_screen_close',
  shopDineDetailMap: 'shop_dine_detail_map',
  bookmark: 'shop_dine_detail_bookmark',
  unbookmark: 'shop_dine_detail_unbookmark',
  shopShare: 'shop_dine_detail_share',
  shopDetailShopNow: 'shop_dine_detail_shop_now',
  shopDetailFoodOrder: 'shop_dine_detail_food_order',

  youMayAlsoLikeViewMoreTap: 'SD_HP_Link',
};
