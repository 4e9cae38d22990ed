/*
 * Emits the upgrade event by hand, so no port is opened; the host is the app's, and the foreign
 * origin alone must get the socket destroyed.
 */
import { createServer } from 'node:http';
import { forwardBundlerSockets } from './bundlerSockets';

test('a page of another site gets no socket to the bundler', () => {
  const server = createServer();
  const socket = { destroy: jest.fn() };
  forwardBundlerSockets(server, 1);
  server.emit(
    'upgrade',
    { headers: { host: 'app.tarvo.localhost:8080', origin: 'https://evil.test' } },
    socket,
  );
  expect(socket.destroy).toHaveBeenCalled();
});
