import { urlOpener } from '@tarvo/platform/urlOpener';
import { openDeeplinkIfNecessary } from './openLinks';

/** Follows a link in rich text: inside the app when it leads there, else through the system. Never rejects. */
export async function openContentLink(url: string) {
  try {
    if (!(await openDeeplinkIfNecessary(url))) await urlOpener.open(url);
  } catch (error) {
    console.error('Failed to open URL:', error);
  }
}
