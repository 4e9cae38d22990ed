export { MyFavoriteScreen } from './screens/MyFavoriteScreen/MyFavoriteScreen';
export { NearbyDetailScreen } from './screens/NearbyDetailScreen/NearbyDetailScreen';
export { ShopAndDineFilterScreen } from './screens/ShopAndDineFilterScreen/ShopAndDineFilterScreen';
export { ShopAndDineScreen } from './screens/ShopAndDineScreen/ShopAndDineScreen';
export { ShopDetailScreen } from './screens/ShopDetailScreen/ShopDetailScreen';
export { ShopScreen } from './screens/ShopScreen/ShopScreen';
