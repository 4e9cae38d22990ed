import { contentfulControllerFindNearbyShopDineCarouselGroup } from '@tarvo/api/operations';
import {
  contentfulControllerFindAllAdvertisementOptions,
  contentfulControllerFindImageBannerOptions,
} from '@tarvo/api/queries';
import { useOperationQuery, usePayloadQuery } from '../../../http/payloadHooks';
import { useLanguage } from '../../../language/useLanguage';

export function useMetaFindImageBannerQuery() {
  const lang = useLanguage();
  return usePayloadQuery(contentfulControllerFindImageBannerOptions({ query: { lang } }));
}

export function useMetaContentfulAdvertisementListLazyQuery() {
  const lang = useLanguage();
  return usePayloadQuery({
    ...contentfulControllerFindAllAdvertisementOptions({ query: { lang } }),
    enabled: false,
  });
}

export function useContentfulGetExploreNearbyQuery() {
  const lang = useLanguage();
  return useOperationQuery({
    queryKey: ['getExploreNearbyQuery', lang],
    queryFn: () => contentfulControllerFindNearbyShopDineCarouselGroup({ query: { lang } }),
    retry: false,
  });
}
