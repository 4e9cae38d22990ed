/*
 * Declares the parameters of the inbox routes and loads their screens on demand. The loaders are
 * split in two sets, so that the message fetched by type and content id is offered as a member
 * screen and the rest as public ones.
 */
import type { InboxMessage } from '@tarvo/core/domains/inbox/inboxMessage';
import type { ScreenLoaders } from '@tarvo/core/navigation/routes';

declare module '@tarvo/core/navigation/routes' {
  interface RouteParams {
    InboxScreen: undefined;
    InboxMessageScreen: { message: InboxMessage };
    InboxMessageLazyScreen: { type: string; contentId: string };
    AnnouncementLazyScreen: { announcementId: string };
  }
}

export const publicScreens: ScreenLoaders = {
  InboxScreen: async () => (await import('./screens/InboxScreen/InboxScreen')).InboxScreen,
  // Closes by itself with a personal message. An announcement is everybody's.
  InboxMessageScreen: async () =>
    (await import('./screens/InboxMessageScreen/InboxMessageScreen')).InboxMessageScreen,
  AnnouncementLazyScreen: async () =>
    (await import('./screens/InboxMessageScreen/AnnouncementLazyScreen')).AnnouncementLazyScreen,
};

/**
 * Kept apart because this screen fetches a personal message, whereas the announcement screen above
 * reads from a list meant for everybody.
 */
export const memberScreens: ScreenLoaders = {
  InboxMessageLazyScreen: async () =>
    (await import('./screens/InboxMessageScreen/InboxMessageLazyScreen')).InboxMessageLazyScreen,
};
