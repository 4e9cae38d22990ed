import type { ComponentType, ReactElement, Ref } from 'react';

export interface WebViewSource {
  uri: string;
  method?: 'GET' | 'POST';
  /** A form, as "name=value&name=value". */
  body?: string;
}

export interface PageState {
  url: string;
  canGoBack: boolean;
  canGoForward: boolean;
}

export interface WebViewHandle {
  goBack(): void;
  goForward(): void;
  injectJavaScript(script: string): void;
  /** Asks once more for a page that could not be loaded. */
  reload(): void;
}

export interface WebViewProps {
  ref?: Ref<WebViewHandle>;
  /** Read once: a redraw never loads or posts it again. Change the `key` for another page. */
  source: WebViewSource;
  /** Names the page to a screen reader. */
  label: string;
  /** No cache. Its cookies last until `webCookies.clearPrivate`. */
  isPrivate?: boolean;
  userAgent?: string;
  /** Android: false shows a wide page at its own scale. */
  scalesPageToFit?: boolean;
  /** Runs in every page once it has loaded. */
  injectedJavaScript?: string;
  /** Asked before each navigation, but not about those of a frame; false refuses it. */
  shouldStartLoad?(url: string): boolean;
  /** `progress` runs from 0 to 1. */
  onProgress?(event: PageState & { progress: number }): void;
  /**
   * May report one address more than once, on iOS also before its page has arrived. What is there until then may be any
   * other page, which only asked for this one. Android also reports a first page that could not be loaded.
   */
  onNavigation?(page: PageState & { hasArrived: boolean }): void;
  onLoadEnd?(): void;
  /** Drawn in the place of a page that could not be loaded. */
  lostPage?: ReactElement;
  /**
   * `isPageKept` when the page that led there is still in sight, with all that was filled in, as on iOS. Also tells that
   * the system has ended a page that was posted; any other is loaded again.
   */
  onError?(description: string, isPageKept: boolean): void;
  /** What a page gave to `window.ReactNativeWebView.postMessage`, and that page's address. */
  onMessage?(message: { data: string; url: string }): void;
}

/** Fills its parent. */
export type WebViewComponent = ComponentType<WebViewProps>;
