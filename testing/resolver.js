const { existsSync } = require('node:fs');
const resolve = require('@react-native/jest-preset/jest/resolver');

const PORT_ENTRY = /(packages\/platform\/\w+\/index)\.tsx?$/;

/** Tests run on the simulated phone: every port resolves to its stand-in, unless a test names the adapter's file. */
module.exports = (request, options) => {
  // The worklets library's native files need a device; its plain ones do not.
  const isWorklets =
    options.basedir.includes('react-native-worklets') || request.includes('react-native-worklets');
  const extensions = isWorklets
    ? options.extensions?.filter((ending) => !ending.includes('native'))
    : options.extensions;
  // Packages that are published as ES modules alone offer nothing under "require".
  const conditions = options.conditions && [...options.conditions, 'default'];

  let path;
  try {
    path = resolve(request, { ...options, extensions, conditions });
  } catch {
    path = resolve(request, { ...options, extensions, conditions: ['import', 'default'] });
  }
  if (!PORT_ENTRY.test(path) || /index\.tsx?$/.test(request)) return path;
  return ['$1.web.ts', '$1.web.tsx'].map((entry) => path.replace(PORT_ENTRY, entry)).find(existsSync) ?? path;
};
