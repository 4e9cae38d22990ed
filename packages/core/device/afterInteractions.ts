const LONGEST_WAIT_MS = 500;

/** Runs a task once touches and animations leave the script thread idle. Gives a function that calls it off. */
export function afterInteractions(task: () => void): () => void {
  // Safari has no idle callbacks.
  if (typeof requestIdleCallback !== 'function') {
    const timer = setTimeout(task);
    return () => clearTimeout(timer);
  }
  const request = requestIdleCallback(task, { timeout: LONGEST_WAIT_MS });
  return () => cancelIdleCallback(request);
}
