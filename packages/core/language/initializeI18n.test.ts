/*
 * Runs the engine's real start-up against a sandboxed service and compares the shown texts and the
 * requests made. `publish` and `sandbox.fault` decide what the service answers, so they come
 * before the launch they are meant for. Each launch replaces `app`, which the helpers read at the
 * time they are called.
 */
import { sandbox } from '@tarvo/testing/sandbox';

const BUILT_IN = ['登入逾時', '請再次登入'];
const PUBLISHED = ['已過期', '請再次登入'];
const CACHE_KEY = 'translations:zh-Hant';

type App = typeof import('./engine') &
  typeof import('./initializeI18n') &
  typeof import('./setLanguage') &
  typeof import('./ensureTranslationLanguagesLoaded') &
  typeof import('../storage/mmkvStorage') &
  typeof import('@tarvo/platform/device/index.web') &
  typeof import('@tarvo/platform/simulator/deviceLog');

let app: App;

/** A new run of the app, with modules of its own, on an iPhone set to Traditional Chinese. */
function launch(cache = '') {
  // One registry for all these modules lets them share a single engine, while a new registry per
  // launch starts again with nothing loaded and `isReady` false.
  jest.isolateModules(() => {
    app = {
      ...require('./engine'),
      ...require('./initializeI18n'),
      ...require('./setLanguage'),
      ...require('./ensureTranslationLanguagesLoaded'),
      ...require('../storage/mmkvStorage'),
      ...require('@tarvo/platform/device/index.web'),
      ...require('@tarvo/platform/simulator/deviceLog'),
    };
  });
  // The device and the cache must be set before `initializeI18n`, which reads the phone's language
  // at once and starts loading.
  app.simulatedDevice.os.set('ios');
  app.simulatedDevice.languageTags.set(['zh-TW']);
  app.mmkvStorage.setItem(CACHE_KEY, cache);
  app.initializeI18n();
  // Listening after the start is early enough, because the backend answers through promises and so
  // never within the same turn.
  return new Promise((resolve) => app.i18n.on('initialized', resolve));
}

/**
 * The cache is read from the old `app` before `launch` puts a new one in its place.
 */
const restart = () => launch(app.mmkvStorage.getItem(CACHE_KEY) ?? '');
const shown = () => [app.translate('login_expired_title'), app.translate('login_expired_message')];
const publish = (texts: object, language = 'zh-Hant') =>
  sandbox.control('translations/publish', { language, texts });
/**
 * With its leading slash, a path like `/a/b/ko` splits into an empty part, `a`, `b` and `ko`, so
 * index 3 is the language.
 */
const askedLanguages = () => sandbox.requests('translations').map(({ path }) => path.split('/')[3]);

test('starts with the built-in texts of the start language and English', async () => {
  const loading = launch();
  expect(app.getI18nRef().isReady).toBe(false);
  expect(app.deviceLog('liveActivities')).toEqual([
    { call: 'liveActivities.seedLiveActivityLanguage', detail: 'zh-Hant' },
  ]);
  await loading;

  expect(app.getI18nRef().isReady).toBe(true);
  expect(shown()).toEqual(BUILT_IN);
  // Two namespaces are read for each language, but only the main one asks the service, hence one
  // request each. Sorted, as the order of arrival does not matter.
  expect(askedLanguages().sort()).toEqual(['en', 'zh-Hant']);
});

test('a published set goes before the built-in texts until an empty one withdraws it', async () => {
  await publish({ login_expired_title: '已過期' });
  await launch();
  expect(shown()).toEqual(PUBLISHED);

  await restart();
  // One of the restart's requests finds its set unchanged, and the texts still show from the
  // cache.
  expect(sandbox.requests('translations').filter(({ status }) => status === 304)).toHaveLength(1);
  expect(shown()).toEqual(PUBLISHED);

  // A set without keys makes `loadTexts` go on to the built-in table.
  await publish({});
  await restart();
  expect(shown()).toEqual(BUILT_IN);
});

test('a text that only English was published with shows in English, before the built-in one', async () => {
  await publish({ login_expired_title: '已過期' });
  await publish({ login_expired_message: 'Log in once more' }, 'en');
  await launch();
  // The engine tries all languages in one namespace before the next: published Chinese, published
  // English, then built-in Chinese.
  expect(shown()).toEqual(['已過期', 'Log in once more']);

  // English stays published. With the Chinese set empty, though, the built-in Chinese texts fill
  // the main namespace and so go before the English ones.
  await publish({});
  await restart();
  expect(shown()).toEqual(BUILT_IN);
});

test.each([{ drop: true }, { status: 500 }, { data: 'not a set' }])(
  'with the service failing (%j) the cached set serves, or else the built-in one',
  async (fault) => {
    await publish({ login_expired_title: '已過期' });
    await launch();
    sandbox.fault({ operation: 'translations', ...fault });
    await restart();
    expect(shown()).toEqual(PUBLISHED);

    // A cache cut off in the middle of its JSON counts as no cache.
    await launch('{"texts":');
    expect(shown()).toEqual(BUILT_IN);
  },
);

test('a silent service holds the start up for three seconds only', async () => {
  jest.useFakeTimers();
  sandbox.fault({ operation: 'translations', delayMs: 60_000 });
  const loading = launch();
  // The answer is 60 seconds away, so `loading` can settle here only because the wait is given up.
  await jest.advanceTimersByTimeAsync(3100);
  await loading;
  expect(shown()).toEqual(BUILT_IN);
});

test('loads the other languages once, and every caller waits for them', async () => {
  await launch();
  // Left without `await` so that the next call overlaps it and has to wait for a load it did not
  // start.
  void app.ensureTranslationLanguagesLoaded();
  await app.ensureTranslationLanguagesLoaded();
  expect(app.translate('generic_cancel', 'ko')).toBe('취소');

  await app.ensureTranslationLanguagesLoaded();
  // Two languages come from the start and three from the first call; the later calls add none.
  expect(askedLanguages().sort()).toEqual(['en', 'ja', 'ko', 'zh-Hans', 'zh-Hant']);
});

test('of two overlapping switches, the language that is shown is the one that is saved', async () => {
  await launch();
  // Once overtaken, the call for `ja` finds another language in `i18n.language` and returns before
  // it saves.
  await Promise.all([app.setLanguage('ja'), app.setLanguage('en')]);
  expect([app.translate('language_key'), app.mmkvStorage.getItem('LANGUAGE_SETTING')]).toEqual(['en', 'en']);
});
