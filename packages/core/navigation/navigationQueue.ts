import { debugLogger } from '../logging/debugLogger';

const debug = debugLogger('tarvo:app:utils:navigationRef');

/** Holds navigations until the main stack is first shown, and lets them through from then on. */
export class NavigationQueue {
  private queue: (() => void)[] = [];
  private isReady = false;

  enqueue(action: () => void) {
    if (this.isReady) {
      debug('Navigation ready, executing immediately');
      action();
    } else {
      debug('Navigation not ready, queueing action');
      this.queue.push(action);
    }
  }

  onReady() {
    if (this.isReady) return;
    this.isReady = true;
    debug('Navigation is ready, processing queue with %d items', this.queue.length);
    this.processQueue();
  }

  private processQueue() {
    if (this.queue.length === 0) return;
    debug('Processing %d queued navigation(s)', this.queue.length);
    for (const action of this.queue.splice(0)) {
      try {
        action();
      } catch (error) {
        debug('Error processing queued navigation:', error);
      }
    }
  }
}

export const navigationQueue = new NavigationQueue();
