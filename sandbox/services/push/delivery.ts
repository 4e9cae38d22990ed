import { randomUUID } from 'node:crypto';
import type { PushSubscriptionSettings } from '@tarvo/api/records';
import { defineState } from '../../frame/state';
import { registeredPhones } from './phones';

export interface Push {
  title: string;
  body: string;
  data: Record<string, string | undefined>;
}

type Listener = (push: Push) => void;

const CATEGORIES: Record<string, keyof PushSubscriptionSettings> = {
  announcement: 'announcement',
  flight: 'flights',
  traffic: 'traffic',
};

/** Open connections, which outlive a reset. */
const listeners = new Set<{ endpoint: string; listener: Listener }>();
const undelivered = defineState(() => new Map<string, Push[]>());

function deliver(endpoint: string, push: Push) {
  const connected = [...listeners].filter((connection) => connection.endpoint === endpoint);
  for (const { listener } of connected) listener(push);
  if (connected.length === 0) undelivered().set(endpoint, [...(undelivered().get(endpoint) ?? []), push]);
}

/** Starts with the pushes that came while the phone was away. */
export function listen(endpoint: string, listener: Listener) {
  const connection = { endpoint, listener };
  listeners.add(connection);
  for (const push of undelivered().get(endpoint)?.splice(0) ?? []) listener(push);
  return () => void listeners.delete(connection);
}

/** Reaches each of the caller's phones that has not switched the category off, and returns what was sent. */
export function sendPush(callerId: string, { data, ...texts }: Push): Push[] {
  const category = CATEGORIES[data.type ?? ''] ?? 'user';
  return registeredPhones()
    .filter((phone) => phone.callerId === callerId && phone.settings?.[category] !== 'NONE')
    .map(({ endpoint }) => {
      const push = { ...texts, data: { notificationId: randomUUID(), ...data } };
      deliver(endpoint, push);
      return push;
    });
}
