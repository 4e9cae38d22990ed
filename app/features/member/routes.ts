import type { ScreenLoaders } from '@tarvo/core/navigation/routes';

declare module '@tarvo/core/navigation/routes' {
  interface RouteParams {
    Me: undefined;
    EditProfileScreen: { profile: object };
    EditPasswordScreen: undefined;
  }
}

export const screens: ScreenLoaders = {};
