/*
 * Runs the chat's Socket.IO endpoint on the sandbox's HTTP server. A connection passes `admit`
 * before it reaches `serve`, which puts the client in a room named after its user, where `say`
 * finds it. From then on texts go to `respond` and stop requests to `stopAnswer`, and a returning
 * client is first sent what it missed.
 */
import type { Server as HttpServer } from 'node:http';
import { settings } from '@tarvo/settings';
import { Server, type Socket } from 'socket.io';
import { z } from 'zod';
import { now } from '../../frame/clock';
import { siteOrigin } from '../../frame/sites';
import { chat, clients, conversationOf, missedSince, stopAnswer } from './conversations';
import { respond } from './dialogue';

const { credential, pageId, botId } = settings.chatbot;

const Handshake = z.object({
  api_key: z.literal(credential),
  token: z.literal(credential),
  user_id: z.string().min(1),
  since: z.number().optional(),
});

const ClientMessage = z.object({
  message: z.looseObject({
    page_id: z.literal(pageId),
    chatbot_id: z.literal(botId),
    request_id: z.string(),
    message: z.object({ text: z.string() }),
  }),
});

const StopRequest = z.object({ request_id: z.string() });

function admit(client: Socket, next: (error?: Error) => void) {
  const { data: handshake } = Handshake.safeParse(client.handshake.auth);
  if (!handshake) return next(new Error('Unauthorized'));
  const { user_id, since } = handshake;
  // Logged before the refusal below, so refused attempts show up too, though those with bad
  // credentials do not. The credentials are left out of the entry.
  chat().log.handshakes.push({ user_id, since, time: now() });
  next(chat().switches.isRefusing ? new Error('Service unavailable') : undefined);
}

function serve(client: Socket) {
  // The client has passed the handshake by now, so it sees a connection that opens and then ends,
  // unlike with `isRefusing`.
  if (chat().switches.isHangingUp) return void client.disconnect();
  // `admit` has already checked the same data, so this parse only recovers the typed values.
  const { user_id: userId, since } = Handshake.parse(client.handshake.auth);
  void client.join(userId);
  clients.add(client);
  client.on('disconnect', () => clients.delete(client));

  client.on('client-message', (received) => {
    const message = ClientMessage.safeParse(received).data?.message;
    if (!message)
      return void client.emit('error', { code: 'INVALID_MESSAGE', message: 'Unreadable message' });
    chat().log.messages.push(message);
    respond(conversationOf(userId), message.request_id, message.message.text);
  });

  client.on('stop-generation', (received) => {
    const request_id = StopRequest.safeParse(received).data?.request_id;
    // Stopping gives 'cancelled' while a timer is pending, 'done' when messages went out and none
    // is pending, and 'not_found' for an unknown id.
    const status = request_id ? stopAnswer(conversationOf(userId), request_id) : 'invalid_request';
    client.emit('stop-generation-result', { request_id, status });
  });

  // With `since` at 1000, a message stamped 1000 is skipped and 1001 is sent. Without `since`, or
  // with 0, nothing is replayed.
  if (since)
    for (const message of missedSince(conversationOf(userId), since)) client.emit('bot_message', message);
}

export function serveChat(server: HttpServer) {
  new Server(server, {
    path: '/engine/ws/socket.io/',
    serveClient: false,
    cors: { origin: (_origin, allow) => allow(null, siteOrigin('app')) },
    // The bundler's sockets share the port.
    destroyUpgrade: false,
  })
    .use(admit)
    .on('connection', serve);
}
