/** Airlines that take documents from the digital wallet, and offer boarding by face on the routes named. */
export const PARTNER_AIRLINES = [
  { iata: 'ZQ', appLink: 'zumoair://wallet', flightTokenAirports: ['QBA', 'QLM', 'XVN'] },
  { iata: 'XV', appLink: 'velmora://wallet', flightTokenAirports: ['XVN'] },
];
