/*
 * Loads airports, airlines and flight promo banners in the current backend language. These hooks
 * call the operations directly, so each writes its own query key by hand.
 */
import {
  contentfulControllerFindAllAirline,
  contentfulControllerFindAllAirport,
  contentfulControllerFindAllPromoBannerList,
} from '@tarvo/api/operations';
import { useOperationQuery } from '../../../http/payloadHooks';
import { useBackendLanguage } from '../../../language/useBackendLanguage';

export function useMetaContentfulAirportQuery() {
  const lang = useBackendLanguage();
  // The language is in the key as well as in the request. Without it, a switch of language would
  // go on showing the entry of the old one.
  return useOperationQuery({
    queryKey: ['contentfulControllerFindAllAirport', lang],
    queryFn: () => contentfulControllerFindAllAirport({ query: { lang } }),
  });
}

export function useMetaContentfulAirlineQuery() {
  const lang = useBackendLanguage();
  return useOperationQuery({
    queryKey: ['contentfulControllerFindAllAirline', lang],
    queryFn: () => contentfulControllerFindAllAirline({ query: { lang } }),
  });
}

export function useMetaContentfulFlightPromoBannerQuery() {
  const lang = useBackendLanguage();
  return useOperationQuery({
    queryKey: ['contentfulControllerFindAllPromoBannerList', lang],
    queryFn: () => contentfulControllerFindAllPromoBannerList({ query: { lang } }),
  });
}
