/**
 * Supplies event bases for the "more" entries and a few other content buttons. buttonTable.ts
 * spreads the transport, parking and tags tables after this one, so a key repeated there would
 * replace its value.
 */
export const CONTENT_BUTTONS = {
  flightToken: 'flightToken',
  moreMyFavoritesTap: 'more_my_favorites',
  moreArtAndCultureTap: 'more_art_culture',
  moreWifiTap: 'more_wifi',
  moreLuggosTap: 'more_luggo',
  moreSettingTap: 'more_setting',
  moreContactUsTap: 'more_contact_us',
  moreAboutTarvoTap: 'more_about_tarvo',
  moreAppSuggestionsTap: 'more_app_suggestions',
  moreTransportTFAirport: 'more_transport_to_from_airport',
  moreParking: 'more_parking',
  moreMainlandMacau: 'more_mainland_macao',

  procedures: 'procedures',

  vltb: 'vlTourismBoardInfoServices',
};
