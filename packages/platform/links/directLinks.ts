/*
 * Passes each link to the current subscribers, first as a start and then as a completion. A link
 * that arrives while nobody listens is held, replacing an earlier one, and goes out as the launch
 * link after the next subscription.
 */
import type { LinkListener, OpenedLink } from './types';

/** Hands links to subscribers the way the deep-link service does, for builds that lack it. */
export function createDirectLinks() {
  const listeners = new Set<LinkListener>();
  let launchLink: string | undefined;

  function deliver(
    uri: string,
    outcome: OpenedLink = { params: { '+non_branch_link': uri } },
    isLaunch = false,
  ) {
    if (listeners.size === 0) launchLink = uri;
    // A copy, so that listeners may subscribe or unsubscribe while they are called.
    for (const listener of [...listeners]) {
      listener.onOpenStart({ uri, cachedInitialEvent: isLaunch });
      listener.onOpenComplete({ uri, ...outcome });
    }
  }

  function deliverLaunchLink() {
    const uri = launchLink;
    // Cleared first, so that a second subscriber's turn does not deliver it again. If everybody
    // has left by now, `deliver` stores it anew.
    launchLink = undefined;
    if (uri) deliver(uri, undefined, true);
  }

  function subscribe(listener: LinkListener) {
    listeners.add(listener);
    // Waits for a microtask, so that the subscriber holds its unsubscribe function before its
    // listener is called.
    void Promise.resolve().then(deliverLaunchLink);
    return () => void listeners.delete(listener);
  }

  return { deliver, subscribe };
}
