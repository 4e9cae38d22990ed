/*
 * Prepares the Android project for notifications: it copies the small icon into the drawable
 * resources and, when a push key is given, writes that key and a fixed channel into the main
 * application's manifest entry. The key step wraps the config first and the icon step wraps the
 * result, so the icon is copied with or without a key.
 */
import { copyFile, mkdir } from 'node:fs/promises';
import { join } from 'node:path';
import { AndroidConfig, type ConfigPlugin, withAndroidManifest, withDangerousMod } from 'expo/config-plugins';

const SMALL_ICON = 'ic_notification_prod.xml';

const withSmallIcon: ConfigPlugin = (config) =>
  withDangerousMod(config, [
    'android',
    async (mod) => {
      const { projectRoot, platformProjectRoot } = mod.modRequest;
      const drawables = join(platformProjectRoot, 'app/src/main/res/drawable');
      // `copyFile` makes no parent folders, and this one may not be there yet. With `recursive`, a
      // folder that exists already is no error.
      await mkdir(drawables, { recursive: true });
      await copyFile(join(projectRoot, 'assets', SMALL_ICON), join(drawables, SMALL_ICON));
      return mod;
    },
  ]);

const withJPushKey: ConfigPlugin<string> = (config, appKey) =>
  withAndroidManifest(config, (mod) => {
    const application = AndroidConfig.Manifest.getMainApplicationOrThrow(mod.modResults);
    AndroidConfig.Manifest.addMetaDataItemToMainApplication(application, 'JPUSH_APPKEY', appKey);
    AndroidConfig.Manifest.addMetaDataItemToMainApplication(application, 'JPUSH_CHANNEL', 'default');
    return mod;
  });

/** What Android needs for notifications: their small icon, and the second push service's key if there is one. */
const withPush: ConfigPlugin<{ jpushKey?: string }> = (config, { jpushKey }) =>
  withSmallIcon(jpushKey ? withJPushKey(config, jpushKey) : config);

export default withPush;
