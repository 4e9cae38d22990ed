import { debugLogger } from '@tarvo/core/logging/debugLogger';
import type { LinkParams } from '@tarvo/platform/links/types';

const debug = debugLogger('tarvo:app:utils:linkingHandlerRegistry');

type LinkingHandler = (path: string, params?: LinkParams) => void;

/** Keeps the manual links that arrive before their handler is mounted. */
class LinkingHandlerRegistry {
  private handler: LinkingHandler | null = null;
  private pendingPaths: Parameters<LinkingHandler>[] = [];

  register(handler: LinkingHandler) {
    this.handler = handler;
    debug('Linking handler registered');
    if (this.pendingPaths.length > 0) debug('Processing %d pending paths', this.pendingPaths.length);
    for (const link of this.pendingPaths.splice(0)) this.call(...link);
  }

  unregister() {
    this.handler = null;
    debug('Linking handler unregistered');
  }

  call(path: string, params?: LinkParams) {
    if (this.handler) this.handler(path, params);
    else this.pendingPaths.push([path, params]);
  }
}

export const linkingHandlerRegistry = new LinkingHandlerRegistry();
