import { buildWeb, setUp } from './steps.mjs';

setUp();
if (process.argv.includes('--web')) buildWeb();
