/*
 * Shows an announcement by placing `InboxMessageView` inside `PageContainer`, which takes the
 * remaining scroll view props. The message type is fixed, which allows its pictures to be
 * enlarged, and neither a title nor links are passed on.
 */
import { InboxMessageType } from '@tarvo/core/domains/inbox/inboxMessage';
import type { ScrollViewProps } from 'react-native';
import { PageContainer } from '../../templates/PageContainer';
import { InboxMessageView, type InboxMessageViewProps } from './InboxMessageView';

type AnnouncementProps = ScrollViewProps &
  Pick<InboxMessageViewProps, 'isImportantMessage' | 'message' | 'timestamp'>;

/** A feature's own announcement, for `openModal`. */
export function AnnouncementModalContent({
  isImportantMessage,
  message,
  timestamp,
  ...scrollViewProps
}: AnnouncementProps) {
  return (
    <PageContainer {...scrollViewProps}>
      <InboxMessageView
        isImportantMessage={isImportantMessage}
        message={message}
        messageType={InboxMessageType.Announcement}
        timestamp={timestamp}
      />
    </PageContainer>
  );
}
