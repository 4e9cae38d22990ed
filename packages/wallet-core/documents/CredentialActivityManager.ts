import { AppLogger } from '../AppLogger';
import { expiresAt, isUsable } from './lifecycle';
import type { CredentialActivity, TravelDocument } from './records';
import { storedList } from './storedList';

/** Keychain entries are meant to be small. */
const MAX_ENTRIES = 100;

const storedActivities = storedList<CredentialActivity>(
  'wallet.sdk.credential_activities',
  ({ activity }) => activity,
);

/** What an entry describes has already happened, so failing to note it must not report it as failed. */
const update = (change: (activities: CredentialActivity[]) => CredentialActivity[]) =>
  storedActivities.update(change).catch((error) => AppLogger.warn('activities:not-stored', error));

export const CredentialActivityManager = {
  /** The newest first. */
  async list(document: TravelDocument): Promise<CredentialActivity[]> {
    const { credentialId } = document.credentialInfo;
    const own = (await storedActivities.read()).filter((activity) => activity.credentialId === credentialId);
    return isUsable(document)
      ? own
      : [{ credentialId, type: 'travelDocumentExpired', at: expiresAt(document) }, ...own];
  },
  record: (activity: Omit<CredentialActivity, 'at'>) =>
    update((activities) => [{ ...activity, at: Date.now() }, ...activities].slice(0, MAX_ENTRIES)),
  forget: (credentialIds: string[]) =>
    update((activities) => activities.filter(({ credentialId }) => !credentialIds.includes(credentialId))),
};
