import { settings } from '@tarvo/settings';

/** Content pictures get "https:" put in front, but the sandbox's sites speak plain HTTP only. */
export function reachableAddress(uri: string) {
  const host = uri.match(/^https:\/\/([^/?#]+)/)?.[1];
  const isSandbox = settings.sandboxHost !== undefined && host?.endsWith(`.${settings.sandboxHost}`);
  return isSandbox ? uri.replace('https:', 'http:') : uri;
}
