import { useIsConnected } from '@tarvo/core/device/useIsConnected';
import type { FeatureMaintenanceId } from '@tarvo/core/domains/content/ids/featureMaintenance';
import type { AlertButton } from '@tarvo/platform/alerts/types';
import { useFeatureMaintenance } from '@tarvo/ui/hooks/useFeatureMaintenance';

/** Keeps a driver out of a booking road that is under maintenance. Offline nobody is asked, and the way is open. */
export function useBookingGate(feature: FeatureMaintenanceId) {
  const isConnected = Boolean(useIsConnected());
  const [alertIfUnderMaintenance, , query] = useFeatureMaintenance(feature);
  return {
    isChecking: isConnected && query.isFetching,
    isBlocked: async (buttons?: AlertButton[]) => isConnected && alertIfUnderMaintenance({ buttons }),
  };
}
