/**
 * Links home screen buttons, permission dialogs and the crazy ad's controls to their event bases.
 * eventNameOf adds a suffix without changing the base, so both 'home_luggo' and 'whatsNewMore'
 * keep their spelling and case in the event's name.
 */
export const HOME_BUTTONS = {
  luggo: 'home_luggo',
  inbox: 'home_inbox',
  more: 'home_more',
  whatsNew: 'whatsNewMore',
  specialAnnouncementTap: 'home_special_announcement',
  findYourWayCardTap: 'home_find_your_way_card',

  locationPermissionDialog: 'location_permission',
  bluetoothPermissionDialog: 'bluetooth_permission',

  map: 'map',
  facilitiesServices: 'facilitiesServices',
  assistanceAccessibility: 'assistanceAccessibility',
  qvxQuickMenu: 'quick_menu_item',

  personaListDropdownMenuFilterClose: 'personas_type_filter_close',
  personaListViewMore: 'promotion_header',

  crazyAdImagePress: 'home_crazy_ad_content',
  crazyAdExplore: 'home_crazy_ad_explore',
  crazyAdClose: 'home_crazy_ad_close',
  crazyAdDontShow: 'home_crazy_ad_dont_show',

  hotPicksForYouViewMoreTap: 'HOME_HP_viewmore',
};
