import { useIsWorthWaiting } from '../../../startup/unlessStalled';
import { FEATURE_MAINTENANCE_IDS } from '../../content/ids/featureMaintenance';
import { useMetaContentfulFeatureMaintenanceLazyQuery } from '../../content/queries/maintenance';

/** A check that is not answered soon lets people in. */
export function useChatMaintenance() {
  const [record, { isFetching, isError }] = useMetaContentfulFeatureMaintenanceLazyQuery(
    FEATURE_MAINTENANCE_IDS.CHATBOT,
    true,
  );
  const isChecked = !useIsWorthWaiting(isFetching);
  // A failed check still holds the record of the one before.
  return { isChecked, maintenance: (isChecked && !isError && record) || undefined };
}
