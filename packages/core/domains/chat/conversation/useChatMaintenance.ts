import { useRef } from 'react';
import { useOnForeground } from '../../../device/useAppState';
import { useOnFocusChange } from '../../../navigation/useOnFocusChange';
import { useIsWorthWaiting } from '../../../startup/unlessStalled';
import { FEATURE_MAINTENANCE_IDS } from '../../content/ids/featureMaintenance';
import { useMetaContentfulFeatureMaintenanceLazyQuery } from '../../content/queries/maintenance';

const RECHECK_AFTER_MS = 180_000;

/** Asks at the first focus, and again after three minutes away. A check that is not answered soon lets people in. */
export function useChatMaintenance() {
  const [record, { isFetched, isFetching, isError, refetch }] = useMetaContentfulFeatureMaintenanceLazyQuery(
    FEATURE_MAINTENANCE_IDS.CHATBOT,
  );
  const leftAt = useRef(Number.NEGATIVE_INFINITY);

  useOnFocusChange({
    onFocus() {
      if (Date.now() - leftAt.current >= RECHECK_AFTER_MS) void refetch();
    },
    onBlur() {
      leftAt.current = Date.now();
    },
  });

  useOnForeground(() => {
    if (isError) void refetch();
  });

  const isChecked = !useIsWorthWaiting(isFetching || !isFetched);
  // A failed check still holds the record of the one before.
  return { isChecked, maintenance: (isChecked && !isError && record) || undefined };
}
