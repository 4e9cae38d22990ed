import { writeFile } from 'node:fs/promises';
import { join } from 'node:path';
import { type ConfigPlugin, IOSConfig, withXcodeProject } from 'expo/config-plugins';

/** Lets the deep-link service wait for the script on iOS, which would not hear of the link that started the app. */
const withPatientLinks: ConfigPlugin = (config) =>
  withXcodeProject(config, async (mod) => {
    const { platformProjectRoot, projectName = '' } = mod.modRequest;
    const filepath = join(projectName, 'branch.json');
    await writeFile(join(platformProjectRoot, filepath), JSON.stringify({ deferInitForPluginRuntime: true }));
    mod.modResults = IOSConfig.XcodeUtils.addResourceFileToGroup({
      filepath,
      groupName: projectName,
      project: mod.modResults,
      isBuildFile: true,
    });
    return mod;
  });

export default withPatientLinks;
