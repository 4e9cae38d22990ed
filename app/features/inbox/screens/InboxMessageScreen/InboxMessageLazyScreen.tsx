/*
 * Fetches one message by its type and content id and shows it, with the pending view standing in
 * until there is a message. An answer without a message also stays with the pending view.
 */
import { useMetaInboxGetMessageByTypeAndUuidQuery } from '@tarvo/core/domains/content/queries/inbox';
import type { ScreenProps } from '@tarvo/core/navigation/routes';
import { InboxMessageScreenView } from './InboxMessageScreenView';
import { PendingMessage } from './PendingMessage';

export function InboxMessageLazyScreen({ route }: ScreenProps<'InboxMessageLazyScreen'>) {
  const { type, contentId } = route.params;
  const [answer, query] = useMetaInboxGetMessageByTypeAndUuidQuery(type, contentId);

  if (!answer?.message) return <PendingMessage question={query} />;
  return <InboxMessageScreenView key={contentId} message={answer.message} />;
}
