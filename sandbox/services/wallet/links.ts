/*
 * Makes the app links that start an import or a save for an airline, and reads the airline back
 * from the id inside them. `addressOf` writes the id as code, hyphen and end in seconds, and
 * `airlineCodeOf` must split it the same way.
 */
import { now } from '../../frame/clock';
import { siteOrigin } from '../../frame/sites';

const LIFETIME_S = 3600;

/** An id holds the airline and its own end, so offers and requests need no state. */
function addressOf(kind: 'offers' | 'requests', iata: string, lifetime: number) {
  const expires = Math.floor(now() / 1000) + lifetime;
  const address = `${siteOrigin('wallet')}/${kind}/${iata}-${expires}?expires=${expires}`;
  // Encoded twice, so one decoding still leaves a single query value: a colon becomes %253A, then
  // %3A.
  return encodeURIComponent(encodeURIComponent(address));
}

/** Nothing for one that has lapsed. */
export function airlineCodeOf(id: string) {
  // An id without a hyphen gives NaN, which fails the comparison and counts as lapsed.
  const [iata, expires] = id.split('-');
  return Number(expires) * 1000 > now() ? iata : undefined;
}

const importLink = (iata: string, lifetime = LIFETIME_S) =>
  `tarvo://digitalWallet/import?verifierRequestURL=${addressOf('requests', iata, lifetime)}&iata=${iata}`;

const saveLink = (iata: string, lifetime = LIFETIME_S) =>
  `tarvo://digitalWallet/save?idvOfferURL=${addressOf('offers', iata, lifetime)}&iata=${iata}`;

/**
 * A negative lifetime puts the end an hour in the past, so those links have lapsed when they are
 * made.
 */
export const airlineLinks = () => ({
  import: importLink('ZQ'),
  expiredImport: importLink('ZQ', -LIFETIME_S),
  unknownAirlineImport: importLink('Y0'),
  save: saveLink('ZQ'),
  expiredSave: saveLink('ZQ', -LIFETIME_S),
  unknownAirlineSave: saveLink('Y0'),
});
