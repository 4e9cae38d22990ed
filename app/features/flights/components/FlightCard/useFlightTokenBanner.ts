/*
 * Supplies the banner props of a flight card from the remote configuration, with the link chosen
 * by language.
 */
import type { OperatingFlightSegment } from '@tarvo/api/records';
import { initConfigAtom } from '@tarvo/core/domains/content/config/initConfigAtom';
import { useFlightMetaUtil } from '@tarvo/core/domains/flights/useFlightMetaUtil';
import { useLanguage } from '@tarvo/core/language/useLanguage';
import { normalizeImageURL } from '@tarvo/core/text/urls';
import { useContentfulQuickLinkItem } from '@tarvo/ui/hooks/useContentfulQuickLinkItem';
import { useAtomValue } from 'jotai';

export function useFlightTokenBanner(flight: OperatingFlightSegment) {
  const { flightToken } = useAtomValue(initConfigAtom);
  const language = useLanguage();
  const { isFlightTokenEnabled } = useFlightMetaUtil();
  const { onPress } = useContentfulQuickLinkItem();

  // The image is what depends on the flight: it is undefined when the token is not enabled for it.
  return {
    bannerImage: isFlightTokenEnabled(flight) ? normalizeImageURL(flightToken?.bannerImage?.url) : undefined,
    // The handler is returned even when there is no image. Void discards the result of onPress, so
    // the card is not handed a promise.
    onBannerPress: () => void onPress(flightToken?.externalLink?.[language]),
  };
}
