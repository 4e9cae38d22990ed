/*
 * Builds the routes through which a test steers the sandbox and looks into it. The handlers keep
 * nothing themselves: they call the clock, fault, log and state modules, which hold what is
 * changed or read. Each service may add controls of its own, mounted under its key in the map.
 */
import { Hono } from 'hono';
import { now, setClock, setDateSkew } from './clock';
import { envelope } from './envelope';
import { addFault, clearFaults, type Fault } from './faults';
import { breachesOf, loggedRequests } from './requestLog';
import type { Service } from './service';
import { resetState } from './state';

/** The controls under `/__control`: the general ones, and each service's under its folder's name. */
export function createControl(services: Map<string, Service>) {
  const control = new Hono().basePath('/__control');

  control.post('/reset', () => {
    resetState();
    return envelope(200);
  });
  control.post('/clock', async ({ req }) => {
    const { time, dateSkewMs } = await req.json<{ time?: string; dateSkewMs?: number }>();
    // Checked before anything is set, so a bad time leaves the skew untouched as well. A missing
    // time is fine and leaves the clock alone.
    if (time && Number.isNaN(Date.parse(time))) return envelope(400, { message: 'time is not a date' });
    if (time) setClock(Date.parse(time));
    // Tests the type and not the truth of the value, as a skew of 0 is how the header gets back in
    // step.
    if (typeof dateSkewMs === 'number') setDateSkew(dateSkewMs);
    return envelope(200, { data: { time: new Date(now()) } });
  });
  control.post('/faults', async ({ req }) => {
    addFault(await req.json<Fault>());
    return envelope(200);
  });
  control.delete('/faults', () => {
    clearFaults();
    return envelope(200);
  });
  control.get('/requests', ({ req }) => Response.json(loggedRequests(req.query('operation'))));
  control.get('/breaches', () => Response.json(breachesOf(services.values())));
  // A topic of the sample's own wins over the service's, because the sample is spread last.
  control.get('/samples', () =>
    Response.json(
      [...services.values()].flatMap(
        ({ samples, sampleTopic: topic }) => samples?.().map((sample) => ({ topic, ...sample })) ?? [],
      ),
    ),
  );

  for (const [name, { controls }] of services) if (controls) control.route(`/${name}`, controls);
  // A body that is not JSON makes req.json throw, and the caller gets that message with a 400.
  return control.onError((error) => envelope(400, error)).notFound(() => envelope(404));
}
