import { get } from 'es-toolkit/compat';
import { now } from '../../frame/clock';
import { type LoggedRequest, loggedRequests } from '../../frame/requestLog';
import { defineState } from '../../frame/state';
import type { CouponOffer, GiftOffer } from './catalogue';
import type { Held } from './holdings';

type Piece = Held<CouponOffer | GiftOffer>;

const spent = defineState((): Piece[] => []);

export function spend(pieces: Piece[]) {
  const usedAt = now();
  for (const piece of pieces) piece.usedAt = usedAt;
  spent().push(...pieces);
}

/** Whether the request's answer shows that the piece is gone: that of its spending, or of a list. */
function tellsOf({ id, offer }: Piece, { operation, path, body }: LoggedRequest) {
  if ('faceValue' in offer) return operation === 'loyalty' && path !== '/checkouts';
  if (operation === 'issControllerManualRedeemPromoCode') return get(body, 'userOfferId') === id;
  return operation === 'issControllerGetMemberRewardsHistory';
}

/** What is spent while the phone has had no answer that says so. */
export const unheardSpending = () =>
  spent()
    .filter((piece) =>
      loggedRequests().every(
        (request) =>
          request.status !== 200 ||
          Number(request.answeredAt) < Number(piece.usedAt) ||
          !tellsOf(piece, request),
      ),
    )
    .map(({ id, offer }) => `rewards: ${offer.id} (${id}) was spent, and the app never heard of it`);
