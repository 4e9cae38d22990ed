/*
 * Keeps the app's cookies in a simulated value and also has the sandbox hosts set or delete them
 * in the browser. Both ways of clearing share one path, and its latest run is remembered, so that
 * a cookie set meanwhile is sent only afterwards.
 */
import { settings } from '@tarvo/settings';
import { hasDom } from '../simulator/browserStorage';
import { simulateCall } from '../simulator/deviceLog';
import { simulatedValue } from '../simulator/simulatedValue';
import type { WebCookie, WebCookiesPort } from './types';

/** The cookies that the app has set. */
export const simulatedCookies = simulatedValue<WebCookie[]>([]);

const { identityOrigin, rewardsOrigin, foodOrderingHost, eShopHost } = settings.login;
/**
 * Bare host names, because `askHost` adds the page's protocol and port itself.
 */
const SANDBOX_HOSTS = [
  new URL(identityOrigin).hostname,
  new URL(rewardsOrigin).hostname,
  foodOrderingHost,
  eShopHost,
];

/** A page cannot touch another host's cookies, so the sandbox does it in its answer from that host. */
async function askHost(host: string, method: 'PUT' | 'DELETE', cookie?: WebCookie) {
  if (!hasDom) return true;
  const url = `${location.protocol}//${host}:${location.port}/__control/identity/cookies`;
  // Without `include` the browser would ignore cookies in an answer from another origin. A DELETE
  // passes no cookie and so has no body.
  return (await fetch(url, { method, credentials: 'include', body: JSON.stringify(cookie) })).ok;
}

let clearing: Promise<unknown> = Promise.resolve();

async function clear() {
  simulatedCookies.set([]);
  const answers = SANDBOX_HOSTS.map((host) => askHost(host, 'DELETE'));
  // Assigned before the first await, so a `set` called right after already waits for it. It never
  // rejects: a failed clearing reaches its own caller through the next line, not a later `set`.
  clearing = Promise.allSettled(answers);
  await Promise.all(answers);
}

export const webCookies: WebCookiesPort = {
  async set(url, cookie) {
    const { name, domain } = cookie;
    simulateCall('webCookies.set', { url, name, domain });
    // Name and domain identify a cookie here, so setting it again replaces the earlier one.
    const others = simulatedCookies.get().filter((other) => other.name !== name || other.domain !== domain);
    simulatedCookies.set([...others, cookie]);
    // A phone works through its calls in turn.
    await clearing;
    return askHost(domain, 'PUT', cookie);
  },
  async clearAll() {
    simulateCall('webCookies.clearAll');
    await clear();
  },
  async clearPrivate() {
    simulateCall('webCookies.clearPrivate');
    await clear();
  },
  clearCache: async () => simulateCall('webCookies.clearCache'),
};
