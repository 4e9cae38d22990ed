/*
 * Runs the sandbox beside the Expo command for the target given as argument, web, android or ios.
 */
import { succeeds } from './run.mjs';
import { assertPortIsFree, PORT, startSandbox } from './sandboxProcess.mjs';
import { setUp } from './steps.mjs';

const BUNDLER_PORT = PORT + 1;
const COMMANDS = {
  web: `expo start --port ${BUNDLER_PORT}`,
  android: `expo run:android --port ${BUNDLER_PORT}`,
  ios: `expo run:ios --port ${BUNDLER_PORT}`,
};
const target = process.argv[2];

// Comes first, so that a port in use is noticed before any setup.
await assertPortIsFree();
setUp();
const sandbox = startSandbox({ BUNDLER_PORT: String(BUNDLER_PORT) });
// The phone's own loopback port then leads to the sandbox on this computer.
if (target === 'android') succeeds(`adb reverse tcp:${PORT} tcp:${PORT}`);
const host = process.env.EXPO_PUBLIC_SANDBOX_HOST || `tarvo.localhost:${PORT}`;
// Blocks until Expo ends; only then is the sandbox killed.
succeeds(COMMANDS[target], { cwd: 'app', env: { EXPO_PUBLIC_SANDBOX_HOST: host } });
sandbox.kill();
