/*
 * Merges the screen loaders of the features into two tables keyed by route name: one with the
 * member screens alone, and one with all screens, which takes in the first.
 */
import type { FeatureScreens, ScreenLoaders } from '@tarvo/core/navigation/routes';
import * as booking from '../../features/booking/routes';
import * as chat from '../../features/chat/routes';
import * as content from '../../features/content/routes';
import * as flights from '../../features/flights/routes';
import * as home from '../../features/home/routes';
import * as inbox from '../../features/inbox/routes';
import * as map from '../../features/map/routes';
import * as member from '../../features/member/routes';
import * as onboarding from '../../features/onboarding/routes';
import * as parking from '../../features/parking/routes';
import * as rewards from '../../features/rewards/routes';
import * as schedules from '../../features/schedules/routes';
import * as search from '../../features/search/routes';
import * as settings from '../../features/settings/routes';
import * as shops from '../../features/shops/routes';
import * as tagRegistration from '../../features/tagRegistration/routes';
import * as tags from '../../features/tags/routes';
import * as transport from '../../features/transport/routes';
import * as valet from '../../features/valet/routes';
import * as wallet from '../../features/wallet/routes';

/**
 * The order matters for a name that two features provide: Object.assign overwrites, so the later
 * feature wins.
 */
const FEATURES: FeatureScreens[] = [
  schedules,
  flights,
  home,
  tags,
  tagRegistration,
  booking,
  parking,
  valet,
  content,
  shops,
  transport,
  map,
  search,
  inbox,
  member,
  rewards,
  settings,
  chat,
  wallet,
  onboarding,
];

/**
 * Kept as a table of its own because its keys also tell which screens to leave when the login
 * ends.
 */
export const memberScreens: ScreenLoaders = Object.assign(
  {},
  ...FEATURES.map((feature) => feature.memberScreens),
);

/**
 * Public loaders are merged last and win over a member loader of the same name, though that name
 * would still close with the login.
 */
export const screenLoaders: ScreenLoaders = Object.assign(
  { PlaceholderScreen: async () => (await import('./PlaceholderScreen')).PlaceholderScreen },
  memberScreens,
  ...FEATURES.map((feature) => feature.publicScreens),
);
