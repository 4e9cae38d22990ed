/*
 * Checks the port, refreshes stale setup and web output, then starts the sandbox.
 */
import { assertPortIsFree, startSandbox } from './sandboxProcess.mjs';
import { buildWeb, setUp } from './steps.mjs';

await assertPortIsFree();
setUp();
buildWeb();
startSandbox();
