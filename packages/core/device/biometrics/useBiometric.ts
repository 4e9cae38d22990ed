import { useCallback, useState } from 'react';
import { checkBiometricAvailability } from './checkBiometricAvailability';

/** Checks nothing by itself. `refreshBiometricStatus` keeps its identity, so effects may depend on it. */
export function useBiometric() {
  const [status, setStatus] = useState<Awaited<ReturnType<typeof checkBiometricAvailability>>>();
  const refreshBiometricStatus = useCallback(async () => setStatus(await checkBiometricAvailability()), []);

  return {
    isBiometricAvailable: status?.[0] ?? false,
    biometryType: status?.[1],
    isBiometricNotAvailableError: status?.[2] ?? false,
    isBiometricNotEnrolledError: status?.[3] ?? false,
    refreshBiometricStatus,
  };
}
