/*
 * Starts the sandbox server as a process of its own and gives tests a client for its control
 * paths. The address that the server prints carries the port, which the client uses for all its
 * calls. Whoever starts a sandbox has to call stop, which ends the process.
 */
import { spawn } from 'node:child_process';
import { join } from 'node:path';
import type { Fault } from '@tarvo/sandbox/frame/faults';
import type { LoggedRequest } from '@tarvo/sandbox/frame/requestLog';

function createClient(appUrl: string) {
  const { port } = new URL(appUrl);

  async function send(method: string, path: string, body?: object) {
    // Chromium resolves *.localhost by itself; Node does not.
    const response = await fetch(`http://127.0.0.1:${port}/__control/${path}`, {
      method,
      body: JSON.stringify(body),
    });
    // fetch does not reject on an error status, so this makes a refused control fail the test
    // where it was sent.
    if (!response.ok) throw new Error(`The control ${path} answered ${response.status}`);
    return response.json();
  }

  return {
    appUrl,
    /** The origin of one of the sandbox's sites, such as "rewards". */
    origin: (site: string) => appUrl.replace('//app.', `//${site}.`),
    control: (path: string, body: object = {}) => send('POST', path, body),
    read: (path: string) => send('GET', path),
    fault: (fault: Fault) => send('POST', 'faults', fault),
    clearFaults: () => send('DELETE', 'faults'),
    requests: (operation = ''): Promise<LoggedRequest[]> => send('GET', `requests?operation=${operation}`),
  };
}

export type SandboxClient = ReturnType<typeof createClient>;

/** Starts a sandbox on a free port. */
export async function startSandbox() {
  // Port 0 lets the system pick a free port, so several sandboxes can run side by side.
  const server = spawn(process.execPath, ['--import', 'tsx', 'sandbox/main.ts'], {
    cwd: join(__dirname, '../..'),
    env: { ...process.env, PORT: '0' },
    stdio: ['ignore', 'pipe', 'inherit'],
  });
  const appUrl = await new Promise<string>((resolve, reject) => {
    // The first address printed settles the promise, and later ones have no effect.
    server.stdout.on('data', (output) =>
      String(output)
        .match(/http:\S+/)
        ?.forEach(resolve),
    );
    // Matters before an address has come. After that the promise is settled, and stopping the
    // server rejects nothing.
    server.on('exit', () => reject(new Error('The sandbox did not start')));
  });
  return { client: createClient(appUrl), stop: () => server.kill() };
}
