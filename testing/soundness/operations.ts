import description from '@tarvo/api/generated/openapi.json';
import type { Callee } from './scene';

const DESCRIBED = Object.values(description.paths).flatMap((path) =>
  Object.entries(path).map(([method, operation]) => ({ method, operation, id: operation.operationId })),
);

/** Sent by POST, but they only ask. */
const POSTED_QUESTION = /Controller(Get|Find|Search|Check|ParkingInfo)/;

const isWrite = ({ method, id }: { method: string; id: string }) =>
  method !== 'get' && !POSTED_QUESTION.test(id);

export const OPERATIONS = DESCRIBED.map(({ id }) => id);
export const WRITES: string[] = DESCRIBED.filter(isWrite).map(({ id }) => id);
export const READS: string[] = OPERATIONS.filter((id) => !WRITES.includes(id));

const isMarked = (callee: Callee, mark: string) =>
  DESCRIBED.some(({ id, operation }) => id === callee && mark in operation);

export const answersWithData = (callee: Callee) => isMarked(callee, 'x-payload');

/** Of these an answer without data is one: there is no such booking. */
export const mayLackData = (callee: Callee) => isMarked(callee, 'x-may-lack-payload');

/** Writes whose status is the whole of their news: without data they have still succeeded. */
export const ACKNOWLEDGED: Callee[] = [
  'bookmarkControllerAddBookmark',
  'bookmarkControllerDeleteBookmark',
  'issControllerManualRedeemPromoCode',
  'issControllerRedeemPromoCode',
  'luggoControllerDeleteTagByUserIdAndTagId',
  'luggoControllerPatchTagByUserIdAndTagId',
  'luggoControllerPostFlightLinks',
  'luggoControllerRegisterTag',
  'luggoControllerVerifyEmailValidation',
  'parkingControllerCancelHoldSpace',
  'parkingControllerStoreDetails',
  'userControllerChangePassword',
  'valetParkingControllerCancelBooking',
  'valetParkingControllerCancelHoldSpace',
  'valetParkingControllerLeaveMessage',
  'valetParkingControllerStoreDetail',
];

/**
 * Done twice, these cost the traveller something, or count twice. An enquiry is not among them: nothing tells whether it has
 * arrived, and it had better be read twice than never.
 */
export const ONCE: Callee[] = ['feedbackControllerSubmitFeedback', 'issControllerRedeemMemberStoresOffer'];
