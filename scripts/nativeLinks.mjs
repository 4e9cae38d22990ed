/*
 * Works out which native libraries the generated Android or iOS project links, then judges that
 * list. linkedLibraries asks the autolinking tool for Expo modules and for React Native libraries,
 * and brings both to one shape with the platform's rules in BUILDS. checkNeeds reads the build
 * files of these libraries for dependencies left unlinked, and checkImports holds the packages of
 * the script bundle against the same list. Both checks gather their faults first and then end the
 * process with one message.
 */
import { execFileSync } from 'node:child_process';
import { existsSync, readdirSync, readFileSync } from 'node:fs';
import { basename, join } from 'node:path';
import { ENV, fail, ROOT } from './run.mjs';

const APP = join(ROOT, 'app');

function autolinking(args, env) {
  // The output limit is 64 MiB, because Node's default of 1 MiB would abort the call on a longer
  // answer.
  const options = { cwd: APP, env: { ...ENV, ...env }, encoding: 'utf8', maxBuffer: 2 ** 26 };
  return JSON.parse(execFileSync('expo-modules-autolinking', [...args, '--json'], options));
}

/**
 * A missing file reads as empty text, so a pattern search on it finds nothing instead of throwing.
 */
export const readIfThere = (path) => (existsSync(path) ? readFileSync(path, 'utf8') : '');
const namesIn = (text, pattern) => [...text.matchAll(pattern)].map(([, name]) => name);

/** "@scope/name" is the Gradle project "scope_name". */
const gradleName = (name) => name.replace(/^[:@]+/, '').replace('/', '_');

/** How each phone's build names a library, and where the library says what it needs. */
const BUILDS = {
  android: {
    exclusions: 'android/settings.gradle',
    modulesOf: ({ projects = [] }) =>
      projects.map(({ name, sourceDir }) => ({ name, build: join(sourceDir, 'build.gradle') })),
    libraryOf: (name, { sourceDir }) => ({ name: gradleName(name), build: join(sourceDir, 'build.gradle') }),
    needsOf: (build) => namesIn(build, /\bproject\(\s*['"]([^'"]+)['"]/g).map(gradleName),
  },
  ios: {
    exclusions: 'ios/Podfile',
    modulesOf: ({ pods = [] }) =>
      pods.map(({ podName, podspecDir }) => ({
        name: podName,
        build: join(podspecDir, `${podName}.podspec`),
      })),
    libraryOf: (_, { podspecPath }) => ({ name: basename(podspecPath, '.podspec'), build: podspecPath }),
    // The name stops at a slash, so a dependency on 'Pod/Part' counts as one on 'Pod'.
    needsOf: (build) => namesIn(build, /\.dependency\s*\(?\s*['"]([^'"/]+)/g),
  },
};

/** What the generated project links: `{ packageName, name, build }` of each native library. */
export function linkedLibraries(platform, env) {
  const { exclusions, modulesOf, libraryOf } = BUILDS[platform];
  // Matches "exclude = [...]" and "exclude: [...]". Each list must stand on one line and be valid
  // JSON, so its names need double quotes. The index that flatMap also passes to JSON.parse is
  // ignored, as it is not a function.
  const excluded = namesIn(readIfThere(join(APP, exclusions)), /exclude(?: =|:) (\[.*?\])/g).flatMap(
    JSON.parse,
  );
  const { modules } = autolinking(
    [
      'resolve',
      '--platform',
      platform === 'ios' ? 'apple' : platform,
      ...excluded.flatMap((name) => ['-e', name]),
    ],
    env,
  );
  // A library without an entry for this platform is filtered out below, before libraryOf reads its
  // paths.
  const { dependencies } = autolinking(['react-native-config', '--platform', platform], env);
  return [
    ...modules.flatMap((module) =>
      modulesOf(module).map((found) => ({ packageName: module.packageName, ...found })),
    ),
    ...Object.entries(dependencies)
      .filter(([, { platforms }]) => platforms[platform])
      .map(([name, { platforms }]) => ({ packageName: name, ...libraryOf(name, platforms[platform]) })),
  ];
}

/** Fails when a linked library needs one that is installed but not linked. */
export function checkNeeds(platform, linked, installed) {
  const isLinked = (name) => linked.some((library) => library.name === name);
  // A need that is in neither list passes without complaint; it has to be in `installed` to count.
  const faults = linked.flatMap(({ packageName, build }) =>
    BUILDS[platform]
      .needsOf(readIfThere(build))
      .filter((name) => !isLinked(name) && installed.some((library) => library.name === name))
      .map((name) => `${packageName} needs ${name}`),
  );
  if (faults.length > 0) fail(`The ${platform} build links too little: ${faults.join(', ')}`);
}

function hasNativeHalf(platform, packageName) {
  // Every build holds it without linking.
  if (packageName === 'react-native') return false;
  const folder = join(ROOT, 'node_modules', packageName);
  return platform === 'android'
    ? existsSync(join(folder, 'android/build.gradle'))
    : readdirSync(folder).some((file) => file.endsWith('.podspec'));
}

/** Fails when the script bundle holds a library whose native half is linked in no build. */
export function checkImports(platform, linked, packageNames) {
  const isLinked = (packageName) => linked.some((library) => library.packageName === packageName);
  const faults = packageNames.filter((name) => !isLinked(name) && hasNativeHalf(platform, name));
  if (faults.length > 0) fail(`The ${platform} build does not link ${faults.join(', ')}`);
}
