/*
 * Gathers the app's URL scheme and the link addresses from the settings under shared names.
 */
import { settings } from '@tarvo/settings';

export const URL_SCHEME = 'tarvo';
export const UNIVERSAL_LINK_PREFIXES = settings.links.origins;
export const IOS_APP_STORE_LINK = settings.links.appStore;
export const ANDROID_PLAY_STORE_LINK = settings.links.playStore;
export const GOOGLE_MAPS_CONNECTIVITY_CHECK_URL = settings.links.mapCheck;
