import { GOOGLE_MAPS_CONNECTIVITY_CHECK_URL } from '../../../links/linkSettings';

const TIME_LIMIT_MS = 5000;

/** Any answer counts, whatever its status: the question is whether this network lets the service through. */
export async function checkGoogleMapAvailability() {
  const request = new AbortController();
  const timer = setTimeout(() => request.abort(), TIME_LIMIT_MS);
  try {
    await fetch(GOOGLE_MAPS_CONNECTIVITY_CHECK_URL, {
      method: 'HEAD',
      signal: request.signal,
    });
    return true;
  } catch {
    return false;
  } finally {
    clearTimeout(timer);
  }
}
