import { provideChromium } from './chromium.mjs';
import { run } from './run.mjs';
import { buildWeb, setUp } from './steps.mjs';

setUp();
// The compiler itself cannot run without just-in-time code, so a run that tests nothing leaves it no work.
run('jest -c bench/jest.config.js --silent -t "^$"');
run('node --jitless node_modules/jest/bin/jest.js -c bench/jest.config.js');
provideChromium();
buildWeb();
run('playwright test --config bench');
