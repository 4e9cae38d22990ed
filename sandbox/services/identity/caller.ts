import { ApiFailure } from '../../frame/envelope';
import { memberOfAccessToken } from './tokens';

const INVALID_ACCESS_TOKEN = 4013;

function memberOf(headers: Headers) {
  const authorization = headers.get('Authorization');
  if (!authorization) return undefined;
  const member = memberOfAccessToken(authorization.replace(/^Bearer /, ''));
  if (!member) throw new ApiFailure(401, 'The access token is invalid or has expired', INVALID_ACCESS_TOKEN);
  return member;
}

/** Who sent a request: a member by the bearer token, else the phone's guest. Keep per-user state under `id`. */
export function callerOf(headers: Headers) {
  const member = memberOf(headers);
  return { id: member?.id ?? `guest-${headers.get('Client-ID') ?? 'unknown'}`, member };
}

/** Some operations are told the member number too, unless the app does not know it yet. */
export function requireMember(headers: Headers, memberNumber?: string) {
  const { member } = callerOf(headers);
  if (!member) throw new ApiFailure(401, 'Please log in first');
  if (memberNumber && memberNumber !== member.id) throw new ApiFailure(400, 'This is not your member number');
  return member;
}
