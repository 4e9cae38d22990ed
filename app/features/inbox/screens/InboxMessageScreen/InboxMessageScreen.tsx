import { messageKey } from '@tarvo/core/domains/inbox/inboxMessage';
import type { ScreenProps } from '@tarvo/core/navigation/routes';
import { InternetCheck } from '@tarvo/ui/organisms/InternetCheck';
import { InboxMessageScreenView } from './InboxMessageScreenView';

export function InboxMessageScreen({ route }: ScreenProps<'InboxMessageScreen'>) {
  const { message } = route.params;
  return (
    <>
      <InboxMessageScreenView key={messageKey(message)} message={message} />
      <InternetCheck />
    </>
  );
}
