/*
 * Registers the chat screen: its route takes no parameters, and its module is imported when the
 * loader runs.
 */
import type { ScreenLoaders } from '@tarvo/core/navigation/routes';

declare module '@tarvo/core/navigation/routes' {
  interface RouteParams {
    ChatRoomScreen: undefined;
  }
}

export const publicScreens: ScreenLoaders = {
  ChatRoomScreen: async () =>
    (await import('./screens/ChatRoomScreen/SocketChatRoomScreen')).SocketChatRoomScreen,
};
