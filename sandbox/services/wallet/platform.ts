/*
 * Plays the wallet's platform, which hands passports to the wallet and passes approved claims on
 * to airlines. An offer is shown and then claimed, which issues a credential; a request lists the
 * wanted claims, and its presentation is checked with `isGenuine` before it is stored. Offers and
 * requests carry their airline and end in the id, so each handler starts with `airlineCodeOf` and
 * answers 410 once that gives nothing. What airlines received gathers in `presentations`.
 */
import { settings } from '@tarvo/settings';
import { Hono } from 'hono';
import { DAY_MS } from '../../frame/airportClock';
import { now } from '../../frame/clock';
import { defineState } from '../../frame/state';
import { drawSubject, svg } from '../../pictures/subject';
import { PARTNER_AIRLINES } from '../configuration/partnerAirlines';
import { AIRLINES } from '../flights/airlines';
import { type Claims, cardArtwork, issue, localized, proofOf, registry } from './credentials';
import { compactDate, requireKey } from './issuer';
import { airlineCodeOf } from './links';
import { platformPages } from './platformPages';

/**
 * The order is part of the contract: a presentation must disclose exactly these names in this
 * sequence.
 */
const REQUESTED_CLAIMS = [
  'familyName',
  'givenNames',
  'passportNumberIdentifier',
  'natlCode',
  'birthDate',
  'expiryDate',
  'portrait',
];
/**
 * Shown as the preview of an offer, and reused in the claimed passport so that the two agree.
 */
const OFFERED_HOLDER = {
  familyName: 'OKANDE',
  givenNames: 'MIRA ELIN',
  birthDate: '19900314',
  sexCode: 'F',
  issuerCode: 'VLM',
};
/**
 * 2920 days, which leaves out leap days and so ends slightly before the eighth anniversary.
 */
const EIGHT_YEARS_MS = 8 * 365 * DAY_MS;
const LAPSED = { error: 'sessionExpired' };

export const presentations = defineState((): { id: string; airline: string; claims: Claims }[] => []);

function offeredClaims() {
  const figure = drawSubject('user-round', {
    x: 70,
    y: 84,
    size: 120,
    ink: '#0E2A5C',
    weight: 0.8,
    fill: '#D9A27B',
  });
  // The first line of the machine-readable zone has 44 characters, so the 22 written here are
  // followed by 22 fillers. `btoa` throws on characters beyond Latin-1, so the portrait's SVG must
  // not contain any.
  return {
    ...OFFERED_HOLDER,
    passportNumberIdentifier: 'V48201736',
    natlCode: 'VLM',
    expiryDate: compactDate(now() + EIGHT_YEARS_MS),
    mrzString: 'P<VLMOKANDE<<MIRA<ELIN'.padEnd(44, '<'),
    portrait: `data:image/svg+xml;base64,${btoa(svg(140, 152, `<path d="M0 0h140v152H0z" fill="#DCE8F5"/>${figure}`))}`,
  };
}

interface Presentation {
  credentialId: string;
  disclosures?: { name: string; value: string; proof: string }[];
}

/**
 * Comparing the names first matters, since `every` is true for an empty list and would let a
 * presentation without disclosures pass. Each proof is computed with the presented credential id,
 * so claims taken from two credentials cannot be combined.
 */
const isGenuine = ({ credentialId, disclosures = [] }: Presentation) =>
  !registry().revoked.has(credentialId) &&
  disclosures.map(({ name }) => name).join() === REQUESTED_CLAIMS.join() &&
  disclosures.every(({ name, value, proof }) => proof === proofOf(credentialId, name, value));

/** Stands between the airlines and the wallet. */
export const platform = new Hono()
  .route('/pages', platformPages)
  .get('/artwork/:issuer', (context) => {
    // Registered ahead of `requireKey`, so the card's `svgUri` loads as a plain image address
    // without a key.
    const artwork = cardArtwork(context.req.param('issuer'));
    return artwork ? context.body(artwork, 200, { 'Content-Type': 'image/svg+xml' }) : context.notFound();
  })
  .use(requireKey(settings.wallet.apiConfig.platformApiKey))
  .get('/offers/:id', (context) =>
    airlineCodeOf(context.req.param('id')) ? context.json(OFFERED_HOLDER) : context.json(LAPSED, 410),
  )
  .post('/offers/:id/claim', (context) =>
    airlineCodeOf(context.req.param('id')) ? context.json(issue(offeredClaims())) : context.json(LAPSED, 410),
  )
  .get('/requests/:id', (context) => {
    const code = airlineCodeOf(context.req.param('id'));
    if (!code) return context.json(LAPSED, 410);
    // For a code not in `AIRLINES`, `airlineName` is undefined and JSON drops it, but the claims
    // are still sent. `localized` takes the first three texts of the name.
    const airline = AIRLINES.find(({ iata }) => iata === code);
    return context.json({ airlineName: airline && localized(airline.name), claims: REQUESTED_CLAIMS });
  })
  .post('/requests/:id/presentation', async (context) => {
    const airline = airlineCodeOf(context.req.param('id'));
    if (!airline) return context.json(LAPSED, 410);
    const presentation = await context.req.json<Presentation>();
    if (!isGenuine(presentation)) return context.json({ error: 'invalidData' }, 422);

    // Only names and values are kept; the proofs have done their work by now.
    const claims = Object.fromEntries(
      (presentation.disclosures ?? []).map(({ name, value }) => [name, value]),
    );
    const id = context.req.param('id');
    // An answer that was lost is given again.
    if (!presentations().some((earlier) => earlier.id === id)) presentations().push({ id, airline, claims });
    // An airline that is no partner, or has no app link, gets an answer without `redirectUri`.
    const appLink = PARTNER_AIRLINES.find(({ iata }) => iata === airline)?.appLink;
    return context.json({ redirectUri: appLink && `${appLink}?shared=1` });
  });
