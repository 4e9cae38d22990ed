/*
 * Simulates confirming an e-mail address with a code, and moves tags from one caller to another
 * along with the address. The send operation decrypts and checks the address, then adds a mail to
 * the outbox. The verify operation finds the caller's newest mail there and writes its address to
 * the profile. A code can therefore be verified only after a send that was not refused.
 */
import { ApiFailure } from '../../frame/envelope';
import type { OperationHandlers } from '../../frame/service';
import { defineState } from '../../frame/state';
import { callerOf } from '../identity/caller';
import { members } from '../identity/members';
import { accountOf, accounts } from '../profile/accounts';
import { decryptFromApp } from '../profile/cipher';
import { tagsOf } from './catalogue';

export const SAMPLE_CODE = '246810';

const IN_USE_BY_A_MEMBER = 4091;
const USED_ON_ANOTHER_PHONE = 4092;

interface Mail {
  caller: string;
  to: string;
  language: string;
  code: string;
  isUsed?: boolean;
}

export const outbox = defineState((): Mail[] => []);

/**
 * Trimming and lower-casing give an address one spelling, because the later comparisons with
 * stored addresses are exact.
 */
function readAddress(cipherText: string) {
  try {
    return decryptFromApp(cipherText).trim().toLowerCase();
  } catch {
    throw new ApiFailure(400, 'The address cannot be decrypted');
  }
}

const otherHolderOf = (address: string, caller: string) =>
  [...accounts()].find(([id, { profile }]) => id !== caller && profile.luggoEmail === address);

export const emailOperations: OperationHandlers = {
  luggoControllerSendEmailValidation({ body, query, headers }) {
    const caller = callerOf(headers).id;
    const to = readAddress(body.email);
    if (!/^\S+@\S+\.\S+$/.test(to)) throw new ApiFailure(400, 'This is not an e-mail address');

    const [holder] = otherHolderOf(to, caller) ?? [];
    // This check comes before the one for a transfer, so asking for a transfer does not help with
    // a member's address: the answer stays 4091.
    if (members().some(({ id, email }) => id !== caller && (email === to || id === holder)))
      throw new ApiFailure(409, 'A member uses this address', IN_USE_BY_A_MEMBER);
    if (holder && !query.transfer)
      throw new ApiFailure(409, 'The address was used on another device', USED_ON_ANOTHER_PHONE);
    outbox().push({ caller, to, language: body.language, code: SAMPLE_CODE });
  },
  luggoControllerVerifyEmailValidation({ body, headers }) {
    const caller = callerOf(headers).id;
    // Only the newest mail of the caller counts. Asking again puts an earlier, unused mail out of
    // play, and a used one is refused rather than skipped.
    const mail = outbox().findLast((candidate) => candidate.caller === caller);
    if (!mail || mail.isUsed || mail.code !== body.code) throw new ApiFailure(400, 'The code is not valid');
    mail.isUsed = true;

    const holder = otherHolderOf(mail.to, caller);
    if (holder) {
      const [id, account] = holder;
      for (const tag of tagsOf(id)) tag.owner = caller;
      // Clearing the old profile leaves the address on one account, which matters because
      // otherHolderOf returns just the first match.
      Object.assign(account.profile, { luggoEmail: undefined, isLuggoEmailVerified: false });
    }
    Object.assign(accountOf(headers).profile, { luggoEmail: mail.to, isLuggoEmailVerified: true });
  },
};
