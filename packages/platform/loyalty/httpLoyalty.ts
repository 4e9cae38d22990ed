/*
 * Talks to the loyalty service over HTTP, with one POST helper that limits the time of each
 * request and sorts failures. No answer, a timeout or a 5xx status throws the retryable
 * LOYALTY_SDK_ERROR; other refusals throw a message with the status. Waiting for the till polls
 * through the same helper, so one failed request also ends the wait.
 */
import { settings } from '@tarvo/settings';
import { LOYALTY_SDK_ERROR, type LoyaltyPort } from './types';

const REQUEST_TIMEOUT_MS = 15_000;
const PAUSE_MS = 1_000;
const WAIT_FOR_TILL_MS = 30_000;

async function post(path: string, body: object, accessToken?: string) {
  const timeLimit = new AbortController();
  const timer = setTimeout(() => timeLimit.abort(), REQUEST_TIMEOUT_MS);
  const answer = await fetch(settings.rewards.loyaltyOrigin + path, {
    method: 'POST',
    headers: {
      'Content-Type': 'application/json',
      ...(accessToken && { Authorization: `Bearer ${accessToken}` }),
    },
    body: JSON.stringify(body),
    signal: timeLimit.signal,
  })
    // Within the time limit too: an answer can begin and then stall.
    .then(async (response) => ({ status: response.status, ok: response.ok, text: await response.text() }))
    .catch(() => undefined)
    .finally(() => clearTimeout(timer));
  if (!answer || answer.status >= 500) throw new Error(LOYALTY_SDK_ERROR);
  if (!answer.ok) throw new Error(`The loyalty service answered ${answer.status}`);
  return answer.text;
}

export const httpLoyalty: LoyaltyPort = {
  getCouponList: (accessToken) => post('/coupons', {}, accessToken),
  getCouponQRCode: (memberId, assetIds) => post('/checkouts', { memberId, assetIds }),
  acceptCouponBurn: (accessToken, transactionId) => post('/burns/accept', { transactionId }, accessToken),

  async getCouponBurnConfirmations(accessToken, assetIds, signal) {
    const end = Date.now() + WAIT_FOR_TILL_MS;
    // The end is checked only before a pause: a last round begun just under 30 s adds 1 s of pause
    // and up to 15 s of request, about 46 s in all.
    while (Date.now() < end) {
      // Pausing before the first request too keeps the promise that the wait never settles at
      // once.
      await new Promise((resolve) => setTimeout(resolve, PAUSE_MS));
      if (signal?.aborted) break;
      // The service answers with an empty body until the till has scanned the code.
      const answer = await post('/burns', { assetIds }, accessToken);
      if (answer) return answer;
    }
    throw new Error(LOYALTY_SDK_ERROR);
  },
};
