/*
 * Ties the login site, the token operations and the test controls together. A login yields a code,
 * `issControllerLogin` exchanges it for a session, and the refresh operation renews the access
 * token. All of them work on the token state in `tokens`.
 */
import { Hono, type HonoRequest } from 'hono';
import { ApiFailure, envelope } from '../../frame/envelope';
import { defineService, type OperationId } from '../../frame/service';
import { authorizeSite, redirectUri } from './authorizeSite';
import { callerOf } from './caller';
import { cookieJar } from './cookieJar';
import { memberNamed, members } from './members';
import {
  exchangeCode,
  expireAccessTokens,
  expireRefreshTokens,
  issueCode,
  openSession,
  refreshAccessToken,
  revokeToken,
} from './tokens';

/**
 * These two must work while the request still carries an expired access token, or the app could
 * never get a new one.
 */
const OPEN_TO_EXPIRED_TOKENS: OperationId[] = ['issControllerLogin', 'issControllerRefreshAccessToken'];

const rewardsApi = new Hono().post('/proxy/sf/services/oauth2/revoke', async (context) => {
  const token = new URLSearchParams(await context.req.text()).get('token') ?? '';
  return context.body(null, revokeToken(token) ? 200 : 400);
});

const memberOf = async (request: HonoRequest) =>
  memberNamed((await request.json<{ member: string }>()).member);

const controls = new Hono()
  .route('/cookies', cookieJar)
  .post('/session', async ({ req }) => Response.json(openSession(await memberOf(req))))
  .post('/code', async ({ req }) => Response.json({ code: issueCode(await memberOf(req)) }))
  .post('/expire-access-tokens', () => {
    expireAccessTokens();
    return envelope(200);
  })
  .post('/expire-sessions', () => {
    // The refresh tokens go too, so that the app cannot renew its access and has to log in again.
    expireAccessTokens();
    expireRefreshTokens();
    return envelope(200);
  });

/** The rewards programme's identity provider, and the backend's two operations in front of it. */
export default defineService({
  sites: { id: authorizeSite, 'rewards-api': rewardsApi },
  controls,
  // The result is not needed: `callerOf` throws a 401 if the bearer token is unknown. A request
  // without an `Authorization` header passes as a guest.
  guard(operation, headers) {
    if (!OPEN_TO_EXPIRED_TOKENS.includes(operation)) callerOf(headers);
  },
  operations: {
    issControllerLogin({ body }) {
      // The address is compared first, so a mismatch leaves the code unspent, while `exchangeCode`
      // uses it up.
      const session = body.redirectUri === redirectUri() && exchangeCode(body.code);
      if (!session) throw new ApiFailure(400, 'The authorisation code is invalid or was already used');
      return session;
    },
    issControllerRefreshAccessToken({ body }) {
      // The refresh token stays valid and can be used again, so only an access token is returned.
      const accessToken = refreshAccessToken(body.refreshToken);
      if (!accessToken) throw new ApiFailure(401, 'The refresh token is invalid or has expired');
      return { accessToken };
    },
  },
  sampleTopic: 'Members',
  // The set lists a password shared by several members once.
  samples: () => [
    ...members().map(({ email, isIncomplete }) => ({
      label: isIncomplete ? 'Incomplete profile' : 'E-mail',
      value: email,
    })),
    ...[...new Set(members().map(({ password }) => password))].map((value) => ({ label: 'Password', value })),
  ],
});
