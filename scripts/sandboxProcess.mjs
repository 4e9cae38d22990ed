import { spawn } from 'node:child_process';
import { createServer } from 'node:net';
import { ENV, fail, ROOT } from './run.mjs';

export const PORT = Number(process.env.PORT || 8080);

/** Checked before the build, so that nobody waits for it only to hear that the port is taken. */
export function assertPortIsFree() {
  return new Promise((resolve) => {
    const probe = createServer()
      .on('error', () => fail(`Port ${PORT} is in use. Choose another with PORT=<number>.`))
      .listen(PORT, '127.0.0.1', () => probe.close(resolve));
  });
}

export function startSandbox(env = {}) {
  const options = { cwd: ROOT, env: { ...ENV, ...env }, stdio: 'inherit' };
  const sandbox = spawn('node', ['--import', 'tsx', 'sandbox/main.ts'], options);
  for (const signal of ['SIGINT', 'SIGTERM']) process.on(signal, () => sandbox.kill(signal));
  sandbox.on('exit', (code) => process.exit(code ?? 0));
  return sandbox;
}
