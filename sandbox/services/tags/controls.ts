import type { LuggoBaggageHistoryEvent, LuggoLinkedFlight } from '@tarvo/api/records';
import { Hono } from 'hono';
import { z } from 'zod';
import { now } from '../../frame/clock';
import { envelope } from '../../frame/envelope';
import { findTag } from './catalogue';
import { outbox } from './emailValidation';
import { addEvent, linkSwitches, settleLink } from './links';

const LinkSwitches = z.strictObject({
  outcome: z.enum(['succeed', 'fail', 'hold']).optional(),
  settleMs: z.number().optional(),
});

export const controls = new Hono()
  .get('/outbox', (context) => context.json(outbox()))
  // How the links and unlinks under way, and later ones, end.
  .post('/settling', async ({ req }) => {
    Object.assign(linkSwitches(), LinkSwitches.parse(await req.json()));
    return envelope(200);
  })
  // Sets fields of a tag's link and leaves it in that state; null removes the link.
  .post('/link', async ({ req }) => {
    const { tagId, link } = await req.json<{ tagId: string; link: Partial<LuggoLinkedFlight> | null }>();
    const tag = findTag(tagId);
    const defaults = { flightIdentifier: '', viaAirport: 'QVX', linkStatus: 'ASSOCIATION_SUCCESS' } as const;
    tag.link = link ? { ...defaults, ...tag.link, ...link } : undefined;
    tag.linkChangedAt = undefined;
    return envelope(200);
  })
  // Adds the newest event to the history of the linked flight.
  .post('/event', async ({ req }) => {
    const { tagId, ...event } = await req.json<
      Omit<LuggoBaggageHistoryEvent, 'recordTimestamp'> & { tagId: string }
    >();
    addEvent(settleLink(findTag(tagId)), { recordTimestamp: now(), ...event });
    return envelope(200);
  });
