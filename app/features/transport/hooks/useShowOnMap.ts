import type { ButtonName } from '@tarvo/core/analytics/buttons/buttonTable';
import { useLogTap } from '@tarvo/core/analytics/useLogTap';
import { useOpenMap } from '@tarvo/core/domains/map/useOpenMap';

/** Opens the map on one place and reports the tap with it. */
export function useShowOnMap() {
  const openMap = useOpenMap();
  const logTap = useLogTap();
  return (location: string, tap: ButtonName) => {
    openMap([location]);
    logTap(tap, { location });
  };
}
