/*
 * Tests link changes and e-mail transfers by calling the API operations, so that handlers, shared
 * state and refusals are covered together. Waiting is replaced by moving the clock forward, which
 * works because a link settles when it is read. The first test signs in as a sample member; the
 * second acts as a guest and goes from refused requests to an accepted transfer.
 */
import {
  luggoControllerDeleteFlightLink,
  luggoControllerGetAllTagsByUserId,
  luggoControllerGetBaggageHistory,
  luggoControllerPostFlightLinks,
  luggoControllerSendEmailValidation,
  luggoControllerVerifyEmailValidation,
  userControllerGetProfile,
} from '@tarvo/api/operations';
import { encrypt } from '@tarvo/core/auth/rsa';
import { refusalOf } from '@tarvo/core/http/failure';
import { storeSessionOf } from '@tarvo/testing/member';
import { testQueryClient } from '@tarvo/testing/queryClient';
import { now, setClock } from '../../frame/clock';
import { SAMPLE_MEMBERS } from '../identity/sampleMembers';
import { SAMPLE_CODE } from './emailValidation';
import { OTHER_PHONE_EMAIL, SAMPLE_TAGS } from './sampleTags';

beforeEach(() => void testQueryClient());

const ownTags = async () => (await luggoControllerGetAllTagsByUserId()).data.data?.tags ?? [];
const linkOf = async (id: string) => (await ownTags()).find((tag) => tag.id === id)?.linkedFlight;

/**
 * Folds both endings into one number, the status code of an answer or the code of a refusal, so
 * that a test can compare either with a plain expect.
 */
async function askForCode(address: string, transfer = false) {
  const body = { email: await encrypt(address), language: 'en' } as const;
  return luggoControllerSendEmailValidation({ body, query: { transfer } }).then(
    ({ data }) => data.status?.code,
    (error) => refusalOf(error)?.code,
  );
}

test('a link and its removal settle with time, and are written into the history', async () => {
  await storeSessionOf('mira');
  const tagId = SAMPLE_TAGS.unlinked.id;
  // The flight must be known to the timetable or the link is refused, so the test borrows the one
  // that another sample tag is already linked to.
  const target = {
    identifier: (await linkOf(SAMPLE_TAGS.linked.id))?.flightIdentifier ?? '',
    viaAirport: 'QVX',
  };

  await luggoControllerPostFlightLinks({ path: { tagId }, body: target });
  // Both states are right before the change is due: PENDING below 1000 ms, SENT from there to
  // 1999.
  expect((await linkOf(tagId))?.linkStatus).toMatch(/^ASSOCIATION_(PENDING|SENT)/);
  // Exactly the default settleMs. The age then is no longer below the limit, so the next read
  // settles the change.
  setClock(now() + 2000);
  expect((await linkOf(tagId))?.linkStatus).toBe('ASSOCIATION_SUCCESS');

  await luggoControllerDeleteFlightLink({ path: { tagId, ...target } });
  setClock(now() + 2000);
  // An absent link is reported as null, whereas a tag missing from the list would give undefined,
  // so this also shows that the tag itself is still there.
  expect(await linkOf(tagId)).toBeNull();
  const history = (await luggoControllerGetBaggageHistory({ path: { tagId } })).data.data?.history;
  // Both events belong to the same flight and so share one record, with the newest first.
  expect(history?.[0]?.events.map(({ eventType }) => eventType)).toEqual(['TAG_UNLINKED', 'TAG_LINKED']);
});

test("a guest is refused a member's address, and takes over another phone's tags only by a transfer", async () => {
  // Sent with the transfer flag on purpose, to show that it does not open a member's address.
  expect(await askForCode(SAMPLE_MEMBERS.teo.email, true)).toBe(4091);
  expect(await askForCode(OTHER_PHONE_EMAIL)).toBe(4092);
  // Neither refused request left a mail in the outbox, so even the right code has nothing to
  // match.
  await expect(luggoControllerVerifyEmailValidation({ body: { code: SAMPLE_CODE } })).rejects.toMatchObject({
    status: 400,
  });

  // A refusal would return 4091 or 4092, so a value below 300 can only mean that the request was
  // accepted.
  expect(await askForCode(OTHER_PHONE_EMAIL, true)).toBeLessThan(300);
  await luggoControllerVerifyEmailValidation({ body: { code: SAMPLE_CODE } });
  // These are the two sample tags that the other phone owned; the guest had none before the
  // transfer.
  expect((await ownTags()).map(({ name }) => name)).toEqual(['Old suitcase', 'Old trunk']);
  expect((await userControllerGetProfile()).data.data).toMatchObject({
    luggoEmail: OTHER_PHONE_EMAIL,
    isLuggoEmailVerified: true,
  });
});
