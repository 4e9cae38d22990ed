import { useAtomValue } from 'jotai';
import { storedMemberIdAtom } from './credentials';
import { memberNumberAtom } from './loginState';

/**
 * Who is logged in; undefined for a guest. After a start, `isLoggedIn` and the profile tell that only once the backend
 * has answered, which offline is never.
 */
export const useMemberId = () => useAtomValue(storedMemberIdAtom);

/** What the member is called in the rewards programme. Undefined for a guest, and until the first profile has come. */
export function useMemberNumber() {
  const memberId = useMemberId();
  const known = useAtomValue(memberNumberAtom);
  return known && known.memberId === memberId ? known.memberNumber : undefined;
}
