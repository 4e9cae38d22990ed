import { useMetaInboxGetMessageByTypeAndUuidQuery } from '@tarvo/core/domains/content/queries/inbox';
import type { ScreenProps } from '@tarvo/core/navigation/routes';
import { InboxMessageScreenView } from './InboxMessageScreenView';
import { PendingMessage } from './PendingMessage';

export function InboxMessageLazyScreen({ route }: ScreenProps<'InboxMessageLazyScreen'>) {
  const { type, contentId } = route.params;
  const [answer, { isPending, isFetching, isError }] = useMetaInboxGetMessageByTypeAndUuidQuery(
    type,
    contentId,
  );

  if (isPending || isFetching) return <PendingMessage isLost={false} />;
  if (isError || !answer?.message) return <PendingMessage isLost />;
  return <InboxMessageScreenView key={contentId} message={answer.message} />;
}
