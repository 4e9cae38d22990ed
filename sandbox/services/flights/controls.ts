/*
 * Control routes that alter the timetable while it runs. `/set` replaces general switches,
 * `/change` edits one flight, and `/moveTracked` applies such an edit to each tracked departure.
 * Edits are stored by flight id in the `changes` map of the shared switches.
 */
import { uniq } from 'es-toolkit';
import { Hono } from 'hono';
import { z } from 'zod';
import { airportMoment, MINUTE_MS } from '../../frame/airportClock';
import { envelope } from '../../frame/envelope';
import { flightsTrackedBy } from '../bookmarks/bookmarks';
import { registeredCallers } from '../push/phones';
import { notifyGateChange } from './gateChange';
import { findFlight, flightSwitches } from './timetable';

const NOTHING_TRACKED =
  'Track a departure first. Notifications must be allowed, and a member has none of what a guest tracked.';

/**
 * Unknown keys are rejected before anything is assigned, and a switch that the body omits keeps
 * its value.
 */
const Switches = z.strictObject({
  source: z.enum(['ASI', 'WSFID', 'VOTA']).optional(),
  flightsPerDay: z.int().min(0).max(3000).optional(),
});

const Change = z.strictObject({
  id: z.string(),
  displayTime: z.iso.time({ precision: -1 }).optional(),
  /** With `displayTime`, to move the flight to the next day. */
  displayDate: z.iso.date().optional(),
  gate: z.string().optional(),
  baggageBelt: z.string().optional(),
  statusLabel: z.string().nullable().optional(),
  statusColor: z.string().optional(),
  isRemoved: z.boolean().optional(),
});

/** The time, gate or belt that a change replaces becomes the previous one. */
function changeFlight({
  id,
  displayTime,
  displayDate,
  gate,
  baggageBelt,
  isRemoved,
  ...status
}: z.infer<typeof Change>) {
  const flight = findFlight(id);
  if (!flight) return envelope(404, { message: `No flight has the id ${id}` });

  const { changes } = flightSwitches();
  // Starts from a copy of the earlier edits, so that successive changes add up.
  const plan = { ...changes.get(id)?.plan };
  if (displayTime) {
    const time = airportMoment(displayDate ?? flight.scheduledDate, displayTime);
    // The record's time stamp is in seconds. Moving a 15:00 flight to 23:05 gives a delay of 485
    // minutes, and an earlier time gives a negative one.
    plan.delayMinutes = (time - flight.scheduledTimestamp * 1000) / MINUTE_MS;
  }
  const place = gate ?? baggageBelt;
  if (place !== undefined) {
    plan.place = place;
    // `flight` was read before this change, so it still holds the place that is being replaced.
    plan.previousPlace = flight.gate ?? flight.baggageBelt ?? undefined;
  }
  // Plan and record merge with earlier edits, but `isRemoved` does not: a change that omits it
  // clears it.
  changes.set(id, { plan, record: { ...changes.get(id)?.record, ...status }, isRemoved });
  if (gate && gate !== flight.gate) notifyGateChange(flight, gate);
  return envelope(200, { data: findFlight(id) });
}

const GATE_COUNT = 70;

/** Sends each departure that a phone with notifications tracks to the next gate. */
function moveTrackedDepartures() {
  // A flight tracked by two phones must appear once, as a second pass would record the new gate as
  // the previous one. Ids with no flight drop out.
  const departures = uniq(registeredCallers().flatMap(flightsTrackedBy))
    .flatMap((id) => findFlight(id) ?? [])
    .filter(({ arrival }) => !arrival);
  if (departures.length === 0) return envelope(404, { message: NOTHING_TRACKED });
  // Gates wrap round: '69' goes to '70' and '70' to '1'. A missing or non-numeric gate counts as 0
  // and also goes to '1'.
  for (const { id, gate } of departures)
    changeFlight({ id, gate: String(((Number(gate) || 0) % GATE_COUNT) + 1) });
  return envelope(200);
}

export const controls = new Hono()
  .post('/set', async ({ req }) => {
    Object.assign(flightSwitches(), Switches.parse(await req.json()));
    return envelope(200);
  })
  .post('/moveTracked', moveTrackedDepartures)
  .post('/change', async ({ req }) => changeFlight(Change.parse(await req.json())));
