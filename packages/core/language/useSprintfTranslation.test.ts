/*
 * Runs the hook in a rendered app and checks its texts, its fallbacks and when its result changes.
 */
import { switchLanguage } from '@tarvo/testing/language';
import { renderHookInApp } from '@tarvo/testing/render';
import { act } from '@testing-library/react-native';
import { useSprintfTranslation } from './useSprintfTranslation';

test('fills placeholders, falls back to English, and gives the empty text for an unknown key', async () => {
  const { result } = await renderHookInApp(useSprintfTranslation, { language: 'zh-Hant' });
  const { t, tFromData, i18n } = result.current;
  // Added to English alone, so the Chinese lookup has to fall back to find it.
  i18n.addResource('en', 'translation', 'only_english.one', 'Only %s');

  expect(t('login_expired_message')).toBe('請再次登入');
  expect(t('generic_vmc_currency_symbol_with_price', 25)).toBe('$25');
  expect(tFromData('only_english.one', 'here')).toBe('Only here');
  // The engine gives back the key itself when it finds nothing, which the hook turns into empty
  // text.
  expect(tFromData('no_such_key', 1)).toBe('');
});

test('keeps its identity until the language changes', async () => {
  const { result, rerender } = await renderHookInApp(useSprintfTranslation);
  const english = result.current;
  await rerender(undefined);
  expect(result.current).toBe(english);

  await act(() => switchLanguage('ko'));
  expect(result.current.t).not.toBe(english.t);
  expect(result.current.t('generic_cancel')).toBe('취소');
  // Each result carries its own `resolvedLanguage`, so the older one still says `en` after the
  // shared engine has moved on.
  expect([english.i18n.resolvedLanguage, result.current.i18n.resolvedLanguage]).toEqual(['en', 'ko']);
});
