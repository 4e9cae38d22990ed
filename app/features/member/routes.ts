import type { UserProfile } from '@tarvo/api/records';
import type { ScreenLoaders } from '@tarvo/core/navigation/routes';

declare module '@tarvo/core/navigation/routes' {
  interface RouteParams {
    Me: undefined;
    EditProfileScreen: { profile: UserProfile };
    EditPasswordScreen: undefined;
  }
}

export const screens: ScreenLoaders = {
  Me: async () => (await import('./screens/MeScreen/MeScreen')).MeScreen,
  EditProfileScreen: async () =>
    (await import('./screens/EditProfileScreen/EditProfileScreen')).EditProfileScreen,
  EditPasswordScreen: async () =>
    (await import('./screens/EditPasswordScreen/EditPasswordScreen')).EditPasswordScreen,
};
