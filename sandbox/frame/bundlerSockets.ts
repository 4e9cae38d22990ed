import type { Server } from 'node:http';
import { connect } from 'node:net';
import { siteOrigin } from './sites';

/** Passes the page's hot-reload sockets on to the bundler. */
export function forwardBundlerSockets(server: Server, bundlerPort: number) {
  server.on('upgrade', (request, socket) => {
    if (!request.headers.host?.startsWith('app.')) return;
    // The bundler hears its own origin, so any other page has to be refused here.
    if (request.headers.origin !== siteOrigin('app')) return socket.destroy();
    const host = `localhost:${bundlerPort}`;
    const headers = Object.entries({ ...request.headers, host, origin: `http://${host}` });
    const bundler = connect(bundlerPort, '127.0.0.1');
    bundler.write(
      `GET ${request.url} HTTP/1.1\r\n${headers.map(([name, value]) => `${name}: ${value}\r\n`).join('')}\r\n`,
    );
    bundler.on('error', () => socket.destroy());
    socket.on('error', () => bundler.destroy());
    socket.pipe(bundler).pipe(socket);
  });
}
