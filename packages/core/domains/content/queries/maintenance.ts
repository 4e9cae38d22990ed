import {
  contentfulControllerFindAppMaintenanceOptions,
  contentfulControllerFindFeatureMaintenanceByIdOptions,
  contentfulControllerFindLuggoFeatureMaintenanceOptions,
} from '@tarvo/api/queries';
import { usePayloadQuery } from '../../../http/payloadHooks';
import { useLanguage } from '../../../language/useLanguage';
import type { FeatureMaintenanceId } from '../ids/featureMaintenance';

export function useMetaContentfulAppMaintenanceLazyQuery() {
  const lang = useLanguage();
  return usePayloadQuery({
    ...contentfulControllerFindAppMaintenanceOptions({ query: { lang } }),
    enabled: false,
  });
}

/** A record in the answer means that the feature is under maintenance. */
export function useMetaContentfulFeatureMaintenanceLazyQuery(id: FeatureMaintenanceId) {
  const lang = useLanguage();
  return usePayloadQuery({
    ...contentfulControllerFindFeatureMaintenanceByIdOptions({ query: { lang, id } }),
    enabled: false,
    retry: false,
    gcTime: 0,
  });
}

export function useMetaContentfulLuggoAnnouncementAndMaintenanceQuery() {
  const lang = useLanguage();
  return usePayloadQuery(contentfulControllerFindLuggoFeatureMaintenanceOptions({ query: { lang } }));
}
