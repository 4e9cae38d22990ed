/*
 * Joins the wallet's three sites, the issuing API, the platform and an airline's check-in, into
 * one sandbox service, with controls for driving them. The controls reach the sites through the
 * shared `registry` and `presentations`.
 */
import { Hono } from 'hono';
import { defineService } from '../../frame/service';
import { siteOrigin } from '../../frame/sites';
import { airlineSite } from './airlineSite';
import { registry } from './credentials';
import { issuer } from './issuer';
import { airlineLinks } from './links';
import { platform, presentations } from './platform';

/** `/links` gives fresh links of an airline; POST `/revoke` revokes every document issued so far. */
const controls = new Hono()
  .on(['GET', 'POST'], '/links', (context) => context.json(airlineLinks()))
  .get('/presentations', (context) => context.json(presentations()))
  .post('/revoke', (context) => {
    // The revoked set is what the status route and `isGenuine` read, so both notice at once.
    // Revoking twice changes nothing.
    for (const id of registry().issued) registry().revoked.add(id);
    return context.json({});
  });

/**
 * The keys `wallet` and `airline` are also the names given to `siteOrigin`, so rename both
 * together.
 */
export default defineService({
  sites: { 'wallet-api': issuer, wallet: platform, airline: airlineSite },
  controls,
  sampleTopic: 'Travel documents',
  samples: () => [{ label: 'Airline check-in, for the wallet', value: siteOrigin('airline') }],
});
