/*
 * Joins two configuration queries into one result and passes the pair through a persisted atom, so
 * that the banners can be decided from the last known values.
 */
import { mendAs } from '@tarvo/api/mend';
import type { RemoteConfigs } from '@tarvo/api/records';
import { createJSONStorage } from '../../storage/createJSONStorage';
import { persistedAtom } from '../../storage/persistedAtom';
import { useLastHeard } from '../../storage/useLastHeard';
import {
  useMetaContentfulFlightInfoBannerConfigQuery,
  useMetaContentfulNoApmTimeConfigQuery,
} from '../content/queries/configs';

const configsAtom = persistedAtom<RemoteConfigs>(
  'trackedFlightBanners',
  {},
  createJSONStorage(mendAs('RemoteConfigs')),
);

/** What decides on the banners under a tracked flight. */
export function useBannerConfigs() {
  const [banner, bannerQuery] = useMetaContentfulFlightInfoBannerConfigQuery();
  const [restWindow, windowQuery] = useMetaContentfulNoApmTimeConfigQuery();
  // A pair is formed only when both answers have content. With one of them missing, nothing new is
  // handed to the store.
  const latest = banner?.json &&
    restWindow?.json && { homeTrackedFlightsInfoBanner: banner.json, NoAPMTimeConfig: restWindow.json };
  // The defaults let a single answer through when no pair is known: the banner's content can then
  // be used while the rest window is still {}.
  const { homeTrackedFlightsInfoBanner = banner?.json, NoAPMTimeConfig = restWindow?.json } = useLastHeard(
    configsAtom,
    latest,
  );

  // A known banner configuration ends the loading state, even if the other query is still running.
  return {
    config: homeTrackedFlightsInfoBanner ?? {},
    restWindow: NoAPMTimeConfig ?? {},
    isLoading: !homeTrackedFlightsInfoBanner && (bannerQuery.isLoading || windowQuery.isLoading),
  };
}
