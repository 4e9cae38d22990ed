import { LOYALTY_SDK_ERROR } from '@tarvo/platform/loyalty/types';
import { getUserCredentialsStore } from '../../auth/credentials';
import { renewLogin } from '../../http/tokenRefresh';
import { isCouponResponseUnauthorized, type LoyaltyAnswer } from './couponAnswers';

/**
 * Asks as the member, and once more with a renewed access token when that one has lapsed. The answer is a refusal only
 * when nobody is logged in, or no longer.
 */
export async function askLoyaltyService<Data>(
  ask: (accessToken: string | undefined) => Promise<string>,
): Promise<LoyaltyAnswer<Data>> {
  async function askOnce() {
    const accessToken = (await getUserCredentialsStore())?.accessToken;
    const answer: LoyaltyAnswer<Data> = JSON.parse(await ask(accessToken));
    const isRefused = isCouponResponseUnauthorized(answer.returnCode, answer.error_code);
    return { answer, isLapsed: isRefused && Boolean(accessToken) };
  }
  const tryLater = () => {
    throw new Error(LOYALTY_SDK_ERROR);
  };

  const first = await askOnce();
  if (!first.isLapsed || !(await renewLogin().catch(tryLater))) return first.answer;
  const second = await askOnce();
  return second.isLapsed ? tryLater() : second.answer;
}
