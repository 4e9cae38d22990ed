/*
 * Connects the push operations with controls for sending pushes by hand and watching them arrive.
 * /send passes a push to sendPush for each registered caller, and /feed holds a connection open on
 * which one endpoint receives its pushes as server-sent events.
 */
import type { NotificationStatusReport } from '@tarvo/api/records';
import { Hono } from 'hono';
import { streamSSE } from 'hono/streaming';
import { defineService } from '../../frame/service';
import { defineState } from '../../frame/state';
import { listen, type Push, sendPush } from './delivery';
import { phoneOperations, registeredCallers, registeredPhones } from './phones';

export const statusReports = defineState((): NotificationStatusReport[] => []);

export default defineService({
  operations: {
    ...phoneOperations,
    notificationControllerCreateNotificationStatusHistory({ body }) {
      statusReports().push(body);
    },
  },
  controls: new Hono()
    .get('/phones', (context) => context.json(registeredPhones()))
    .get('/statuses', (context) => context.json(statusReports()))
    // Exactly the push given, to every phone, with no message behind it.
    .post('/send', async (context) => {
      // Missing parts become empty. Without data.type, sendPush uses the 'user' category, so
      // phones that set that to NONE are passed over.
      const { title = '', body = '', data = {} } = await context.req.json<Partial<Push>>();
      return context.json({
        pushes: registeredCallers().flatMap((id) => sendPush(id, { title, body, data })),
      });
    })
    .get('/feed/:endpoint', (context) =>
      streamSSE(context, async (stream) => {
        const send = (push: Push) => void stream.writeSSE({ data: JSON.stringify(push) });
        // Queued pushes are sent during this call, before it returns.
        const stopListening = listen(context.req.param('endpoint'), send);
        // streamSSE closes the stream once its callback ends, so this waits for the client to
        // leave. Only then is the listener removed, and later pushes are queued again.
        await new Promise<void>((resolve) => stream.onAbort(resolve));
        stopListening();
      }),
    ),
});
