/*
 * Chooses the title, message and button text of a maintenance alert from the feature's id and its
 * record.
 */
import type { ContentfulFeatureMaintenance } from '@tarvo/api/records';
import type { Translate } from '../../language/useSprintfTranslation';
import { FEATURE_MAINTENANCE_IDS, type FeatureMaintenanceId } from './ids/featureMaintenance';

/** Flights have fixed texts, unless the operator asks for the record's own. */
export function maintenanceAlertTexts(
  id: FeatureMaintenanceId,
  record: ContentfulFeatureMaintenance,
  t: Translate,
) {
  // A flight record with `useContentfulText` set falls through to the texts below, like any other
  // feature.
  if (id === FEATURE_MAINTENANCE_IDS.FLIGHT && !record.useContentfulText) {
    return {
      title: t('flight_maintenance_dialog_title'),
      message: t('flight_maintenance_dialog_message'),
      buttonText: t('generic_ok'),
    };
  }
  // `??` gives way on null and undefined only, so an empty title stays empty. The message is
  // undefined if the record has neither description.
  return {
    title: record.title ?? t('feature_maintenance_dialog_title'),
    message: record.longMaintenanceDescription ?? record.maintenanceDescription,
    buttonText: t('close_button'),
  };
}
