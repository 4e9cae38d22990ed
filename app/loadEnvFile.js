const { existsSync } = require('node:fs');
const { join } = require('node:path');

/** For the native build's tools too, which read no .env of their own. What the shell has set stays. */
const envFile = join(__dirname, '.env');
if (existsSync(envFile)) process.loadEnvFile(envFile);
