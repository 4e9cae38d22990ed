/*
 * Times script work without a browser: decryption, and the handling of a day's flights from the
 * answer to the stored record. Each figure comes from repeated runs through `measure`, which hands
 * the run's number to the work so that it can use input of its own. The flight test depends on the
 * order of its steps, since the store it fills with 16 days is what it later indexes and reads.
 */
import { performance } from 'node:perf_hooks';
import { mendAs } from '@tarvo/api/mend';
import { decryptWith, encryptWith } from '@tarvo/core/auth/rsaCipher';
import { getSingleDayRange } from '@tarvo/core/dates/ranges';
import { applyRangeAnswer } from '@tarvo/core/domains/flights/applyFlightAnswers';
import { flightsAtom } from '@tarvo/core/domains/flights/flightAtoms';
import { createFlightStorage } from '@tarvo/core/domains/flights/flightStorage';
import { buildPresenceIndexes } from '@tarvo/core/domains/schedules/flights/search/presenceIndexes';
import { globalStore } from '@tarvo/core/storage/globalStore';
import keys from '@tarvo/sandbox/generated/keys.json';
import { flightSwitches, flightsOn } from '@tarvo/sandbox/services/flights/timetable';
import { settings } from '@tarvo/settings';
import { RUNS, repeat, report } from './report';

const FIRST_DAY = Date.UTC(2026, 11, 16);
/**
 * Months count from zero, so these days run from 2026-12-16 to 2026-12-31.
 */
const DAYS = Array.from({ length: 16 }, (_, day) =>
  new Date(FIRST_DAY + day * 86_400_000).toISOString().slice(0, 10),
);

/**
 * `work` is not awaited: a promise would be timed only up to the moment it is returned, so pass
 * synchronous work.
 */
async function measure(figure: string, target: number, work: (run: number) => unknown) {
  const samples = await repeat((run) => {
    const start = performance.now();
    work(run);
    return performance.now() - start;
  });
  report(`${figure} (ms)`, samples, target);
}

/** An answer with records of its own, as each request brings them. */
const answerOf = (day: string) => ({ flights: structuredClone(flightsOn(day)), flightSource: 'ASI' });

/**
 * The default answer is cloned within the call. Timed callers pass one made beforehand, to keep
 * the cloning out of the figure.
 */
function apply(day: string, answer = answerOf(day)) {
  applyRangeAnswer(answer, getSingleDayRange(day) ?? {});
}

test('decrypting', async () => {
  // Encrypted outside the timing; each sample then decrypts both texts.
  const cipherTexts = ['mira.solvang@mail.example', '61234567'].map((text) =>
    encryptWith(keys.publicKey, text),
  );
  await measure('Decrypting a member’s address and number', 60, () => {
    for (const cipherText of cipherTexts) decryptWith(settings.backend.privateKey, cipherText);
  });
});

test('16 stored days of 1,200 flights', async () => {
  jest.useFakeTimers();
  flightSwitches().flightsPerDay = 1200;
  for (const day of DAYS) apply(day);
  jest.runAllTimers();

  const [today = ''] = DAYS;
  // One copy for each run, made before the clock starts. Storing then takes the same ten answers
  // again.
  const answers = Array.from({ length: RUNS }, () => answerOf(today));
  await measure('Closing off a day’s answer', 60, (run) => mendAs('FlightListResponse')(answers[run]));
  // Copying a large map is ten times slower here than on the phones.
  await measure('Storing it beside 16 days', 150, (run) => apply(today, answers[run]));
  // Lets the timers still pending after storing run out before the store is read.
  jest.runAllTimers();

  const store = globalStore.get(flightsAtom);
  await measure('Indexes for the search', 60, () => buildPresenceIndexes(store.idMap ?? {}));

  const { idMap } = createFlightStorage().getItem('flightsAtom', store);
  // Looks up the first flight of a day by its id. With ten runs and 16 days, each run reads a day
  // that no earlier run has read.
  await measure('Reading a stored day', 60, (run) => idMap?.[store.byDate?.[DAYS[run] ?? '']?.[0] ?? '']);
});
