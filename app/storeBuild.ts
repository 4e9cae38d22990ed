import { createSettingsReader } from '@tarvo/settings/reader';

/** What the stores ask of an upload. Without the public prefix, these values stay out of the app's script. */
export function readStoreBuild(isRelease: boolean) {
  const { env } = process;
  const read = createSettingsReader(isRelease, 'STORE_');
  const build = {
    buildNumber: read.wholeNumber('BUILD_NUMBER', env.STORE_BUILD_NUMBER, '1'),
    appleTeamId: read.text('APPLE_TEAM_ID', env.STORE_APPLE_TEAM_ID, ''),
    nonExemptEncryption: read.flag('NON_EXEMPT_ENCRYPTION', env.STORE_NON_EXEMPT_ENCRYPTION, ''),
    signing: {
      storeFile: read.text('KEYSTORE_FILE', env.STORE_KEYSTORE_FILE, ''),
      storePassword: read.text('KEYSTORE_PASSWORD', env.STORE_KEYSTORE_PASSWORD, ''),
      keyAlias: read.text('KEY_ALIAS', env.STORE_KEY_ALIAS, ''),
      keyPassword: read.text('KEY_PASSWORD', env.STORE_KEY_PASSWORD, ''),
    },
  };
  read.assertComplete();
  return build;
}
