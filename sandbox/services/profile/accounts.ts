import type { RegisteredEndpoint, UserProfile } from '@tarvo/api/records';
import { defineState } from '../../frame/state';
import { callerOf } from '../identity/caller';

/** What the backend itself keeps, for members and guests alike. Services change it in place. */
interface Account {
  profile: Pick<UserProfile, 'language' | 'luggoEmail' | 'isLuggoEmailVerified'>;
  endpoints: RegisteredEndpoint[];
}

const accounts = defineState(() => new Map<string, Account>());

export function accountOf(headers: Headers) {
  const { id } = callerOf(headers);
  const account = accounts().get(id) ?? { profile: { isLuggoEmailVerified: false }, endpoints: [] };
  accounts().set(id, account);
  return account;
}
