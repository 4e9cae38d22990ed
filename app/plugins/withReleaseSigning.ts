import { resolve } from 'node:path';
import { type ConfigPlugin, withAppBuildGradle } from 'expo/config-plugins';
import { replaceOnce } from './replaceOnce';

interface Signing {
  /** Relative to the app's folder. */
  storeFile: string;
  storePassword: string;
  keyAlias: string;
  keyPassword: string;
}

const CONFIGS = 'signingConfigs {';
const DEBUG_KEY = 'signingConfig signingConfigs.debug';
const ADVICE = '// see https://reactnative.dev/docs/signed-apk-android.\n            ';

/** In single quotes Gradle looks for no variables. */
const quote = (text: string) => `'${text.replace(/[\\']/g, '\\$&')}'`;

/** The template signs a release with a key that everyone has, which the store refuses. */
const withReleaseSigning: ConfigPlugin<Signing> = (config, { storeFile, ...signing }) =>
  withAppBuildGradle(config, (mod) => {
    const values = Object.entries(signing).map(([name, value]) => `${name} ${quote(value)}`);
    const file = `storeFile file(${quote(resolve(mod.modRequest.projectRoot, storeFile))})`;
    const release = `release {\n${[file, ...values].map((line) => `            ${line}\n`).join('')}        }`;
    mod.modResults.contents = replaceOnce(
      replaceOnce(mod.modResults.contents, CONFIGS, `${CONFIGS}\n        ${release}`),
      ADVICE + DEBUG_KEY,
      'signingConfig signingConfigs.release',
    );
    return mod;
  });

export default withReleaseSigning;
