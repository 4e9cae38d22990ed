/*
 * Shows a message handed over whole in the route's parameters, so nothing is fetched first.
 */
import { onMemberGone } from '@tarvo/core/auth/credentials';
import { messageKey } from '@tarvo/core/domains/inbox/inboxMessage';
import { leaveUnseen } from '@tarvo/core/navigation/leaveUnseen';
import type { ScreenProps } from '@tarvo/core/navigation/routes';
import { useEffect } from 'react';
import { InboxMessageScreenView } from './InboxMessageScreenView';

export function InboxMessageScreen({ route }: ScreenProps<'InboxMessageScreen'>) {
  const { message } = route.params;
  const isPersonal = message.source === 'inbox';
  // What onMemberGone returns serves as the effect's cleanup, so the listener goes with the
  // screen. An announcement registers none and stays open when the member leaves.
  useEffect(
    () => (isPersonal ? onMemberGone(() => leaveUnseen(route.key)) : undefined),
    [isPersonal, route.key],
  );
  return <InboxMessageScreenView key={messageKey(message)} message={message} />;
}
