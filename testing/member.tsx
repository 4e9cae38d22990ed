import { setUserCredentialsStore } from '@tarvo/core/auth/credentials';
import { wasLoggedInAtom } from '@tarvo/core/auth/loginState';
import { AuthProvider } from '@tarvo/core/domains/member/login/AuthProvider';
import { NotificationProvider } from '@tarvo/core/domains/notifications/NotificationProvider';
import { globalStore } from '@tarvo/core/storage/globalStore';
import { memberNamed } from '@tarvo/sandbox/services/identity/members';
import type { SampleMemberName } from '@tarvo/sandbox/services/identity/sampleMembers';
import { openSession } from '@tarvo/sandbox/services/identity/tokens';
import { atom } from 'jotai';
import type { PropsWithChildren } from 'react';

const hasUserAtom = atom(false);

/** Leaves a member's valid credentials on the phone, as an earlier run would have. */
export async function storeSessionOf(member: SampleMemberName) {
  const session = openSession(memberNamed(member));
  await setUserCredentialsStore(session.accessToken, session.refreshToken, session.id);
  return session;
}

/** Call before rendering. As after a start, a member counts as logged in only once the profile has arrived. */
export async function startAs(user: SampleMemberName | 'guest') {
  globalStore.set(hasUserAtom, true);
  if (user === 'guest') return;
  await storeSessionOf(user);
  globalStore.set(wasLoggedInAtom, true);
}

/** The real providers after `startAs`. Other tests get the logged-out defaults, and send no profile request. */
export function AuthIfStarted({ children }: PropsWithChildren) {
  if (!globalStore.get(hasUserAtom)) return children;
  return (
    <NotificationProvider>
      <AuthProvider>{children}</AuthProvider>
    </NotificationProvider>
  );
}
