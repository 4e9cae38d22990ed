import { existsSync, readdirSync, readFileSync } from 'node:fs';
import { dirname, join } from 'node:path';
import { readIfThere } from './nativeLinks.mjs';
import { fail, ROOT } from './run.mjs';

/** The system libraries under React Native refuse to be compiled against less. */
const OLDEST_SDK = 34;

/** What the stores ask of an upload, made up. */
export const STORE_BUILD = {
  STORE_BUILD_NUMBER: '4711',
  STORE_APPLE_TEAM_ID: 'MADEUPTEAM',
  STORE_NON_EXEMPT_ENCRYPTION: '0',
  STORE_KEYSTORE_FILE: 'made-up.keystore',
  STORE_KEYSTORE_PASSWORD: "it's $ecret",
  STORE_KEY_ALIAS: 'made-up',
  STORE_KEY_PASSWORD: 'made-up',
};

const readProject = (path) => readFileSync(join(ROOT, 'app', path), 'utf8');
const namesIn = (text, pattern) => [...text.matchAll(pattern)].map(([, name]) => name);
const PERMISSION = /<uses-permission(?:-sdk-23)?\s[^>]*?android:name="android\.permission\.(\w+)"/g;

/** Read as Gradle does: a library that names another manifest, which its package may lack, has only that one. */
function manifestOf({ build }) {
  const named = readIfThere(build).match(/manifest\.srcFile "(.+)"/)?.[1];
  return readIfThere(join(dirname(build), named ?? 'src/main/AndroidManifest.xml'));
}

/** A library is compiled against an SDK of its own, or asks the root project for the app's by a name. */
function sdkFault({ packageName, build }) {
  const value = readIfThere(build).match(/^\s*compileSdk(?:Version)? (?:= )?(.+)$/m)?.[1] ?? '';
  const name = value.match(/['".](compileSdk\w*)/)?.[1];
  const isSet = name === 'compileSdkVersion' || readProject('android/build.gradle').includes(`ext.${name} =`);
  if (name) return !isSet && `${packageName} asks for the SDK as ${name}, which is not set`;
  const own = value.match(/\d+/)?.[0];
  return own < OLDEST_SDK && `${packageName} compiles against SDK ${own}`;
}

function androidFaults(libraries) {
  const manifest = readProject('android/app/src/main/AndroidManifest.xml');
  const gradle = readProject('android/app/build.gradle');
  const known = namesIn(manifest, PERMISSION);
  return [
    !gradle.includes(`versionCode ${STORE_BUILD.STORE_BUILD_NUMBER}\n`) && 'the version code is fixed',
    /release \{[^}]*signingConfigs\.debug/.test(gradle) && 'the release is signed with the debug key',
    /ACCESS_BACKGROUND_LOCATION"(?! tools:node="remove")/.test(manifest) &&
      'the position is asked for at all times, which only the indoor map needs',
    !/BLUETOOTH_SCAN"[^>]*neverForLocation/.test(manifest) && 'a Bluetooth scan depends on the location',
    ...libraries.flatMap((library) => [
      sdkFault(library),
      ...namesIn(manifestOf(library), PERMISSION)
        .filter((name) => !known.includes(name))
        .map((name) => `${library.packageName} adds the permission ${name}`),
    ]),
  ];
}

/** A prebuilt framework that is none of those of which the App Store asks for a privacy manifest. */
const NEEDS_NO_MANIFEST = ['ZXingObjC'];

/** The frameworks of others that an Expo module brings along, unless the module is built from source. */
function frameworksWithoutManifest({ packageName }) {
  const { buildFromSource } = JSON.parse(readProject('package.json')).expo.autolinking.ios;
  const folder = join(ROOT, 'node_modules', packageName, 'prebuilds/spm-deps');
  if (buildFromSource.includes(packageName) || !existsSync(folder)) return [];
  const hasManifest = (name) =>
    readdirSync(join(folder, name), { recursive: true }).some((file) =>
      file.endsWith('PrivacyInfo.xcprivacy'),
    );
  return readdirSync(folder).filter((name) => !NEEDS_NO_MANIFEST.includes(name) && !hasManifest(name));
}

function iosFaults(libraries) {
  const plist = readProject('ios/Tarvo/Info.plist');
  const project = readProject('ios/Tarvo.xcodeproj/project.pbxproj');
  return [
    !plist.includes('UIApplicationSceneManifest') && 'the app does not take part in the life cycle of scenes',
    !plist.includes(`<string>${STORE_BUILD.STORE_BUILD_NUMBER}</string>`) && 'the build number is fixed',
    !/ITSAppUsesNonExemptEncryption<\/key>\s*<false/.test(plist) &&
      'the declaration about encryption is missing',
    !project.includes(STORE_BUILD.STORE_APPLE_TEAM_ID) && 'the project has no team',
    plist.includes('NSLocationAlways') &&
      'the position is asked for at all times, which only the indoor map needs',
    ...namesIn(plist, /<key>(NS\w+UsageDescription)<\/key>\s*<string>[^<]*\$\(PRODUCT_NAME\)/g).map(
      (name) => `the text of ${name} is a library's`,
    ),
    ...libraries.flatMap((library) =>
      frameworksWithoutManifest(library).map(
        (name) => `${library.packageName} embeds ${name} without a privacy manifest`,
      ),
    ),
  ];
}

/** Fails on what would stop the first build, its start or its upload, as far as the generated project shows it. */
export function checkProject(platform, libraries) {
  const faults = (platform === 'android' ? androidFaults : iosFaults)(libraries).filter(Boolean);
  if (faults.length > 0) fail(`The ${platform} project has faults:\n- ${faults.join('\n- ')}`);
}
