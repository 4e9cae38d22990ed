import type { ScreenLoaders } from '@tarvo/core/navigation/routes';
import { screens as booking } from '../../features/booking/routes';
import { screens as chat } from '../../features/chat/routes';
import { screens as content } from '../../features/content/routes';
import { screens as flights } from '../../features/flights/routes';
import { screens as home } from '../../features/home/routes';
import { screens as inbox } from '../../features/inbox/routes';
import { screens as map } from '../../features/map/routes';
import { screens as member } from '../../features/member/routes';
import { screens as onboarding } from '../../features/onboarding/routes';
import { screens as parking } from '../../features/parking/routes';
import { screens as rewards } from '../../features/rewards/routes';
import { screens as schedules } from '../../features/schedules/routes';
import { screens as search } from '../../features/search/routes';
import { screens as settings } from '../../features/settings/routes';
import { screens as shops } from '../../features/shops/routes';
import { screens as tagRegistration } from '../../features/tagRegistration/routes';
import { screens as tags } from '../../features/tags/routes';
import { screens as transport } from '../../features/transport/routes';
import { screens as valet } from '../../features/valet/routes';
import { screens as wallet } from '../../features/wallet/routes';

export const screenLoaders: ScreenLoaders = {
  PlaceholderScreen: async () => (await import('./PlaceholderScreen')).PlaceholderScreen,
  ...schedules,
  ...flights,
  ...home,
  ...tags,
  ...tagRegistration,
  ...booking,
  ...parking,
  ...valet,
  ...content,
  ...shops,
  ...transport,
  ...map,
  ...search,
  ...inbox,
  ...member,
  ...rewards,
  ...settings,
  ...chat,
  ...wallet,
  ...onboarding,
};
