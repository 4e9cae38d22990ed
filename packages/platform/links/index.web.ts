import { simulateCall } from '../simulator/deviceLog';
import { createDirectLinks } from './directLinks';
import type { LinksPort } from './types';

const { deliver, subscribe } = createDirectLinks();

/** A link arrives. Give an outcome to play one of the service's own links, or an error. */
export const simulateLink = deliver;

export const links: LinksPort = {
  subscribe,
  open(url) {
    simulateCall('links.open', url);
    deliver(url);
  },
  logout: () => simulateCall('links.logout'),
};
