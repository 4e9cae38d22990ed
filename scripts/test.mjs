/*
 * Runs the project's checks in the order asked for, or all of them in the order of STAGES when
 * there are no arguments. readStages turns the arguments into stages with options, and refuses an
 * unknown word before any setup starts. A failing stage ends the process, so later ones do not
 * run.
 */
import { provideChromium } from './chromium.mjs';
import { fail, run, succeeds } from './run.mjs';
import { buildWeb, setUp } from './steps.mjs';

const STAGES = {
  types() {
    run('tsgo -p tsconfig.json');
    run('tsgo -p tsconfig.web.json');
  },
  lint() {
    if (!succeeds('biome check --error-on-warnings'))
      fail('Failed: lint. "npm run format" puts the layout right.');
  },
  imports: () => run('depcruise app packages i18n sandbox --output-type err'),
  unused: () => run('knip --no-config-hints'),
  unit: (options) => run(`jest ${options}`),
  phones: (options) => run(`jest -c jest.phones.config.js ${options}`),
  browser(options) {
    provideChromium();
    buildWeb();
    run(`playwright test ${options}`);
  },
};
const WITH_OPTIONS = ['unit', 'phones', 'browser'];

/** What follows a stage of tests goes to its runner: a part of a file's name, or an option. */
function readStages(words) {
  const stages = [];
  for (const word of words) {
    // "unit Booking lint" gives unit with the option "Booking", then lint. Options are quoted
    // because run passes its command through a shell.
    const last = stages.at(-1);
    if (Object.hasOwn(STAGES, word)) stages.push({ name: word, options: [] });
    else if (WITH_OPTIONS.includes(last?.name)) last.options.push(JSON.stringify(word));
    else fail(`There is no stage "${word}". The stages are: ${Object.keys(STAGES).join(', ')}.`);
  }
  return stages;
}

const asked = process.argv.slice(2);
const stages = readStages(asked.length > 0 ? asked : Object.keys(STAGES));
setUp();
for (const { name, options } of stages) {
  console.log(`\n▸ ${name}`);
  STAGES[name](options.join(' '));
}
