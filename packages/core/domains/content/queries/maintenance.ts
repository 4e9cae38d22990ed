/*
 * Asks whether the app or one of its features is under maintenance. The checks for the app and for
 * a single feature wait for a `refetch`, while the Luggo one loads on render.
 */
import {
  contentfulControllerFindAppMaintenanceOptions,
  contentfulControllerFindFeatureMaintenanceByIdOptions,
  contentfulControllerFindLuggoFeatureMaintenanceOptions,
} from '@tarvo/api/queries';
import { usePayloadQuery } from '../../../http/payloadHooks';
import { useBackendLanguage } from '../../../language/useBackendLanguage';
import type { FeatureMaintenanceId } from '../ids/featureMaintenance';

export function useMetaContentfulAppMaintenanceLazyQuery() {
  const lang = useBackendLanguage();
  // `retry` is not set here, so the shared default applies, unlike in the feature check below.
  return usePayloadQuery({
    ...contentfulControllerFindAppMaintenanceOptions({ query: { lang } }),
    enabled: false,
  });
}

/** A record in the answer means that the feature is under maintenance. Asked for only when a screen refetches it. */
export function useMetaContentfulFeatureMaintenanceLazyQuery(id: FeatureMaintenanceId) {
  const lang = useBackendLanguage();
  // An explicit `refetch` ignores `staleTime`, so each check still reaches the backend. With
  // `gcTime` 0 the answer goes when its last reader unmounts.
  return usePayloadQuery({
    ...contentfulControllerFindFeatureMaintenanceByIdOptions({ query: { lang, id } }),
    enabled: false,
    retry: false,
    staleTime: 'static',
    gcTime: 0,
  });
}

export function useMetaContentfulLuggoAnnouncementAndMaintenanceQuery() {
  const lang = useBackendLanguage();
  return usePayloadQuery(contentfulControllerFindLuggoFeatureMaintenanceOptions({ query: { lang } }));
}
