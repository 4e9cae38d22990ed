import { URL_SCHEME } from '@tarvo/core/links/linkSettings';
import { isWebUrl } from '@tarvo/core/links/parseUrl';

const withLeadingSlash = (path: string) => (path.startsWith('/') ? path : `/${path}`);

/** Only a leading "/apps" goes: one further on may be part of a query value. */
const normalizePath = (path: string) =>
  withLeadingSlash(withLeadingSlash(path).replace(/^\/apps(?=[/?]|$)/, ''));

/** A link without its scheme or origin: a leading "/", the path and the query. */
export function extractPathFromURL(url: string) {
  if (!isWebUrl(url)) return normalizePath(url.replace(new RegExp(`^${URL_SCHEME}://`), ''));
  const { pathname, search } = new URL(url);
  return normalizePath(pathname + search);
}

export const parseAppPath = (path: string) => new URL(`https://app.invalid${withLeadingSlash(path)}`);
