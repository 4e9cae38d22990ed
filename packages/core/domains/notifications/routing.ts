/*
 * Turns the data of an opened notification into one link at most, and opens it.
 * processNotification chooses by type: announcements and inbox messages get a path built here,
 * which goes to openDeeplinkIfNecessary first and to the retrying openDeeplink only when that
 * gives a falsy answer. A link that the push itself carries goes straight to openDeeplink.
 */
import type { NotificationContent } from '@tarvo/platform/localNotifications/types';
import { urlOpener } from '@tarvo/platform/urlOpener';
import { delay } from 'es-toolkit';
import { rememberAppLink } from '../../links/appLinks';
import { URL_SCHEME } from '../../links/linkSettings';
import { openDeeplinkIfNecessary } from '../../links/openLinks';
import { debug } from './debug';

const FIRST_ATTEMPT_MS = 300;
const RETRY_MS = 500;
const MAX_RETRIES = 2;

/**
 * The wait comes before each attempt, the first included. A link that cannot be opened and an
 * error both lead to the next attempt, and after the third the function returns without throwing.
 */
async function openDeeplink(url: string, retry = 0): Promise<void> {
  await delay(retry === 0 ? FIRST_ATTEMPT_MS : RETRY_MS);
  try {
    const canOpen = await urlOpener.canOpen(url);
    debug('Can open %s: %s (retry %d)', url, canOpen, retry);
    // The inner await keeps a rejected open inside this try. Without it the error would reach the
    // caller and no retry would follow.
    if (canOpen) return await urlOpener.open(url);
  } catch (error) {
    debug('Error opening deep link:', error);
  }
  if (retry >= MAX_RETRIES) return;
  debug('Retrying deep link:', url);
  return openDeeplink(url, retry + 1);
}

/** The segments come from the push, and must not be able to change the path or add parameters. */
async function openPath(logLabel: string, ...segments: string[]) {
  const url = `${URL_SCHEME}://${segments.map(encodeURIComponent).join('/')}`;
  debug(logLabel, url);
  if (!(await openDeeplinkIfNecessary(url))) await openDeeplink(url);
}

const openInboxMessage = (type: string, contentId: string) =>
  openPath('Inbox Message Deeplink:', 'inbox-message', type, contentId);

const openAnnouncement = (id: string) => openPath('Announcement Deeplink:', 'announcement', id);

/** Leads an opened notification to its screen. The link of one that may be feigned counts as a stranger's. */
export async function processNotification({ data = {} }: NotificationContent, isGenuine = true) {
  const { deepLink, type, contentId, id } = data;
  debug('Processing notification:', { deepLink, type, contentId, id });

  // An announcement ends here even without an id, so its deepLink or contentId is not used
  // instead.
  if (type === 'announcement') {
    if (id) await openAnnouncement(id);
  } else if (type !== 'feedback' && deepLink?.startsWith(`${URL_SCHEME}://`)) {
    // A link that may be feigned is still opened, only not remembered.
    if (isGenuine) rememberAppLink(deepLink);
    await openDeeplink(deepLink);
  } else if (type && contentId) {
    // Feedback ends up here, and so does a link of another scheme: type 'flight' with contentId
    // '7' and an https link opens inbox-message/flight/7.
    await openInboxMessage(type, contentId);
  }
}
