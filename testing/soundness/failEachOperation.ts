/*
 * Makes Jest tests out of scenes: each is played soundly, then with failing, hanging, empty, lost,
 * late or incomplete answers, offline and with a lapsed login. The sound run comes first and fills
 * two shared variables: steps, which tells where in the scene an operation was called, and sound,
 * the time and texts that the others compare with. Findings are gathered by rule and reported
 * through check. When an operation in needs fails, the scene must not reach its end; one in uses
 * carries no such demand.
 */
import type { Fault } from '@tarvo/sandbox/frame/faults';
import { sandbox } from '../sandbox';
import { denialsOf } from './denials';
import { stepsThatCalled } from './interruptions';
import { ACKNOWLEDGED, answersWithData, mayLackData, READS, WRITES } from './operations';
import { setUpReturningUser } from './returningUser';
import { doneAgain, heldUp, leftWaiting, moved, type SoundRun, soundTexts, tryAgain } from './rules';
import { run, tolerateBeingStuck } from './run';
import type { Callee, Scene, Scenes } from './scene';
import { seenTexts, withoutDigits } from './seen';
import type { Stuck } from './steps';

/**
 * The keys name the tests and are also compared with how below. A key renamed only here would
 * switch off its rule without a type error. The delay is 24 hours, so that answer does not come
 * within a test.
 */
const FAULTS = {
  'answers 500': { status: 500 },
  'never answers': { delayMs: 86_400_000 },
  'answers without data': { status: 200 },
} satisfies Record<string, Partial<Fault>>;

const LOST = 'acts, but its answer is lost';
const LAPSED = 'is called when the login has lapsed';

type Rule = 'finished' | 'honest' | 'once' | 'patient' | 'recovering' | 'still';

/** After the fault has gone, a scene that was stuck gets to its end, and a read that failed has been answered. */
async function remainingFault(scene: Scene, operation: Callee, stuck: Stuck | undefined) {
  // Counted before the retry, so that only later requests are searched: with 12 in the log,
  // slice(12) begins at the thirteenth.
  const sentBefore = sandbox.requests().length;
  await tryAgain();
  // If what the scene waited for has come after the retry, all is well. Otherwise the scene is
  // played once more, and getting stuck again is the finding.
  if (stuck?.hasCome()) return undefined;
  if (stuck) return (await scene.play().then(() => undefined, tolerateBeingStuck))?.message;
  if (!READS.includes(operation) || scene.passing?.includes(operation)) return undefined;
  // A request that has no status yet counts as 500, so one still under way is not taken for
  // answered.
  const isAnswered = sandbox
    .requests()
    .slice(sentBefore)
    .some((request) => request.operation === operation && (request.status ?? 500) < 500);
  return isAnswered ? undefined : 'it is never asked for again';
}

/** Plays each scene in the whole app: once as it should go, then with each of its operations failing in each way. */
export function failEachOperation(scenes: Scenes) {
  describe.each(Object.entries(scenes))('%s', (name, scene) => {
    const { uses = [], needs = [] } = scene;
    const operations = [...uses, ...needs];
    const steps = new Map<Callee, ReturnType<typeof stepsThatCalled>>();
    let sound: SoundRun | undefined;

    // Rules without a finding drop out. One with a finding gives a line such as "honest | scene |
    // operation | answers 500: the text", so a failure names all that is needed to find it.
    function check(operation: Callee, how: string, found: Partial<Record<Rule, string | undefined>>) {
      const faults = Object.entries(found).flatMap(([rule, fault]) =>
        fault ? `${[rule, name, operation, how].join(' | ')}: ${fault}` : [],
      );
      expect(faults).toEqual([]);
    }

    function soundRun() {
      if (!sound) throw new Error('Run the test "with a sound backend" too: the others compare with it');
      return sound;
    }

    const denial = (operation: Callee, seen: Iterable<string>) =>
      denialsOf(operation, seen, soundRun().texts)[0];

    /** Operations that one step calls share a run. Its fault counts for the first of them. */
    function sharedRuns<Outcome>(which: 'first' | 'last') {
      // Holds promises by step. If A and B were both first called at step 3, A plays the run and B
      // awaits the same outcome with isFirst false. A run that throws fails both.
      const runs = new Map<number, Promise<Outcome>>();
      return async (operation: Callee, play: (step: number) => Promise<Outcome>) => {
        // Called for its error alone: without the sound run, steps is empty and every operation
        // would fall back to step 0.
        soundRun();
        const step = steps.get(operation)?.[which] ?? 0;
        const isFirst = !runs.has(step);
        const outcome = runs.get(step) ?? play(step);
        runs.set(step, outcome);
        return { isFirst, outcome: await outcome };
      };
    }

    test('with a sound backend', async () => {
      const { stuck, tookMs } = await run(scene);
      expect(stuck).toBeUndefined();
      // A fault in an operation that the scene never calls would prove nothing.
      expect(operations.filter((operation) => sandbox.requests(operation).length === 0)).toEqual([]);
      // Kept in variables because the request log is reset after each test. If an expectation
      // above fails, sound stays unset and the others do not compare with a bad run.
      for (const operation of operations) steps.set(operation, stepsThatCalled(operation));
      sound = { tookMs, texts: soundTexts() };
    });

    const cases = operations.flatMap((operation) =>
      Object.entries(FAULTS).map(([how, fault]) => ({ how, operation, fault: { operation, ...fault } })),
    );
    test.each(cases)('$operation $how', async ({ operation, how, fault }) => {
      const { stuck, tookMs, startedAt } = await run(scene, { fault });
      const hasReachedItsEnd = !stuck;
      // For these operations a bare 200 is already the success, so the scene may go on even if it
      // needs them.
      const isSuccess = 'status' in fault && fault.status === 200 && ACKNOWLEDGED.includes(operation);
      if (needs.includes(operation) && !isSuccess)
        expect({ hasReachedItsEnd }).toEqual({ hasReachedItsEnd: false });
      if (scene.isCertain) expect({ hasReachedItsEnd }).toEqual({ hasReachedItsEnd: true });

      // Where an answer may lack data, "nothing found" is a true statement and no denial.
      const isAnswer = isSuccess || (how === 'answers without data' && mayLackData(operation));
      const found: Parameters<typeof check>[2] = {
        honest: isAnswer ? undefined : denial(operation, seenTexts().keys()),
      };
      // Without a needed answer the scene cannot end, so the wait itself is judged. Any other
      // operation must neither stop the scene nor hold it up compared with the sound run.
      if (how === 'never answers')
        found.patient = needs.includes(operation)
          ? leftWaiting(operation, startedAt, soundRun())
          : (stuck?.message ?? heldUp(tookMs, soundRun()));
      // Comes after the texts have been read, since the retry changes what is on the screen.
      if (how === 'answers 500') found.recovering = await remainingFault(scene, operation, stuck);
      check(operation, how, found);
    });

    const offlineRun = sharedRuns<{ hasReachedItsEnd: boolean; texts: string[]; fault?: string }>('first');
    test.each(operations)('%s is called offline', async (operation) => {
      const { isFirst, outcome } = await offlineRun(operation, async (step) => {
        const { stuck, texts } = await run(scene, { offlineFrom: step });
        return {
          hasReachedItsEnd: !stuck,
          texts,
          fault: stuck && (await remainingFault(scene, operation, stuck)),
        };
      });
      const { hasReachedItsEnd, texts, fault } = outcome;
      if (needs.includes(operation)) expect({ hasReachedItsEnd }).toEqual({ hasReachedItsEnd: false });
      // The texts of a shared run are still judged for each operation, as each has its own
      // denials.
      check(operation, 'is called offline', {
        honest: denial(operation, texts),
        ...(isFirst && { recovering: fault }),
      });
    });

    const writes = operations.filter((operation) => WRITES.includes(operation));
    // Jest throws on an empty table, and a scene may have no writes.
    if (writes.length > 0)
      test.each(writes)(`%s ${LOST}`, async (operation) => {
        // Only one answer is lost, so a repeated request can succeed and the scene has to finish.
        const { stuck } = await run(scene, { fault: { operation, loseAnswer: true, times: 1 } });
        check(operation, LOST, {
          finished: stuck?.message,
          honest: denial(operation, seenTexts().keys()),
          once: doneAgain(operation),
        });
      });

    const lapsedRun = sharedRuns<string[]>('first');
    // A guest or a first run has no login that could lapse.
    if (!scene.isGuest && !scene.isFirstRun)
      test.each(operations)(`%s ${LAPSED}`, async (operation) => {
        const { outcome } = await lapsedRun(operation, async (step) => {
          await run(scene, { lapsesFrom: step });
          // What needs no member is answered all the same, and then says what it always says.
          return [...seenTexts().keys()].filter((text) => !soundRun().texts.has(withoutDigits(text)));
        });
        // Where guests see an empty page anyway, a text that says so is no false denial.
        check(operation, LAPSED, { honest: scene.isEmptyForGuests ? undefined : denial(operation, outcome) });
      });

    // Uses the last step that called an operation, together with all others last called there.
    const lateRun = sharedRuns<string | undefined>('last');
    test.each(operations)('%s answers late', async (operation) => {
      const { isFirst, outcome } = await lateRun(operation, async (step) => {
        await setUpReturningUser(scene);
        return moved(
          scene,
          step,
          operations.filter((other) => steps.get(other)?.last === step),
        );
      });
      if (isFirst) check(operation, 'answers late', { still: outcome });
    });

    // Half of the records are whole, so the scene may well get to its end.
    for (const operation of operations.filter(answersWithData))
      test(`${operation} answers with gaps`, async () => {
        await run(scene, { fault: { operation, gaps: 0 } });
      });
  });
}
