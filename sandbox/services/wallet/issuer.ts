/*
 * Answers the issuing API, in which passport claims become a credential and a list of ids is
 * narrowed to the revoked ones. `refusalOf` judges the document first, and only then does `issue`
 * run, so a refused passport leaves no id in the registry.
 */
import { settings } from '@tarvo/settings';
import { Hono, type MiddlewareHandler } from 'hono';
import { now } from '../../frame/clock';
import { type Claims, HOME_ISSUER, issue, registry } from './credentials';

/**
 * Guards the routes registered after it on the same app, so its place in the chain decides what is
 * open.
 */
export const requireKey =
  (key: string): MiddlewareHandler =>
  async (context, next) =>
    context.req.header('X-Api-Key') === key ? next() : context.json({ error: 'unauthorized' }, 401);

/**
 * Uses the UTC day: time 0 gives 19700101. The fixed width lets dates be compared as text.
 */
export const compactDate = (time: number) => new Date(time).toISOString().slice(0, 10).replaceAll('-', '');

function refusalOf(claims: Claims | undefined, issueDate = '') {
  if (!claims?.passportNumberIdentifier || !claims.expiryDate) return 'invalidData';
  // A passport is still accepted on its expiry day, as equal texts are not less.
  if (claims.expiryDate < compactDate(now())) return 'expiredDocument';
  // Text order does the work: 20181231 sorts before 2019, while 20190101 sorts after it.
  return claims.issuerCode === HOME_ISSUER && issueDate < '2019' ? 'issuedBefore2019' : undefined;
}

/** Turns what was read from a passport's chip into a credential. */
export const issuer = new Hono()
  .use(requireKey(settings.wallet.apiConfig.walletApiKey))
  .post('/credentials', async (context) => {
    const { claims, issueDate } = await context.req.json<{ claims?: Claims; issueDate?: string }>();
    const refusal = refusalOf(claims, issueDate);
    // Undefined without a refusal means that the issuer is not listed, which becomes `notEligible`
    // below.
    const credential = !refusal && claims && issue(claims);
    return credential ? context.json(credential) : context.json({ error: refusal ?? 'notEligible' }, 422);
  })
  .post('/credentials/status', async (context) => {
    const { credentialIds = [] } = await context.req.json<{ credentialIds?: string[] }>();
    return context.json({ revoked: credentialIds.filter((id) => registry().revoked.has(id)) });
  });
