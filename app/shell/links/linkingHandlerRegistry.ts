import { debugLogger } from '@tarvo/core/logging/debugLogger';

const debug = debugLogger('tarvo:app:utils:linkingHandlerRegistry');

/** Whoever is not told that the link comes from the app itself takes it for a stranger's. */
type LinkingHandler = (path: string, isFromApp?: boolean) => void;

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

  call(path: string, isFromApp?: boolean) {
    if (this.handler) this.handler(path, isFromApp);
    else this.pendingPaths.push([path, isFromApp]);
  }
}

export const linkingHandlerRegistry = new LinkingHandlerRegistry();
