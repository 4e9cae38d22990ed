/*
 * Keeps track of which push tokens belong to which caller and phone, and of the notification
 * settings of each phone. Registrations are keyed by token, settings by the Client-ID header.
 * Settings therefore stay with the phone when its token or its caller changes. Delivery reads both
 * together through registeredPhones, while the handlers see only what belongs to the calling
 * identity on the calling phone.
 */
import type { PushEndpoint, PushSubscriptionSettings, RegisteredEndpoint } from '@tarvo/api/records';
import { ApiFailure } from '../../frame/envelope';
import type { OperationHandlers } from '../../frame/service';
import { defineState } from '../../frame/state';
import { callerOf } from '../identity/caller';

interface Registration {
  callerId: string;
  clientId: string;
  entry: RegisteredEndpoint;
}

/** By token: registering one again moves it, so that it never serves two identities. */
const registrations = defineState(() => new Map<string, Registration>());
/**
 * Keyed by client id, not by token, so several tokens of one phone share their settings.
 */
const settingsByPhone = defineState(() => new Map<string, PushSubscriptionSettings>());

/**
 * Requests without the header all count as one phone called 'unknown' and share its settings.
 */
const clientIdOf = (headers: Headers) => headers.get('Client-ID') ?? 'unknown';

/**
 * settings is undefined until the phone has saved some, and sendPush lets such a phone receive
 * everything.
 */
export const registeredPhones = () =>
  [...registrations().values()].map(({ callerId, clientId, entry }) => ({
    callerId,
    endpoint: entry.endpoint,
    settings: settingsByPhone().get(clientId),
  }));

/**
 * One caller may have several phones; the Set names that caller once, so that a broadcast doesn't
 * send twice.
 */
export const registeredCallers = () => [...new Set(registeredPhones().map(({ callerId }) => callerId))];

const entriesOf = (headers: Headers) =>
  [...registrations().values()]
    .filter(({ callerId, clientId }) => callerId === callerOf(headers).id && clientId === clientIdOf(headers))
    .map(({ entry }) => entry);

/**
 * Overwrites whatever stood under the token, including another caller's registration.
 */
function add(headers: Headers, { endpoint, ...platform }: PushEndpoint) {
  const entry = { endpoint, enabled: true, platform };
  registrations().set(endpoint, { callerId: callerOf(headers).id, clientId: clientIdOf(headers), entry });
}

/**
 * Deletes the token only if it is registered to this caller on this phone. Otherwise nothing
 * happens and no error is raised.
 */
function remove(headers: Headers, { endpoint }: PushEndpoint) {
  if (entriesOf(headers).some((entry) => entry.endpoint === endpoint)) registrations().delete(endpoint);
}

export const phoneOperations: OperationHandlers = {
  userControllerGetEndpoints: ({ headers }) => ({ endpoints: entriesOf(headers) }),
  userControllerCreateEndpoints: ({ headers, body }) => add(headers, body),
  userControllerDeleteEndpoints: ({ headers, body }) => remove(headers, body),
  userControllerUpdateEndpoints({ headers, body }) {
    // Must come before add: if both tokens were the same, the reverse order would delete the new
    // registration.
    remove(headers, body.oldEndpoint);
    add(headers, body.newEndpoint);
  },
  subscriptionControllerGetSubscriptionSettings({ headers }) {
    const settings = settingsByPhone().get(clientIdOf(headers));
    if (!settings) throw new ApiFailure(404, 'This phone has no settings yet');
    return { settings };
  },
  subscriptionControllerSetSubscriptionSettings({ headers, body }) {
    settingsByPhone().set(clientIdOf(headers), body.settings);
  },
};
