import { type ConfigPlugin, withProjectBuildGradle } from 'expo/config-plugins';
import { replaceOnce } from './replaceOnce';

const ANCHOR = 'apply plugin: "expo-root-project"';

/** The Bluetooth library asks for the app's SDK by this name, and would be compiled against an older one. */
const withCompileSdk: ConfigPlugin = (config) =>
  withProjectBuildGradle(config, (mod) => {
    mod.modResults.contents = replaceOnce(
      mod.modResults.contents,
      ANCHOR,
      `${ANCHOR}\next.compileSdk = ext.compileSdkVersion`,
    );
    return mod;
  });

export default withCompileSdk;
