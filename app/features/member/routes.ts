/*
 * Registers the member screens and their parameters with the app's navigation. Each loader imports
 * its screen when called, so the screen's code is not loaded with this table.
 */
import type { UserProfile } from '@tarvo/api/records';
import type { ScreenLoaders } from '@tarvo/core/navigation/routes';

/**
 * Declaration merging adds these entries to the shared RouteParams; undefined marks a screen that
 * takes no parameters.
 */
declare module '@tarvo/core/navigation/routes' {
  interface RouteParams {
    Me: undefined;
    EditProfileScreen: { profile: UserProfile };
    EditPasswordScreen: undefined;
  }
}

export const publicScreens: ScreenLoaders = {
  Me: async () => (await import('./screens/MeScreen/MeScreen')).MeScreen,
  // Logs the member out itself, and then says what has happened.
  EditPasswordScreen: async () =>
    (await import('./screens/EditPasswordScreen/EditPasswordScreen')).EditPasswordScreen,
};

export const memberScreens: ScreenLoaders = {
  EditProfileScreen: async () =>
    (await import('./screens/EditProfileScreen/EditProfileScreen')).EditProfileScreen,
};
