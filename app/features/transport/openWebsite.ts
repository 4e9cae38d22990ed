import { openDeeplinkIfNecessary, openIfPossible } from '@tarvo/core/links/openLinks';

/** An operator's address may be one of the app's own links. Never rejects. */
export async function openWebsite(url: string | undefined) {
  if (url && !(await openDeeplinkIfNecessary(url))) await openIfPossible(url);
}
