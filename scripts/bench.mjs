import { findChromium, provideChromium } from './chromium.mjs';
import { run } from './run.mjs';
import { buildWeb, setUp } from './steps.mjs';

setUp();
provideChromium();
buildWeb();
run('playwright test --config bench', { env: { CHROMIUM_PATH: findChromium() ?? '' } });
