import { useAtomValue } from 'jotai';
import { useAuth } from './authContext';
import { storedMemberIdAtom } from './credentials';

/**
 * Who is logged in; undefined for a guest. After a start, `isLoggedIn` and the profile tell that only once the backend
 * has answered, which offline is never.
 */
export function useMemberId() {
  const { isLoggedIn, userProfile } = useAuth();
  const storedId = useAtomValue(storedMemberIdAtom);
  return (isLoggedIn && userProfile?.id) || storedId;
}
