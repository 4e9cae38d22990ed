/*
 * Defines setup and the web build as steps that whenStale skips while their inputs are unchanged.
 * Order matters: packages are installed first, and buildWeb hashes i18n with the texts that setUp
 * generates, so setUp has to run before it. A failing command ends the process before its stamp is
 * written, so that step runs again next time.
 */
import { existsSync } from 'node:fs';
import { join } from 'node:path';
import { ROOT, run, whenStale } from './run.mjs';

/** Installs the packages and generates the code and keys that are not committed. */
export function setUp() {
  whenStale({ name: 'install', inputs: ['package-lock.json'], output: 'node_modules' }, () =>
    run(`npm ${existsSync(join(ROOT, 'node_modules')) ? 'install' : 'ci'} --loglevel=error`),
  );
  // Without inputs the digest is constant, so existing keys stay until their file or stamp
  // disappears.
  whenStale({ name: 'keys', inputs: [], output: 'sandbox/generated/keys.json' }, () =>
    run('node scripts/generateKeys.mjs'),
  );
  whenStale(
    {
      name: 'api',
      inputs: [
        'packages/api/services',
        ...['description', 'generate', 'shapes'].map((name) => `packages/api/${name}.mts`),
      ],
      output: 'packages/api/generated',
    },
    () => run('node --no-warnings packages/api/generate.mts'),
  );
  whenStale(
    {
      name: 'texts',
      inputs: ['i18n/locales', 'i18n/unreadTexts.json', 'scripts/generateTexts.mjs'],
      output: 'i18n/generated',
    },
    () => run('node scripts/generateTexts.mjs'),
  );
}

export function buildWeb() {
  // Expo writes these variables into the bundle, so a changed value has to force a rebuild.
  const salt = JSON.stringify(
    Object.entries(process.env).filter(([name]) => name.startsWith('EXPO_PUBLIC_')),
  );
  const inputs = ['app', 'packages', 'i18n', 'package-lock.json'];
  whenStale({ name: 'web', inputs, output: 'app/dist/web/index.html', salt }, () => {
    console.log('Building the web app…');
    run('expo export --platform web --output-dir dist/web > ../.cache/web-build.log', { cwd: 'app' });
  });
}
