import type { TranslationKey } from '@tarvo/i18n/keys';
import type { ImageKey } from '@tarvo/ui/assets/images';
import { TEST_IDS } from '@tarvo/ui/testIds';

export interface TabEntry {
  name: 'Home' | 'Flights' | 'QVX' | 'ShopAndDine' | 'Me';
  label: TranslationKey;
  icon: ImageKey;
  focusedIcon: ImageKey;
  testID: string;
  /** The centre button: it floats above the bar, shows no label and opens the quick menu. */
  isFloating?: boolean;
}

const IDS = TEST_IDS.bottomMenu.Tab;

/** Analytics name the current tab by its position, so the order is fixed. */
export const BOTTOM_TAB_SCREENS: TabEntry[] = [
  {
    name: 'Home',
    label: 'tabbar_home',
    icon: 'Tab_bar/icHome/icHome',
    focusedIcon: 'icHomeSelected/icHomeSelected',
    testID: IDS.HOME,
  },
  {
    name: 'Flights',
    label: 'tabbar_flights',
    icon: 'Tab_bar/icFlight/icFlight',
    focusedIcon: 'icFlightSelected/icFlightSelected',
    testID: IDS.FLIGHTS,
  },
  {
    name: 'QVX',
    label: 'tabbar_quick_menu',
    icon: 'Tab_bar/icTarvoTabBar/NavigationBarButton',
    focusedIcon: 'Tab_bar/icTarvoTabBar/NavigationBarButton',
    testID: IDS.QVX,
    isFloating: true,
  },
  {
    name: 'ShopAndDine',
    label: 'tabbar_shop_and_dine',
    icon: 'Tab_bar/icShopAndDine/icShopAndDine',
    focusedIcon: 'icShopAndDineSelected/icShopAndDineSelected',
    testID: IDS.SHOP_AND_DINE,
  },
  {
    name: 'Me',
    label: 'tabbar_me',
    icon: 'Tab_bar/icMe/icMe',
    focusedIcon: 'icMeSelected/me',
    testID: IDS.ME,
  },
];
