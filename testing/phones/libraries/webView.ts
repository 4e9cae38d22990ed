import { shownView } from '@tarvo/platform/webView/index.web';
import type { PageState } from '@tarvo/platform/webView/types';
import { addNativeModule, frontView, isAndroid } from '../nativeModule';

const LOCK = 1;
let isLoadAllowed = false;
let latest: NativeEvent = {};

addNativeModule('RNCWebViewModule', {
  shouldStartLoadWithLockIdentifier(isAllowed: boolean) {
    isLoadAllowed = isAllowed;
  },
});

interface NativeEvent extends Partial<PageState> {
  progress?: number;
  loading?: boolean;
  isTopFrame?: boolean;
  lockIdentifier?: number;
}

const eventOf = (nativeEvent: NativeEvent) => ({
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
      const isTopFrame = isAndroid ? undefined : true;
      view.onShouldStartLoadWithRequest(eventOf({ url, isTopFrame, lockIdentifier: LOCK }));
      return isLoadAllowed;
    },
    // iOS reports the start when it asks, Android when the page arrives.
    onNavigation({ hasArrived, ...state }: PageState & { hasArrived: boolean }) {
      latest = { ...state, loading: false };
      if (isAndroid || !hasArrived) view.onLoadingStart(eventOf(state));
    },
    onProgress: (state: PageState & { progress: number }) => view.onLoadingProgress(eventOf(state)),
    onLoadEnd: () => view.onLoadingFinish(eventOf(latest)),
  };
}

beforeEach(() => shownView.set(page));
