/*
 * Plays the loyalty site: it lists a member's coupons, shows a code for chosen ones and settles
 * their use. A checkout moves through three requests. /checkouts records it and draws the code,
 * scanAtTill gives it a status, /burns reports that status once there is one, and /burns/accept
 * spends the coupons. The checkouts are shared state, kept newest first, and both the till and the
 * lookups rely on that order.
 */
import { randomUUID } from 'node:crypto';
import { type Context, Hono } from 'hono';
import QRCode from 'qrcode';
import { ApiFailure } from '../../frame/envelope';
import { defineState } from '../../frame/state';
import { memberOfAccessToken } from '../identity/tokens';
import { COUPON_TERMS, type CouponOffer } from './catalogue';
import { type Held, holdings, isoDate, statusOf } from './holdings';
import { spend } from './spending';

interface Checkout {
  memberId: string;
  assetIds: string[];
  transactionId: string;
  /** What the till made of the code, once it has scanned it. */
  status?: string;
}

const STATUS_NAMES = { active: 'Active', redeemed: 'Used', expired: 'Expired' };
const UNAUTHORIZED = { returnCode: 'a401' };
const SUCCESS = { returnCode: '0000' };

/** The newest first. */
const checkouts = defineState((): Checkout[] => []);

/**
 * Undefined when the header is missing or its token belongs to no member.
 */
const memberIdOf = ({ req }: Context) =>
  memberOfAccessToken(req.header('Authorization')?.replace(/^Bearer /, ''))?.id;

const piecesOf = (id: string) => holdings().coupons.filter(({ memberId }) => memberId === id);

/**
 * Two ids appear here: the outer one is the piece's, the one inside offer is the catalogue's.
 * assetId is the piece's id after an A, so 1001 becomes A1001, and usablePiecesOf builds it the
 * same way to find the piece again.
 */
function entryOf(piece: Held<CouponOffer>) {
  const { id, faceValue, name, line, isConditional } = piece.offer;
  return {
    id: piece.id,
    assetId: `A${piece.id}`,
    status: STATUS_NAMES[statusOf(piece)],
    assignedDate: isoDate(piece.receivedAt),
    expireDate: isoDate(piece.expiresAt),
    redeemedDate: piece.usedAt ? isoDate(piece.usedAt) : null,
    offer: {
      id,
      faceValue,
      name: name[0],
      name_tc: name[1],
      name_sc: name[2],
      description: line[0],
      description_tc: line[1],
      description_sc: line[2],
      ...COUPON_TERMS,
      couponNature: { conditionalOffer: isConditional },
    },
  };
}

/** Nothing unless every piece is the member's and can still be used. */
function usablePiecesOf({ memberId, assetIds }: Checkout) {
  const pieces = piecesOf(memberId).filter(
    (piece) => assetIds.includes(`A${piece.id}`) && statusOf(piece) === 'active',
  );
  // The counts differ as soon as one asset is unknown, another member's, used or expired. An id
  // given twice fails too, since two ids then match one piece.
  return pieces.length === assetIds.length ? pieces : undefined;
}

/** The till scans the code that was shown last. */
export function scanAtTill(status = 'New') {
  const [checkout] = checkouts();
  if (!checkout) throw new ApiFailure(409, 'No coupon code has been shown');
  // Pieces are checked at the time of the scan, so a coupon that expired after its code was shown
  // makes the checkout Invalid, whatever status was asked for.
  checkout.status = usablePiecesOf(checkout) ? status : 'Invalid';
}

export const loyaltySite = new Hono()
  .post('/coupons', (context) => {
    // A caller without a valid token gets UNAUTHORIZED with HTTP status 200, here and in /burns,
    // so the client has to look at returnCode. /burns/accept sends 401 as well.
    const memberId = memberIdOf(context);
    return context.json(
      memberId ? { ...SUCCESS, data: { offers: piecesOf(memberId).map(entryOf) } } : UNAUTHORIZED,
    );
  })
  .post('/checkouts', async (context) => {
    const { memberId, assetIds } = await context.req.json<Checkout>();
    // Copies named fields only, so a status in the request body is not taken over and the checkout
    // starts unscanned.
    checkouts().unshift({ memberId, assetIds, transactionId: randomUUID() });
    // The code reads like memberId:A1001,A1002.
    const drawing = await QRCode.toString(`${memberId}:${assetIds.join()}`, {
      type: 'svg',
      margin: 1,
      width: 200,
    });
    // Returned as a data address in plain text, ready to be used as an image source.
    return context.text(`data:image/svg+xml;base64,${btoa(drawing)}`);
  })
  .post('/burns', async (context) => {
    const memberId = memberIdOf(context);
    if (!memberId) return context.json(UNAUTHORIZED);
    const { assetIds } = await context.req.json<Checkout>();
    // The joined lists must match in order as well as content. If the same coupons were shown
    // several times, the latest checkout is found.
    const checkout = checkouts().find(
      (shown) => shown.memberId === memberId && shown.assetIds.join() === assetIds.join(),
    );
    // No content means that the till hasn't scanned the code yet, or that no such code was shown,
    // and the client may ask again.
    if (!checkout?.status) return context.body(null, 204);
    return context.json({
      ...SUCCESS,
      data: { status: checkout.status, transactionId: checkout.transactionId },
    });
  })
  .post('/burns/accept', async (context) => {
    const { transactionId } = await context.req.json<Checkout>();
    const checkout = checkouts().find((shown) => shown.transactionId === transactionId);
    // An unknown transaction and one of another member get the same answer.
    if (!checkout || checkout.memberId !== memberIdOf(context)) return context.json(UNAUTHORIZED, 401);
    // An acceptance whose answer was lost may be sent again.
    if (checkout.status === 'Confirm') return context.json(SUCCESS);
    // Only a checkout scanned as New can be accepted. The pieces are checked again, because they
    // may have been used or have expired since the scan.
    const pieces = checkout.status === 'New' && usablePiecesOf(checkout);
    if (!pieces) return context.json({ returnCode: 'b409' }, 409);
    // Comes before the status change, so if spending throws, the checkout stays New and isn't
    // reported as accepted.
    spend(pieces);
    checkout.status = 'Confirm';
    return context.json(SUCCESS);
  });
