import { type ConfigPlugin, withAppBuildGradle } from 'expo/config-plugins';
import { replaceOnce } from './replaceOnce';

const ANCHOR = 'defaultConfig {';

/** The second push service's libraries take its key from placeholders in their own manifests. */
const withJPush: ConfigPlugin<{ appKey: string }> = (config, { appKey }) =>
  withAppBuildGradle(config, (mod) => {
    const placeholders = `manifestPlaceholders += [JPUSH_APPKEY: ${JSON.stringify(appKey)}, JPUSH_CHANNEL: "default"]`;
    mod.modResults.contents = replaceOnce(
      mod.modResults.contents,
      ANCHOR,
      `${ANCHOR}\n        ${placeholders}`,
    );
    return mod;
  });

export default withJPush;
