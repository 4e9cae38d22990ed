import { settings } from '@tarvo/settings';
import { debugLogger } from '../logging/debugLogger';

const debug = debugLogger('tarvo:core:i18n:i18n');

const WALLET_LOCALES: Partial<Record<string, string>> = {
  'zh-Hant': settings.traditionalChinese.walletLocale,
  'zh-Hans': 'zh-Hans-CN',
};

/** The wallet speaks English and Chinese only. */
export const getDigitalWalletLocale = (language: string) => WALLET_LOCALES[language] ?? 'en';

type WalletLocaleListener = (locale: string) => unknown;

const listeners = new Set<WalletLocaleListener>();

/** The wallet's screens lie above this package, so the shell hands their `setLocale` in here. */
export function onWalletLocaleChange(listener: WalletLocaleListener) {
  listeners.add(listener);
  return () => void listeners.delete(listener);
}

/** Never fails: the app's language does not hang on the wallet's. */
export async function changeDigitalWalletLocale(language: string) {
  const locale = getDigitalWalletLocale(language);
  debug('Change Digital Wallet locale: %s', locale);
  await Promise.allSettled([...listeners].map(async (listener) => listener(locale)));
}
