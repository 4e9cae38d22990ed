export type HealthCheckState = 'IDLE' | 'CHECKING' | 'SUCCESS' | 'FAILURE';

/** The state of a whole check, from those of its steps. */
export function overallState(states: HealthCheckState[]): HealthCheckState {
  if (states.includes('CHECKING')) return 'CHECKING';
  if (states.includes('FAILURE')) return 'FAILURE';
  return states.every((state) => state === 'SUCCESS') ? 'SUCCESS' : 'IDLE';
}
