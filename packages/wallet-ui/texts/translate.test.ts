/*
 * Checks that both Chinese tables match English in keys, their order and their placeholders, and
 * that t follows the locale set last.
 */
import { getDigitalWalletLocale } from '@tarvo/core/language/walletLocale';
import { setLocale } from './locale';
import { t, WALLET_UI_TEXTS } from './translate';

const placeholdersOf = (table: Record<string, string>) =>
  Object.entries(table).map(([key, text]) => [key, text.match(/\{\{\w+\}\}/g)]);

test.each(['zh-Hant', 'zh-Hans'] as const)('%s has the keys and placeholders of English', (language) => {
  expect(placeholdersOf(WALLET_UI_TEXTS[language])).toEqual(placeholdersOf(WALLET_UI_TEXTS.en));
});

// The name "$&" would stand for the matched text in a replacement string, so it shows that values
// go in literally. Japanese expects the English text.
test.each([
  ['zh-Hant', '你的旅行證件「$&」已刪除。'],
  ['zh-Hans', '您的旅行证件“$&”已删除。'],
  ['ja', 'Your travel document "$&" has been deleted.'],
])('with the app in %s', async (language, text) => {
  await setLocale(getDigitalWalletLocale(language));
  expect(t('travelDocumentDeleted', { documentName: '$&' })).toBe(text);
});
