/*
 * Reads the car park 3 switch from the initial config; a missing value counts as enabled.
 */
import { initConfigAtom } from '@tarvo/core/domains/content/config/initConfigAtom';
import { useAtomValue } from 'jotai';

export const useIsCarPark3Enabled = () =>
  useAtomValue(initConfigAtom).carPark3Config?.isCarPark3Enabled ?? true;
