/*
 * Fills the safe-area library's two contexts from the window's size and the simulated insets,
 * instead of measuring through its provider. A change to either one renders the readers below
 * again.
 */
import { useWindowDimensions } from 'react-native';
import { SafeAreaFrameContext, SafeAreaInsetsContext } from 'react-native-safe-area-context';
import { simulatedValue, useSimulatedValue } from '../simulator/simulatedValue';
import type { SafeAreaRootComponent } from './types';

/**
 * Stored under a name, so insets that were set survive a reload.
 */
export const simulatedInsets = simulatedValue({ top: 0, right: 0, bottom: 0, left: 0 }, 'insets');

export const SafeAreaRoot: SafeAreaRootComponent = ({ children }) => {
  const { width, height } = useWindowDimensions();
  const insets = useSimulatedValue(simulatedInsets);
  return (
    <SafeAreaFrameContext value={{ x: 0, y: 0, width, height }}>
      <SafeAreaInsetsContext value={insets}>{children}</SafeAreaInsetsContext>
    </SafeAreaFrameContext>
  );
};
