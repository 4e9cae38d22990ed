import { useMetaFindImageBannerQuery } from '@tarvo/core/domains/content/queries/promotions';
import {
  showTrackFlightBannerAtom,
  trackFlightBannerAtom,
  useTrackFightBanner,
} from '@tarvo/core/domains/shops/useTrackFightBanner';
import { useLastHeardText } from '@tarvo/core/language/useLastHeardText';
import { openWebsite } from '@tarvo/core/links/openLinks';
import { useAtomValue } from 'jotai';
import { useEffect } from 'react';

/** The track-flight banner and its actions, while it is to be shown. */
export function useDueBanner() {
  const [banner = null, { isSuccess }] = useMetaFindImageBannerQuery();
  // It stands above the whole page, which would move down when the answer comes.
  const item = useLastHeardText(trackFlightBannerAtom, isSuccess ? banner : undefined);
  const isShown = useAtomValue(showTrackFlightBannerAtom);
  const { shouldShowFlightTrackingTip, setFlightTrackingTipDismissalDateTimestamp } =
    useTrackFightBanner(item);

  // After every render of the screen: the rule depends on the clock.
  useEffect(() => {
    if (item) shouldShowFlightTrackingTip();
  });

  const onPress = () => openWebsite(item?.link?.link);
  const onClose = () => setFlightTrackingTipDismissalDateTimestamp(Date.now());
  return isShown && item ? { item, onPress, onClose } : undefined;
}
