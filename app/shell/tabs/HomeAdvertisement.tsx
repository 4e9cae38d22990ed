/*
 * Shows the advertisement when four conditions hold together: it has something to show, the
 * permissions were asked, no other screen covers the tabs, and Home is the current tab.
 */
import { getFocusedRouteNameFromRoute, useIsFocused, useRoute } from '@react-navigation/native';
import { usePermissionCheck } from '@tarvo/core/domains/home/onboarding/permissionCheckAtom';
import { CrazyAd } from '../../features/home/components/CrazyAd/CrazyAd';
import { useCrazyAd } from '../../features/home/components/CrazyAd/useCrazyAd';

/** Covers only the home tab, and waits for the first run's permission prompts. */
export function HomeAdvertisement() {
  const ad = useCrazyAd();
  const arePermissionsAsked = usePermissionCheck();
  const areTabsInFront = useIsFocused();
  // Undefined until the nested navigator has state, hence the fallback.
  const tab = getFocusedRouteNameFromRoute(useRoute()) ?? 'Home';
  return <CrazyAd {...ad} visible={ad.visible && arePermissionsAsked && areTabsInFront && tab === 'Home'} />;
}
