import { settings } from '@tarvo/settings';

export const DOMAIN = (settings.sandboxHost ?? 'tarvo.localhost').replace(/:\d+$/, '');

let port = settings.sandboxHost?.match(/:(\d+)$/)?.[1] ?? '80';

export function setPort(listeningPort: number) {
  port = String(listeningPort);
}

/** Such as "images.tarvo.localhost:8080". A name with a dot is a foreign site's whole host name. */
export const siteHost = (site: string) => `${site.includes('.') ? site : `${site}.${DOMAIN}`}:${port}`;

export const siteOrigin = (site: string) => `http://${siteHost(site)}`;

export const siteOf = (hostname: string) =>
  hostname.endsWith(`.${DOMAIN}`) ? hostname.slice(0, -DOMAIN.length - 1) : hostname;

/** Whether a request comes from the web build or a tool on this computer, and not from a page that its user visits. */
export const isOwnRequest = ({ hostname }: URL, origin: string | null | undefined) =>
  ['localhost', '127.0.0.1', DOMAIN].some((name) => name === hostname || hostname.endsWith(`.${name}`)) &&
  (!origin || origin === siteOrigin('app'));
