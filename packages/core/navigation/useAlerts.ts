import { alerts } from '@tarvo/platform/alerts';
import type { AlertsPort } from '@tarvo/platform/alerts/types';
import { useMemo } from 'react';
import { rememberPage, useFrontCheck } from './front';

/** A screen's own alerts: what comes late stays away from the page that the traveller has gone on to. */
export function useAlerts(): AlertsPort {
  const isInFront = useFrontCheck();
  return useMemo(
    () => ({
      show: (alert) => isInFront() && alerts.show({ ...alert, isStillWanted: rememberPage() }),
      toast: (message) => isInFront() && alerts.toast(message),
    }),
    [isInFront],
  );
}
