/*
 * Answers for the simulated sensor, through the same `sensorInfoOf` as the phone, so its error
 * codes match. The type is "Face" in every state but "unavailable".
 */
import { simulateCall } from '../simulator/deviceLog';
import { simulatedValue } from '../simulator/simulatedValue';
import { type SensorState, sensorInfoOf } from './sensorStates';
import type { BiometricsPort } from './types';

export const simulatedSensor = simulatedValue<SensorState>('ready', 'biometrics');

export const biometrics: BiometricsPort = {
  async sensorInfo() {
    simulateCall('biometrics.sensorInfo');
    const state = simulatedSensor.get();
    return sensorInfoOf(state, state === 'unavailable' ? 'None' : 'Face');
  },
};
