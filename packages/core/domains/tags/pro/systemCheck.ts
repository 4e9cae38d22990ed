/*
 * Turns the result characters of a self-test into a pass or failure for each step. Characters and
 * steps are matched by position alone, so reordering the list would change what every result
 * means.
 */
import { CommunicationCode } from './CommunicationCode';

/** In the order of the result characters. */
export const LUGGO_PRO_SYSTEM_CHECK_STEPS = [
  'flash',
  'gps',
  'gSensor',
  'pressureSensor',
  'sigfox',
  'battery',
  'charger',
  'button',
] as const;

export type LuggoProSystemCheckType = (typeof LUGGO_PRO_SYSTEM_CHECK_STEPS)[number];

export class LuggoProSystemCheck {
  private readonly systemCheckResults: boolean[];

  constructor(resultCodes: string) {
    if (resultCodes.length !== LUGGO_PRO_SYSTEM_CHECK_STEPS.length) throw new Error('Invalid result codes');
    // Anything but "0" is a failure: "00100000" gives false at index 2, gSensor.
    this.systemCheckResults = [...resultCodes].map((code) => code === CommunicationCode.SystemCheckNoError);
  }

  getSuccessStatus(step: LuggoProSystemCheckType) {
    return this.systemCheckResults[LUGGO_PRO_SYSTEM_CHECK_STEPS.indexOf(step)] ?? false;
  }

  failuresCount() {
    return this.systemCheckResults.filter((hasPassed) => !hasPassed).length;
  }
}
