/*
 * Serves the advertisements together with a control that switches them all on or off. Both
 * handlers share the campaign state, which is read anew for each answer, so a posted change shows
 * in the next one.
 */
import { Hono } from 'hono';
import { DAY_MS } from '../../frame/airportClock';
import { now } from '../../frame/clock';
import { envelope } from '../../frame/envelope';
import { defineService } from '../../frame/service';
import { defineState } from '../../frame/state';
import { poster } from '../../pictures/addresses';
import { SHAPES } from '../../pictures/scene';
import { websiteUrl } from '../website/topics';

const MONTH_MS = 30 * DAY_MS;
const ADVERTISED = ['offers', 'flight-token'] as const;

// Off until a control says otherwise, since an advertisement covers the home tab.
const campaign = defineState(() => ({ isRunning: false }));

export default defineService({
  operations: {
    // The dates are worked out around now() on each call, 30 days either way, so the period never
    // runs out and enabled alone tells the two states apart.
    contentfulControllerFindAllAdvertisement: ({ query: { lang } }) => ({
      advertisements: ADVERTISED.map((topic) => ({
        id: topic,
        enabled: campaign().isRunning,
        activeFrom: new Date(now() - MONTH_MS).toISOString(),
        activeUntil: new Date(now() + MONTH_MS).toISOString(),
        image: { url: poster(topic, 'portrait', lang), ...SHAPES.portrait },
        url: websiteUrl(topic, lang),
        openUsingInAppBrowser: true,
      })),
    }),
  },
  controls: new Hono().post('/set', async ({ req }) => {
    // Anything but a literal true, such as an empty object or the text "true", switches the
    // campaign off.
    campaign().isRunning = (await req.json<{ isRunning?: boolean }>()).isRunning === true;
    return envelope(200);
  }),
});
