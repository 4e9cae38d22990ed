import { randomUUID } from 'node:crypto';
import { defineState } from '../../frame/state';
import type { Member } from './members';

const issued = defineState(() => ({
  codes: new Map<string, Member>(),
  accessTokens: new Map<string, Member>(),
  refreshTokens: new Map<string, Member>(),
}));

function issue(kind: keyof ReturnType<typeof issued>, member: Member, ending = '') {
  const token = randomUUID() + ending;
  issued()[kind].set(token, member);
  return token;
}

/** Ends in base64 padding, so that a caller which forgets to URL-decode it is found out. */
export const issueCode = (member: Member) => issue('codes', member, '==');

/** The customer records have an id of their own for each member, besides the member number. */
export const salesforceIdOf = ({ id }: Member) => `003${id}AAX`;

export const openSession = (member: Member) => ({
  accessToken: issue('accessTokens', member),
  refreshToken: issue('refreshTokens', member),
  id: salesforceIdOf(member),
});

/** A code works once. */
export function exchangeCode(code: string) {
  const member = issued().codes.get(code);
  issued().codes.delete(code);
  return member && openSession(member);
}

export function refreshAccessToken(refreshToken: string) {
  const member = issued().refreshTokens.get(refreshToken);
  return member && issue('accessTokens', member);
}

export const memberOfAccessToken = (accessToken = '') => issued().accessTokens.get(accessToken);

/** Only that token: the app still detaches its push end point, with a refreshed one, after revoking. */
export const revokeToken = (token: string) =>
  issued().accessTokens.delete(token) || issued().refreshTokens.delete(token);

export const expireAccessTokens = () => issued().accessTokens.clear();

export const expireRefreshTokens = () => issued().refreshTokens.clear();
