import { CancelledError } from '@tanstack/react-query';
import type { FeatureMaintenanceId } from '@tarvo/core/domains/content/ids/featureMaintenance';
import { maintenanceAlertTexts } from '@tarvo/core/domains/content/maintenanceAlertTexts';
import { useMetaContentfulFeatureMaintenanceLazyQuery } from '@tarvo/core/domains/content/queries/maintenance';
import { useSprintfTranslation } from '@tarvo/core/language/useSprintfTranslation';
import { debugLogger } from '@tarvo/core/logging/debugLogger';
import { useAlerts } from '@tarvo/core/navigation/useAlerts';
import type { AlertButton } from '@tarvo/platform/alerts/types';
import { useMemo } from 'react';

const debug = debugLogger('tarvo:ui:hooks:useFeatureMaintenance');

const THROTTLE_MS = 1000;

type MaintenanceCheck = (options?: { buttons?: AlertButton[] }) => Promise<boolean>;

/** A call that comes too soon shares the answer of the last one, so a double tap cannot slip past a block. */
function sharingAnswers(check: MaintenanceCheck): MaintenanceCheck {
  let last: { at: number; answer: Promise<boolean> } | undefined;
  return (options) => {
    if (!last || Date.now() - last.at >= THROTTLE_MS) last = { at: Date.now(), answer: check(options) };
    return last.answer;
  };
}

/**
 * Gives the check, the feature's maintenance record and its query.
 * The check answers true when the caller must stay where it is, and never rejects.
 */
export function useFeatureMaintenance(id: FeatureMaintenanceId) {
  const { t } = useSprintfTranslation();
  const alerts = useAlerts();
  const [cachedRecord, query] = useMetaContentfulFeatureMaintenanceLazyQuery(id);
  const { refetch } = query;

  const displayFeatureMaintenanceAlertIfNecessary = useMemo(
    () =>
      sharingAnswers(async (options) => {
        const source = `displayFeatureMaintenanceAlertIfNecessary: [${id}]`;
        debug(`${source} Checking feature maintenance status`);
        const outcome = await refetch({ throwOnError: true }).catch((error: unknown) => ({ failure: error }));
        if ('failure' in outcome) {
          debug(`${source} error=%s`, outcome.failure);
          return outcome.failure instanceof CancelledError;
        }

        const record = outcome.data?.data;
        debug(`${source} featureMaintenanceData=%O`, record);
        if (!record) return false;

        const { title, message, buttonText } = maintenanceAlertTexts(id, record, t);
        if (!message) return false;
        alerts.show({ title, message, buttons: options?.buttons ?? [{ text: buttonText, style: 'cancel' }] });
        return true;
      }),
    [id, t, refetch, alerts],
  );

  return [displayFeatureMaintenanceAlertIfNecessary, cachedRecord ?? undefined, query] as const;
}
