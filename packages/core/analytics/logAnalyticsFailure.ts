/** Ends a measurement that nobody waits for: a lost event or trace must never break a screen. */
export function logAnalyticsFailure(error: unknown) {
  console.error(error);
}
