import { CancelledError } from '@tanstack/react-query';
import type { FeatureMaintenanceId } from '@tarvo/core/domains/content/ids/featureMaintenance';
import { maintenanceAlertTexts } from '@tarvo/core/domains/content/maintenanceAlertTexts';
import { useMetaContentfulFeatureMaintenanceLazyQuery } from '@tarvo/core/domains/content/queries/maintenance';
import { useSprintfTranslation } from '@tarvo/core/language/useSprintfTranslation';
import { debugLogger } from '@tarvo/core/logging/debugLogger';
import { useAlerts } from '@tarvo/core/navigation/useAlerts';
import { unlessStalled } from '@tarvo/core/startup/unlessStalled';
import type { AlertButton } from '@tarvo/platform/alerts/types';
import { useMemo } from 'react';

const debug = debugLogger('tarvo:ui:hooks:useFeatureMaintenance');

const THROTTLE_MS = 1000;

interface CheckOptions {
  buttons?: AlertButton[];
  /** For a caller outside the screens, whose alert would else show over whatever one has gone on to. */
  isStillThere?(): boolean;
}

type MaintenanceCheck = (options?: CheckOptions) => Promise<boolean>;

/** A call that comes during the last one or too soon after it shares its answer, so a double tap cannot slip past. */
function sharingAnswers(check: MaintenanceCheck): MaintenanceCheck {
  let last: { until: number; answer: Promise<boolean> } | undefined;
  return (options) => {
    if (last && performance.now() < last.until) return last.answer;
    const call = { until: Number.POSITIVE_INFINITY, answer: check(options) };
    const startedAt = performance.now();
    void call.answer.then(() => {
      call.until = startedAt + THROTTLE_MS;
    });
    last = call;
    return call.answer;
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
        const outcome = await unlessStalled(
          refetch({ throwOnError: true }).catch((error: unknown) => ({ failure: error })),
        );
        // A check that is not answered lets people in.
        if (!outcome) return false;
        if ('failure' in outcome) {
          debug(`${source} error=%s`, outcome.failure);
          return outcome.failure instanceof CancelledError;
        }

        const record = outcome.data?.data;
        debug(`${source} featureMaintenanceData=%O`, record);
        if (!record) return false;

        const { title, message, buttonText } = maintenanceAlertTexts(id, record, t);
        if (!message) return false;
        if (options?.isStillThere?.() !== false)
          alerts.show({
            title,
            message,
            buttons: options?.buttons ?? [{ text: buttonText, style: 'cancel' }],
          });
        return true;
      }),
    [id, t, refetch, alerts],
  );

  return [displayFeatureMaintenanceAlertIfNecessary, cachedRecord ?? undefined, query] as const;
}
