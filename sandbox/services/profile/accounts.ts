/*
 * Keeps one account for each caller id, starting with the ids in SAMPLE_TAG_EMAILS, whose
 * addresses count as verified. accountOf goes from request headers to the caller's id and on to
 * accountWithId.
 */
import type { UserProfile } from '@tarvo/api/records';
import { defineState } from '../../frame/state';
import { callerOf } from '../identity/caller';
import { SAMPLE_TAG_EMAILS } from '../tags/sampleTags';

/** What the backend itself keeps, for members and guests alike. Services change it in place. */
interface Account {
  profile: Pick<UserProfile, 'language' | 'luggoEmail' | 'isLuggoEmailVerified'>;
}

export const accounts = defineState(
  () =>
    new Map<string, Account>(
      Object.entries(SAMPLE_TAG_EMAILS).map(([id, luggoEmail]) => [
        id,
        { profile: { luggoEmail, isLuggoEmailVerified: true }, endpoints: [] },
      ]),
    ),
);

/**
 * An unknown id gets a new account with no address. It is stored before it is returned, as changes
 * made in place would otherwise be lost.
 */
export function accountWithId(id: string) {
  const account = accounts().get(id) ?? { profile: { isLuggoEmailVerified: false } };
  accounts().set(id, account);
  return account;
}

export const accountOf = (headers: Headers) => accountWithId(callerOf(headers).id);
