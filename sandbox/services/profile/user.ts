/*
 * Reads and changes the caller's own profile. A profile is put together from two sources: the
 * account, which guests have too, and the member record, which supplies personal details when
 * there is one. Changes are written in place to whichever of the two holds the value.
 */
import type { UserProfile } from '@tarvo/api/records';
import { ApiFailure } from '../../frame/envelope';
import type { OperationHandlers } from '../../frame/service';
import { callerOf, requireMember } from '../identity/caller';
import type { Member } from '../identity/members';
import { accountOf } from './accounts';
import { encryptForApp } from './cipher';

const MINIMUM_PASSWORD_LENGTH = 8;

/**
 * Email and phone go out both plain and encrypted. Without a phone, both phone fields are left
 * out, not sent empty.
 */
const personalDetails = ({ details, email, phone }: Member): UserProfile => ({
  ...details,
  profileEmail: email,
  encryptedProfileEmail: encryptForApp(email),
  ...(phone && { phoneNumber: phone, encryptedPhoneNumber: encryptForApp(phone) }),
});

export const userOperations: OperationHandlers = {
  userControllerGetProfile({ headers }) {
    const { id, member } = callerOf(headers);
    // Guests have no member and pass this check.
    if (member?.isIncomplete) throw new ApiFailure(424, 'The member profile is incomplete');
    // Member details are spread last, so they win over an account field of the same name.
    return { id, ...accountOf(headers).profile, ...(member && personalDetails(member)) };
  },
  userControllerPatchProfile({ headers, body }) {
    accountOf(headers).profile.language = body.language;
  },
  userControllerChangePassword({ headers, body }) {
    const member = requireMember(headers);
    // Eight characters are enough and seven are refused. Both checks come before the assignment,
    // so a refusal leaves the old password in force.
    if (body.newPassword.length < MINIMUM_PASSWORD_LENGTH)
      throw new ApiFailure(400, 'The password is too short');
    if (body.newPassword === member.password) throw new ApiFailure(400, 'The password must be a new one');
    member.password = body.newPassword;
  },
};
