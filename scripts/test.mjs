import { findChromium, provideChromium } from './chromium.mjs';
import { run } from './run.mjs';
import { buildWeb, setUp } from './steps.mjs';

const STAGES = {
  types() {
    run('tsgo -p tsconfig.json');
    run('tsgo -p tsconfig.web.json');
  },
  lint: () => run('biome check --error-on-warnings'),
  imports: () => run('depcruise app packages i18n sandbox --output-type err'),
  unused: () => run('knip --no-config-hints'),
  unit: () => run('jest'),
  phones: () => run('jest -c jest.phones.config.js'),
  browser() {
    provideChromium();
    buildWeb();
    run('playwright test', { env: { CHROMIUM_PATH: findChromium() ?? '' } });
  },
};

setUp();
const asked = process.argv.slice(2);
for (const stage of asked.length > 0 ? asked : Object.keys(STAGES)) {
  console.log(`\n▸ ${stage}`);
  STAGES[stage]();
}
