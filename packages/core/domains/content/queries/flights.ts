import {
  contentfulControllerFindAllAirline,
  contentfulControllerFindAllAirport,
  contentfulControllerFindAllPromoBannerList,
} from '@tarvo/api/operations';
import { useOperationQuery } from '../../../http/payloadHooks';
import { useLanguage } from '../../../language/useLanguage';

export function useMetaContentfulAirportQuery() {
  const lang = useLanguage();
  return useOperationQuery({
    queryKey: ['contentfulControllerFindAllAirport', lang],
    queryFn: () => contentfulControllerFindAllAirport({ query: { lang } }),
  });
}

export function useMetaContentfulAirlineQuery() {
  const lang = useLanguage();
  return useOperationQuery({
    queryKey: ['contentfulControllerFindAllAirline', lang],
    queryFn: () => contentfulControllerFindAllAirline({ query: { lang } }),
  });
}

export function useMetaContentfulFlightPromoBannerQuery() {
  const lang = useLanguage();
  return useOperationQuery({
    queryKey: ['contentfulControllerFindAllPromoBannerList', lang],
    queryFn: () => contentfulControllerFindAllPromoBannerList({ query: { lang } }),
  });
}
