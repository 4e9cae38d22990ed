import type { RemoteConfigs } from '@tarvo/api/records';
import { atom } from 'jotai';

export const flightInfoConfigAtom = atom<RemoteConfigs['flightInfo']>({
  flightCard: { isBookmarkButtonEnabled: false },
});

export const flightCountConfigAtom = atom<{ isFlightCountHidden: boolean } | null>(null);

/** The filter's switch that leaves out code shares. */
export const isFlightsOperateEnabledAtom = atom(false);

export const shouldShowScanPassButtonAtom = atom(true);

/** In epoch milliseconds. */
export const lastAppBackgroundAtAtom = atom<number | null>(null);
