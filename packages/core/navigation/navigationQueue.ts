import { partition } from 'es-toolkit';
import { debugLogger } from '../logging/debugLogger';

const debug = debugLogger('tarvo:app:utils:navigationRef');

/** A maintenance check that was under way when a link opened has ended by then. */
const CHECK_MS = 30_000;

interface Step {
  action(): void;
  asksForTerms: boolean;
}

/** Holds navigations while the main stack is not shown, or the terms are still to be accepted. */
export class NavigationQueue {
  private queue: Step[] = [];
  private isReady = false;
  private areTermsPending = false;
  private latest?: Step & { runAt: number };

  /** What `asksForTerms` itself need not wait for them. */
  enqueue(action: () => void, { asksForTerms = false } = {}) {
    const step = { action, asksForTerms };
    if (this.mayRun(step)) {
      debug('Navigation ready, executing immediately');
      this.run(step);
    } else {
      debug('Navigation not ready, queueing action');
      this.queue.push(step);
    }
  }

  onReady() {
    if (this.isReady) return;
    this.isReady = true;
    debug('Navigation is ready, processing queue with %d items', this.queue.length);
    this.processQueue();
  }

  onClosed() {
    this.isReady = false;
  }

  /** Maintenance takes away the screen of a link that has only just opened, so it opens again afterwards. */
  onMaintenance() {
    if (this.latest && Date.now() - this.latest.runAt < CHECK_MS) this.queue.unshift(this.latest);
  }

  setTermsPending(arePending: boolean) {
    this.areTermsPending = arePending;
    this.processQueue();
  }

  private mayRun({ asksForTerms }: Step) {
    return this.isReady && (asksForTerms || !this.areTermsPending);
  }

  private run(step: Step) {
    this.latest = { ...step, runAt: Date.now() };
    step.action();
  }

  private processQueue() {
    const [due, waiting] = partition(this.queue, (step) => this.mayRun(step));
    if (due.length === 0) return;
    debug('Processing %d queued navigation(s)', due.length);
    this.queue = waiting;
    for (const step of due) {
      try {
        this.run(step);
      } catch (error) {
        debug('Error processing queued navigation:', error);
      }
    }
  }
}

export const navigationQueue = new NavigationQueue();
