const { readFileSync } = require('node:fs');
const { dirname, join } = require('node:path');

const TOOLKIT = 'es-toolkit';
const toolkitIndex = readFileSync(join(dirname(require.resolve(TOOLKIT)), 'index.mjs'), 'utf8');

/** The module that the index itself takes a name from, else the index. */
function toolkitModuleOf(name) {
  const file = toolkitIndex.match(`import { ${name} } from "\\./(.+)\\.mjs"`)?.[1];
  return file ? `${TOOLKIT}/${file}` : TOOLKIT;
}

/** Metro drops no unused code, so the toolkit's index would put all its 200 functions into start-up. */
const importToolkitSingly = ({ types }) => ({
  visitor: {
    ImportDeclaration(path) {
      const { source, specifiers } = path.node;
      if (source.value !== TOOLKIT) return;
      const imports = path.replaceWithMultiple(
        specifiers.map((specifier) =>
          types.importDeclaration([specifier], types.stringLiteral(toolkitModuleOf(specifier.imported.name))),
        ),
      );
      for (const added of imports) added.skip();
    },
  },
});

module.exports = {
  presets: ['babel-preset-expo'],
  plugins: [importToolkitSingly],
};
