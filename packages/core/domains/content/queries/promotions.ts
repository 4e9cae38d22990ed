/*
 * Loads promotional content in the current backend language: the image banner, the advertisements
 * and the carousel group for nearby shops and dining. Only the advertisements wait for a
 * `refetch`.
 */
import { contentfulControllerFindNearbyShopDineCarouselGroup } from '@tarvo/api/operations';
import {
  contentfulControllerFindAllAdvertisementOptions,
  contentfulControllerFindImageBannerOptions,
} from '@tarvo/api/queries';
import { useOperationQuery, usePayloadQuery } from '../../../http/payloadHooks';
import { useBackendLanguage } from '../../../language/useBackendLanguage';

export function useMetaFindImageBannerQuery() {
  const lang = useBackendLanguage();
  return usePayloadQuery(contentfulControllerFindImageBannerOptions({ query: { lang } }));
}

export function useMetaContentfulAdvertisementListLazyQuery() {
  const lang = useBackendLanguage();
  return usePayloadQuery({
    ...contentfulControllerFindAllAdvertisementOptions({ query: { lang } }),
    enabled: false,
  });
}

export function useContentfulGetExploreNearbyQuery() {
  const lang = useBackendLanguage();
  // This key does not carry the operation's name as other handwritten ones do, so code that
  // addresses the entry must use this text plus the language.
  return useOperationQuery({
    queryKey: ['getExploreNearbyQuery', lang],
    queryFn: () => contentfulControllerFindNearbyShopDineCarouselGroup({ query: { lang } }),
    retry: false,
  });
}
