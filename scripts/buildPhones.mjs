/*
 * Checks that the phone builds link the native libraries that their JavaScript needs and contain
 * no code meant for the browser. Native projects are generated twice, first with every service
 * configured and then with none, and the app is bundled between the two. The libraries found in
 * the first round are kept, since the second replaces the projects they were read from.
 */
import { mkdirSync, readdirSync, readFileSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';
import { checkImports, checkNeeds, linkedLibraries } from './nativeLinks.mjs';
import { checkProject, STORE_BUILD } from './nativeProjects.mjs';
import { fail, ROOT, run } from './run.mjs';
import { setUp } from './steps.mjs';

const PLATFORMS = ['android', 'ios'];
/**
 * Matches paths of the simulator, the sandbox and test helpers, and the `.web.ts` or `.web.tsx`
 * files under packages.
 */
const BROWSER_ONLY = /(^|\/)(packages\/platform\/simulator|sandbox|testing)\/|packages\/.*\.web\.tsx?$/;

/**
 * Reads the source maps and not the bundles, as they name each file that went in.
 */
function bundledSources(platform) {
  const folder = join(ROOT, 'app/dist/phones/_expo/static/js', platform);
  return readdirSync(folder)
    .filter((file) => file.endsWith('.map'))
    .flatMap((file) => JSON.parse(readFileSync(join(folder, file), 'utf8')).sources);
}

/** Made-up settings for an upload with every outside service that has a native library. */
function everyService() {
  const files = join(ROOT, '.cache/services');
  mkdirSync(files, { recursive: true });
  writeFileSync(join(files, 'google-services.json'), '{}');
  writeFileSync(join(files, 'GoogleService-Info.plist'), '<plist version="1.0"><dict/></plist>');
  return {
    ...STORE_BUILD,
    EXPO_PUBLIC_INDOOR_MAP: '',
    EXPO_PUBLIC_FIREBASE_FILES: files,
    EXPO_PUBLIC_BRANCH_KEY: 'key_live_0000',
    EXPO_PUBLIC_BRANCH_HOST: 'made-up.example',
    EXPO_PUBLIC_JPUSH_KEY: '0000',
    EXPO_PUBLIC_OUTDOOR_MAP_KEY: '0000',
  };
}

const generateProjects = (env) =>
  run('expo prebuild --clean --no-install', { cwd: 'app', env: { EXPO_NO_GIT_STATUS: '1', ...env } });

setUp();

const services = everyService();
generateProjects(services);
/**
 * Has to be read before the projects are generated again, because `--clean` deletes them.
 */
const linkedWithAll = Object.fromEntries(
  PLATFORMS.map((platform) => [platform, linkedLibraries(platform, services)]),
);
for (const platform of PLATFORMS) checkProject(platform, linkedWithAll[platform]);

run('expo export --platform android --platform ios --source-maps --output-dir dist/phones', { cwd: 'app' });
// Without an argument no service is configured, which the later calls of `linkedLibraries` without
// settings rely on.
generateProjects();

for (const platform of PLATFORMS) {
  const sources = bundledSources(platform);
  const ours = sources.filter((source) => !source.includes('node_modules'));
  const strays = ours.filter((source) => BROWSER_ONLY.test(source));
  // An empty list would pass the check for strays without having tested anything.
  if (ours.length === 0) fail(`The ${platform} bundle lists no sources.`);
  if (strays.length > 0) fail(`The ${platform} bundle holds browser-only code: ${strays.join(', ')}`);

  if (sources.some((source) => source.includes('expo/src/winter/fetch')))
    fail(`The ${platform} bundle holds the \`fetch\` that app/metro.config.js replaces.`);

  const packages = sources.flatMap(
    (source) => source.match(/.*node_modules\/((?:@[^/]+\/)?[^/]+)/)?.[1] ?? [],
  );
  // A library whose service has no settings is in the bundle, but is not loaded.
  checkImports(platform, linkedWithAll[platform], [...new Set(packages)]);
  for (const linked of [linkedWithAll[platform], linkedLibraries(platform)])
    checkNeeds(platform, linked, linkedWithAll[platform]);
}
