import { cp } from 'node:fs/promises';
import { join } from 'node:path';
import { type ConfigPlugin, withDangerousMod } from 'expo/config-plugins';

/** Android finds the icons of notifications and shortcuts by their file names. */
const withDrawables: ConfigPlugin = (config) =>
  withDangerousMod(config, [
    'android',
    async (mod) => {
      const { projectRoot, platformProjectRoot } = mod.modRequest;
      const drawables = join(platformProjectRoot, 'app/src/main/res/drawable');
      await cp(join(projectRoot, 'assets/drawables'), drawables, { recursive: true });
      return mod;
    },
  ]);

export default withDrawables;
