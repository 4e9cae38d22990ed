import { useBluetooth } from '@tarvo/core/device/bluetooth/useBluetooth';
import { isAtAirportAtom } from '@tarvo/core/domains/map/mapAtoms';
import { checkShopDinePermissions } from '@tarvo/core/domains/shops/nearby/checkShopDinePermissions';
import { logError } from '@tarvo/core/logging/crashLog';
import { useStore } from 'jotai';
import { useEffect, useState } from 'react';

const MESSAGE_MS = 3000;

/** Whether the message shows, and the check that shows it for a moment when the phone cannot be located. */
export function useNotAtAirportMessage() {
  const { waitForStableBluetoothState } = useBluetooth(false);
  const store = useStore();
  // Counted, so that each showing restarts the time.
  const [showings, setShowings] = useState(0);

  useEffect(() => {
    if (showings === 0) return;
    const timer = setTimeout(() => setShowings(0), MESSAGE_MS);
    return () => clearTimeout(timer);
  }, [showings]);

  async function check() {
    const { permissionsEnough } = await checkShopDinePermissions(waitForStableBluetoothState);
    if (!permissionsEnough && !store.get(isAtAirportAtom)) setShowings((count) => count + 1);
  }

  return [showings > 0, () => void check().catch(logError)] as const;
}
