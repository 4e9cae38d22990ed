/*
 * Starts functions on timers whose delays add up, which spreads them out. registerTask adds the
 * new task's own delay to that of the last task still waiting and sets the timer. When it fires,
 * start takes the task out of the set and runs it, and the task's promise takes over the outcome.
 * The set holds waiting tasks only, so once it is empty the next delay counts from zero again.
 */
import { debugLogger } from '../logging/debugLogger';

const debug = debugLogger('tarvo:core:models:DelayTaskManager');

interface Task<Result = unknown> {
  id: number;
  timeoutId: ReturnType<typeof setTimeout>;
  promise: Promise<Result>;
  /** Counted from the task's own registration; includes the delays of those before it. */
  delay: number;
}

/** Spaces out the starts of background tasks. A task does not wait for the one before it to end. */
export class DelayTaskManager {
  private taskIdCounter = 0;
  readonly registeredTasks = new Set<Task>();

  constructor(
    private readonly name: string,
    private readonly defaultDelay = 500,
  ) {}

  runTask<Result>(run: () => Result | Promise<Result>, delay = this.defaultDelay) {
    this.log(`Scheduling a task with delay ${delay} ms`);
    return this.registerTask(run, delay).promise;
  }

  registerTask<Result>(run: () => Result | Promise<Result>, ownDelay = this.defaultDelay): Task<Result> {
    const last = this.getLastRegisteredTask();
    if (last) this.log(`Found last registered task #${last.id} with delay ${last.delay} ms`);
    // Three tasks registered together with the default get 500, 1000 and 1500 ms.
    const delay = (last?.delay ?? 0) + ownDelay;
    const id = this.taskIdCounter++;

    // Resolving with the promise that start returns passes on a rejection as well as a result.
    let settle: (outcome: Promise<Result>) => void;
    const promise = new Promise<Result>((resolve) => {
      settle = resolve;
    });
    const task: Task<Result> = {
      id,
      delay,
      promise,
      timeoutId: setTimeout(() => settle(this.start(task, run)), delay),
    };
    this.registeredTasks.add(task);
    this.log(`Registered task #${id} with delay ${delay} ms`);
    return task;
  }

  /** Cancels a task that still waits. Its promise then never settles. */
  unregisterTask(task: Task) {
    // A task that has already started is no longer in the set, so cancelling it does nothing.
    if (!this.registeredTasks.delete(task)) return;
    this.log(`Unregistered task #${task.id}`);
    clearTimeout(task.timeoutId);
  }

  private getLastRegisteredTask() {
    return [...this.registeredTasks].at(-1);
  }

  private async start<Result>(task: Task, run: () => Result | Promise<Result>) {
    // Done before run, so that a task registered from inside run does not add this delay to its
    // own.
    this.unregisterTask(task);
    this.log(`Running task #${task.id} after delay ${task.delay} ms`);
    const result = await run();
    this.log(`Task #${task.id} completed`);
    return result;
  }

  private log(message: string) {
    debug('%s: %s', this.name, message);
  }
}

export const appInitializationTaskManager = new DelayTaskManager('appInitializationTaskManager');
