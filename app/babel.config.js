const { readFileSync } = require('node:fs');
const { dirname, join } = require('node:path');

const TOOLKIT = 'es-toolkit';
const toolkitIndex = readFileSync(join(dirname(require.resolve(TOOLKIT)), 'index.mjs'), 'utf8');

/** The module that the index itself takes a name from, else the index. */
function toolkitModuleOf(name) {
  const file = toolkitIndex.match(`import { ${name} } from "\\./(.+)\\.mjs"`)?.[1];
  return file ? `${TOOLKIT}/${file}` : TOOLKIT;
}

/** Metro drops no unused code, so the toolkit's indexes would put all their functions into start-up. */
const importToolkitSingly = ({ types }) => {
  /** `compat` gives each function a file of its own, as the file's default. */
  const importOf = (specifier, isCompat) =>
    isCompat
      ? types.importDeclaration(
          [types.importDefaultSpecifier(specifier.local)],
          types.stringLiteral(`${TOOLKIT}/compat/${specifier.imported.name}`),
        )
      : types.importDeclaration([specifier], types.stringLiteral(toolkitModuleOf(specifier.imported.name)));

  return {
    visitor: {
      ImportDeclaration(path) {
        const { source, specifiers } = path.node;
        const isCompat = source.value === `${TOOLKIT}/compat`;
        if (source.value !== TOOLKIT && !isCompat) return;
        const imports = path.replaceWithMultiple(
          specifiers.map((specifier) => importOf(specifier, isCompat)),
        );
        for (const added of imports) added.skip();
      },
    },
  };
};

module.exports = {
  presets: ['babel-preset-expo'],
  plugins: [importToolkitSingly],
};
