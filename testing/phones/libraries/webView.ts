import { shownView } from '@tarvo/platform/webView/index.web';
import type { PageState } from '@tarvo/platform/webView/types';
import { addNativeModule, frontView } from '../nativeModule';

const LOCK = 1;
let isLoadAllowed = false;

addNativeModule('RNCWebViewModule', {
  shouldStartLoadWithLockIdentifier(isAllowed: boolean) {
    isLoadAllowed = isAllowed;
  },
});

const eventOf = (nativeEvent: Partial<PageState> & { progress?: number; lockIdentifier?: number }) => ({
  nativeEvent,
  persist() {},
});

/** The native view on screen, as a page sees it. */
function page() {
  const view = frontView('RNCWebView');
  if (!view) return undefined;
  return {
    source: view.newSource,
    label: view['aria-label'],
    shouldStartLoad(url: string) {
      view.onShouldStartLoadWithRequest(eventOf({ url, lockIdentifier: LOCK }));
      return isLoadAllowed;
    },
    onNavigation: (state: PageState) => view.onLoadingStart(eventOf(state)),
    onProgress: (state: PageState & { progress: number }) => view.onLoadingProgress(eventOf(state)),
    onLoadEnd: () => view.onLoadingFinish(eventOf({})),
  };
}

beforeEach(() => shownView.set(page));
