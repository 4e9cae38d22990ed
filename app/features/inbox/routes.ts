import type { InboxMessage } from '@tarvo/core/inbox/inboxMessage';
import type { ScreenLoaders } from '@tarvo/core/navigation/routes';

declare module '@tarvo/core/navigation/routes' {
  interface RouteParams {
    InboxScreen: undefined;
    InboxMessageScreen: { message: InboxMessage };
    InboxMessageLazyScreen: { type: string; contentId: string };
    AnnouncementLazyScreen: { announcementId: string };
  }
}

export const screens: ScreenLoaders = {};
