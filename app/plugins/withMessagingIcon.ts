import { AndroidConfig, type ConfigPlugin, withAndroidManifest } from 'expo/config-plugins';

/** Messages that arrive while the app is closed are shown by the cloud service itself. */
const withMessagingIcon: ConfigPlugin = (config) =>
  withAndroidManifest(config, (mod) => {
    AndroidConfig.Manifest.addMetaDataItemToMainApplication(
      AndroidConfig.Manifest.getMainApplicationOrThrow(mod.modResults),
      'com.google.firebase.messaging.default_notification_icon',
      '@drawable/ic_notification_prod',
      'resource',
    );
    return mod;
  });

export default withMessagingIcon;
