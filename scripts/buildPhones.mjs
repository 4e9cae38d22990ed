import { readdirSync, readFileSync } from 'node:fs';
import { join } from 'node:path';
import { fail, ROOT, run } from './run.mjs';
import { setUp } from './steps.mjs';

const BROWSER_ONLY = /(^|\/)(packages\/platform\/simulator|sandbox|testing)\/|packages\/.*\.web\.tsx?$/;

function bundledSources(platform) {
  const folder = join(ROOT, 'app/dist/phones/_expo/static/js', platform);
  return readdirSync(folder)
    .filter((file) => file.endsWith('.map'))
    .flatMap((file) => JSON.parse(readFileSync(join(folder, file), 'utf8')).sources);
}

setUp();
run('expo export --platform android --platform ios --source-maps --output-dir dist/phones', { cwd: 'app' });

for (const platform of ['android', 'ios']) {
  const ours = bundledSources(platform).filter((source) => !source.includes('node_modules'));
  const strays = ours.filter((source) => BROWSER_ONLY.test(source));
  if (ours.length === 0) fail(`The ${platform} bundle lists no sources.`);
  if (strays.length > 0) fail(`The ${platform} bundle holds browser-only code: ${strays.join(', ')}`);
}

run('expo prebuild --clean --no-install', { cwd: 'app', env: { EXPO_NO_GIT_STATUS: '1' } });
