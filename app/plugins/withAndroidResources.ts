import { cp } from 'node:fs/promises';
import { join } from 'node:path';
import { type ConfigPlugin, withDangerousMod } from 'expo/config-plugins';

/** Android finds them by their file names: the icons of notifications and shortcuts, and the rules for backups. */
const withAndroidResources: ConfigPlugin = (config) =>
  withDangerousMod(config, [
    'android',
    async (mod) => {
      const { projectRoot, platformProjectRoot } = mod.modRequest;
      const resources = join(platformProjectRoot, 'app/src/main/res');
      await cp(join(projectRoot, 'assets/android'), resources, { recursive: true });
      return mod;
    },
  ]);

export default withAndroidResources;
