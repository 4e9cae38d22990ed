/*
 * Starts the sandbox as one HTTP server that listens on the loopback address only. Services and
 * the bundler's sockets are hooked to the server before it listens, and SIGINT or SIGTERM ends the
 * process.
 */
import { createServer } from 'node:http';
import { getRequestListener } from '@hono/node-server';
import { forwardBundlerSockets } from './frame/bundlerSockets';
import { envelope } from './frame/envelope';
import { setPort, siteOrigin } from './frame/sites';
import { createWebApp } from './frame/webApp';
import { createSandbox } from './sandbox';

const sandbox = createSandbox(createWebApp());
const server = createServer(
  getRequestListener(sandbox.fetch, { overrideGlobalObjects: false, errorHandler: () => envelope(400) }),
);

for (const { attach } of sandbox.services) attach?.(server);
if (process.env.BUNDLER_PORT) forwardBundlerSockets(server, Number(process.env.BUNDLER_PORT));

// Without a listener Node would throw the error; a port already in use thus ends in one line and
// exit code 1.
server.on('error', (error) => {
  console.error(`The sandbox cannot start: ${error.message}`);
  process.exit(1);
});

// Port 0 takes any free port, which the printed address then tells.
server.listen(Number(process.env.PORT ?? 8080), '127.0.0.1', () => {
  const address = server.address();
  // Must come before `siteOrigin` below, which reads the port that is set here.
  if (address && typeof address === 'object') setPort(address.port);
  console.log(`Tarvo is running at ${siteOrigin('app')}`);
});

for (const signal of ['SIGINT', 'SIGTERM']) process.on(signal, () => process.exit(0));
