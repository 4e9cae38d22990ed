/*
 * Reports the pairing screen as a page, and its outcomes as error pages. The names follow from the
 * stage and the failure flag on each render.
 */
import { FIREBASE_SCREEN_NAME_MAPPING } from '@tarvo/core/analytics/labels/tags';
import { useLogPageEvent } from '@tarvo/core/analytics/useTrackingHelper';
import type { PairingStage } from './usePairingAttempt';

const eventParams = { screen_name: FIREBASE_SCREEN_NAME_MAPPING.luggoProBluetoothPairingScreen };

/**
 * Partial, because the other stages are not error pages; for them the lookup gives undefined.
 */
const ERROR_PAGES: Partial<Record<PairingStage, string>> = {
  recovered: 'luggoProMarkedAsLostScreen',
  occupied: 'luggoProAlreadyLinkedErrorScreen',
};

export function usePairingPageEvents(stage: PairingStage | undefined, hasFailed: boolean) {
  useLogPageEvent({
    pageName: 'luggoProBluetoothPairingScreen',
    firebase: { eventType: 'screen', eventParams },
  });
  useLogPageEvent({ pageName: stage && ERROR_PAGES[stage], firebase: { eventType: 'error', eventParams } });
  // A failed attempt is cleared and so has no stage, which is why failure arrives as a flag of its
  // own.
  useLogPageEvent({
    pageName: hasFailed ? 'luggoProRegisterScreen' : undefined,
    firebase: {
      eventType: 'error',
      eventParams: {
        screen: FIREBASE_SCREEN_NAME_MAPPING.luggoProbluetoothPairScreen,
        label: FIREBASE_SCREEN_NAME_MAPPING.luggoProBluetoothRegisterErrorScreen,
      },
    },
  });
}
