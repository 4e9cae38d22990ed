/*
 * Puts the same list of module names into the autolinking calls of the Podfile and of
 * settings.gradle. The Android change wraps the config that the iOS change returns, so the final
 * config carries both.
 */
import { type ConfigPlugin, withPodfile, withSettingsGradle } from 'expo/config-plugins';
import { replaceOnce } from './replaceOnce';

/** Leaves Expo modules out of the native build. `react-native.config.js` does so for every other library. */
const withoutExpoModules: ConfigPlugin<string[]> = (config, names) => {
  // A JSON array of strings, such as `["a","b"]`, is also a list literal in Ruby and in Groovy, so
  // one text serves both files.
  const list = JSON.stringify(names);
  const withoutOnIOS = withPodfile(config, (mod) => {
    mod.modResults.contents = replaceOnce(
      mod.modResults.contents,
      'use_expo_modules!',
      `use_expo_modules!(exclude: ${list})`,
    );
    return mod;
  });
  return withSettingsGradle(withoutOnIOS, (mod) => {
    const call = 'expoAutolinking.useExpoModules()';
    mod.modResults.contents = replaceOnce(
      mod.modResults.contents,
      call,
      `expoAutolinking.exclude = ${list}\n${call}`,
    );
    return mod;
  });
};

export default withoutExpoModules;
