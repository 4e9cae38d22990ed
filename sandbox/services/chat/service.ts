/*
 * Joins the chat to the sandbox: it serves the welcome cards, takes in survey results, offers
 * controls to a tester and attaches the socket server. The controls act on the state and the set
 * of clients from `conversations.ts`, which the socket server uses too, so a change takes effect
 * on the running chat.
 */
import { settings } from '@tarvo/settings';
import { Hono } from 'hono';
import { z } from 'zod';
import { now } from '../../frame/clock';
import { envelope } from '../../frame/envelope';
import { inLanguage } from '../../frame/languages';
import { defineService } from '../../frame/service';
import { iconPicture } from '../../pictures/addresses';
import { chat, clients, Switches, say } from './conversations';
import { WELCOME_CARDS } from './texts';

const id = z.string().min(1);

/**
 * Extra keys are refused, and ratings are strings from "1" to "5": the number 5 or the string "6"
 * fails the whole result.
 */
const SurveyResult = z.strictObject({
  projectId: z.literal(settings.chatbot.pageId),
  surveyId: z.enum(['en_US', 'zh_CN', settings.chatbot.traditionalChineseSurveyId]),
  userId: id,
  requestId: id,
  conversation_id: id,
  trace_id: id,
  traceparent: id,
  data: z.record(id, z.string().regex(/^[1-5]$/)),
});

const PlatformError = z.strictObject({ code: id, disconnect: z.boolean().default(false) });

const restService = new Hono().post('/cms/survey/result', async ({ req }) => {
  // A result of the wrong shape is answered with a "failed" status in an ordinary response, and is
  // not logged. A body that is not JSON throws before this check.
  const { data: survey } = SurveyResult.safeParse(await req.json());
  if (!survey) return Response.json({ status: 'failed', message: 'Invalid survey result' });
  chat().log.surveys.push(survey);
  return Response.json({ status: 'success', result: new Date(now()).toISOString() });
});

const controls = new Hono()
  .get('/log', () => Response.json(chat().log))
  .post('/set', async ({ req }) => {
    // The switches are replaced, not merged: posting only `chunkMs` as 300 also puts the other
    // switches back to their defaults.
    chat().switches = Switches.parse(await req.json());
    return envelope(200);
  })
  // The body is sent, as it is, as a bot message of every conversation.
  .post('/say', async ({ req }) => {
    const message: unknown = await req.json();
    // The message joins each conversation's history even when its user is offline, so it can be
    // replayed later.
    for (const conversation of chat().conversations.values()) say(conversation, 'control', message);
    return envelope(200);
  })
  .post('/error', async ({ req }) => {
    const { code, disconnect } = PlatformError.parse(await req.json());
    for (const client of clients) {
      client.emit('error', { code, message: 'Sent by the sandbox control' });
      if (disconnect) client.disconnect();
    }
    return envelope(200);
  })
  .post('/drop', () => {
    // Closes the underlying connection without a Socket.IO disconnect packet, so a client sees a
    // lost transport, after which it may reconnect by itself. `disconnect()` above ends the socket
    // on purpose instead.
    for (const client of clients) client.conn.close();
    return envelope(200);
  });

export default defineService({
  operations: {
    contentfulControllerFindChatbotCardsSectionById: ({ query: { lang } }) => ({
      items: WELCOME_CARDS.map(({ icon, title, question }) => ({
        title: inLanguage(title, lang),
        description: inLanguage(question, lang),
        icon: { url: iconPicture(icon) },
      })),
    }),
  },
  sites: { chat: restService },
  controls,
  sampleTopic: 'Chat',
  samples: () => [
    { label: 'Ask the chatbot', value: 'arrivals, ZQ012, art, showers, Wi-Fi, photo, thanks, parsing error' },
  ],
  attach(server) {
    // Loaded here, because a sandbox inside Jest has no server and no use for the socket library.
    const { serveChat }: typeof import('./socketServer') = require('./socketServer');
    serveChat(server);
  },
});
