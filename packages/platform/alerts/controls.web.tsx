/*
 * Shows the latest simulated toast over the page and clears it after `TOAST_MS`.
 */
import { useEffect } from 'react';
import { defineControls } from '../simulator/controls';
import { useSimulatedValue } from '../simulator/simulatedValue';
import { latestToast } from './index.web';

const TOAST_MS = 3500;

function Toast() {
  const toast = useSimulatedValue(latestToast);
  useEffect(() => {
    if (!toast) return;
    const timer = setTimeout(() => latestToast.set(undefined), TOAST_MS);
    // A newer toast cancels the timer of the one before, which would otherwise cut it short.
    return () => clearTimeout(timer);
  }, [toast]);
  return toast && <output className="sim-toast">{toast.message}</output>;
}

export default defineControls({ Overlay: Toast });
