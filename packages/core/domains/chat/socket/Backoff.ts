/**
 * Times the retries after a lost connection. The owner calls noteFailure before schedule, since
 * the delay grows with the count, and reset once a connection has proved good.
 */
const LONGEST_DELAY_MS = 30_000;
const LONGEST_SERIES_MS = 900_000;

/**
 * Attempt 1 gives 2 seconds and attempt 4 gives 16; attempt 5 would give 32 and is cut to 30.
 */
const reconnectDelayMs = (attempt: number) => Math.min(LONGEST_DELAY_MS, 1000 * 2 ** Math.min(attempt, 5));

/** Retries after 2, 4, 8, 16 and then 30 seconds. A series of failures starts over after 15 minutes. */
export class Backoff {
  attempts = 0;
  private firstFailureAt?: number;
  private timer?: ReturnType<typeof setTimeout>;

  noteFailure() {
    this.firstFailureAt ??= Date.now();
    this.attempts += 1;
  }

  schedule(retry: () => void) {
    this.cancel();
    this.timer = setTimeout(() => {
      // The age is checked as the timer fires, before the retry, so a failure of that retry counts
      // as the first of a new series.
      if (Date.now() - (this.firstFailureAt ?? Date.now()) > LONGEST_SERIES_MS) this.reset();
      retry();
    }, reconnectDelayMs(this.attempts));
  }

  cancel() {
    clearTimeout(this.timer);
  }

  reset() {
    this.attempts = 0;
    this.firstFailureAt = undefined;
  }
}
