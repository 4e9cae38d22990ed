import { type ConfigPlugin, withAppBuildGradle } from 'expo/config-plugins';

const ANCHOR = 'defaultConfig {';

/** The second push service's libraries take its key from placeholders in their own manifests. */
const withJPush: ConfigPlugin<{ appKey: string }> = (config, { appKey }) =>
  withAppBuildGradle(config, (mod) => {
    const placeholders = `manifestPlaceholders += [JPUSH_APPKEY: ${JSON.stringify(appKey)}, JPUSH_CHANNEL: "default"]`;
    const { contents } = mod.modResults;
    if (!contents.includes(ANCHOR)) throw new Error(`app/build.gradle has no "${ANCHOR}"`);
    mod.modResults.contents = contents.replace(ANCHOR, `${ANCHOR}\n        ${placeholders}`);
    return mod;
  });

export default withJPush;
