import { AndroidConfig, type ConfigPlugin, withAndroidManifest } from 'expo/config-plugins';

/** The keys to the keychain's entries never leave a phone, so on another one nobody could read them. */
const withBackupRules: ConfigPlugin = (config) =>
  withAndroidManifest(config, (mod) => {
    Object.assign(AndroidConfig.Manifest.getMainApplicationOrThrow(mod.modResults).$, {
      // Up to Android 11, and from then on.
      'android:fullBackupContent': '@xml/backup_rules',
      'android:dataExtractionRules': '@xml/data_extraction_rules',
    });
    return mod;
  });

export default withBackupRules;
