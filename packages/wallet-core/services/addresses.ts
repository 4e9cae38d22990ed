import { configuration } from '../configuration';
import { WalletError } from '../WalletError';

/**
 * Offers and requests arrive by link, from anyone. Only their id is taken, and only from an address of the
 * configured platform, so a link can never point the wallet at another server or another operation.
 */
export function platformPathOf(kind: 'offers' | 'requests', address: string) {
  const prefix = `${configuration().apiConfig.platformApiBaseUrl}/${kind}/`;
  const id = address.startsWith(prefix) && /^([\w-]+)(\?|$)/.exec(address.slice(prefix.length))?.[1];
  if (!id) throw new WalletError('untrustedAddress');
  return `/${kind}/${id}`;
}

/** An offer's address says when it lapses, in seconds. One that does not say is left to the platform. */
export function isIdvOfferExpired(address: string, now = Date.now()) {
  const seconds = /[?&]expires=(\d+)/.exec(address)?.[1];
  return { isExpired: seconds !== undefined && Number(seconds) * 1000 <= now };
}

export const getPlatformPageUrl = (page: 'participating-airlines' | 'privacy', locale: string) =>
  `${configuration().apiConfig.platformApiBaseUrl}/pages/${page}?locale=${encodeURIComponent(locale)}`;
