import { settings } from '@tarvo/settings';
import { useImperativeHandle, useLayoutEffect, useRef, useState } from 'react';
import { Platform } from 'react-native';
import { WebView as NativeWebView, type WebViewNavigation } from 'react-native-webview';
import type { ShouldStartLoadRequest } from 'react-native-webview/lib/WebViewTypes';
import { urlOpener } from '../urlOpener';
import type { WebViewComponent, WebViewSource } from './types';

/** Payment pages write frames for themselves, whose address is "about:srcdoc". */
const PAGE = /^(https?|about):/i;

const OWN_LINK = /^tarvo:/i;

const EVERY_ORIGIN = ['*'];

/** Phones refuse a release's plain HTTP, which links from outside may still name. */
const secured = (url: string) => (settings.isRelease ? url.replace(/^http:/i, 'https:') : url);

const isAndroid = () => Platform.OS === 'android';

const FORM_HEADERS = { 'Content-Type': 'application/x-www-form-urlencoded' };

/** Android posts everything as a form by itself, and the library warns of any header there. */
function startOf(source: WebViewSource): WebViewSource & { headers?: typeof FORM_HEADERS } {
  const needsType = source.method === 'POST' && !isAndroid();
  return { ...source, uri: secured(source.uri), ...(needsType && { headers: FORM_HEADERS }) };
}

export const WebView: WebViewComponent = ({ ref, isPrivate = false, lostPage, ...props }) => {
  const view = useRef<NativeWebView>(null);
  const [{ source, revivals }, setStart] = useState({ source: startOf(props.source), revivals: 0 });
  const address = useRef(source.uri);
  const hasPage = useRef(false);

  useImperativeHandle(ref, () => ({
    goBack: () => view.current?.goBack(),
    goForward: () => view.current?.goForward(),
    injectJavaScript: (script) => view.current?.injectJavaScript(script),
    reload: () => view.current?.reload(),
  }));

  // Before the view is gone, unlike a plain effect.
  useLayoutEffect(() => {
    if (isPrivate) return () => view.current?.clearCache(true);
  }, [isPrivate]);

  function mayLoad({ url, isTopFrame, navigationType }: ShouldStartLoadRequest) {
    // iOS also asks about frames. An advertisement's must not steer the app, nor open its links untapped.
    const isFrame = !isAndroid() && !isTopFrame;
    const isRefused = isFrame
      ? OWN_LINK.test(url) && navigationType !== 'click'
      : props.shouldStartLoad?.(url) === false;
    if (isRefused) return false;
    if (PAGE.test(url) && (isFrame || secured(url) === url)) return true;
    // A link to another app, such as the telephone or, for plain HTTP, the browser.
    urlOpener.open(url).catch(console.warn);
    return false;
  }

  /** Android does not ask about a form that posts, so the page that answers it is judged as it arrives. */
  function judgeArrival(url: string) {
    if (isAndroid() && props.shouldStartLoad?.(url) === false) view.current?.stopLoading();
  }

  function report(page: WebViewNavigation, hasArrived: boolean) {
    address.current = page.url;
    props.onNavigation?.({ ...page, hasArrived });
  }

  /** The system ends a page to save memory. What is left is white, and of no more use on Android. */
  function revive() {
    hasPage.current = false;
    // What was posted may have gone out, so it is not sent again.
    if (source.method === 'POST') props.onError?.('The system has ended the page', false);
    else setStart({ source: { uri: address.current }, revivals: revivals + 1 });
  }

  return (
    <NativeWebView
      key={revivals}
      ref={view}
      source={source}
      accessibilityLabel={props.label}
      // On Android this would wipe the cookies that were set for the page.
      incognito={isPrivate && Platform.OS === 'ios'}
      cacheEnabled={!isPrivate}
      userAgent={props.userAgent}
      scalesPageToFit={props.scalesPageToFit}
      injectedJavaScript={props.injectedJavaScript}
      // Of any other address the app would not hear.
      originWhitelist={EVERY_ORIGIN}
      // Otherwise a link to a new window opens one that nobody sees.
      setSupportMultipleWindows={false}
      allowsInlineMediaPlayback
      sharedCookiesEnabled
      thirdPartyCookiesEnabled
      webviewDebuggingEnabled={false}
      // The library grants a page whatever the app itself may do. patches/ keeps the camera's picture from it too.
      geolocationEnabled={false}
      bounces={false}
      overScrollMode="never"
      onShouldStartLoadWithRequest={mayLoad}
      onLoadStart={({ nativeEvent }) => {
        hasPage.current ||= isAndroid();
        judgeArrival(nativeEvent.url);
        report(nativeEvent, isAndroid());
      }}
      onLoadProgress={({ nativeEvent }) => props.onProgress?.(nativeEvent)}
      onLoadEnd={() => props.onLoadEnd?.()}
      onLoad={({ nativeEvent }) => {
        hasPage.current ||= !isAndroid();
        // On iOS a page that has asked for the next one can report that as loaded, by changing its own history. Android
        // reports even a page that could not be loaded.
        report(nativeEvent, isAndroid() ? hasPage.current : !nativeEvent.loading);
      }}
      onError={(event) => {
        const isPageKept = Platform.OS === 'ios' && hasPage.current;
        // Else the library's own notice would cover it for good.
        if (isPageKept) event.preventDefault();
        props.onError?.(event.nativeEvent.description, isPageKept);
      }}
      onContentProcessDidTerminate={revive}
      onRenderProcessGone={revive}
      renderError={lostPage && (() => lostPage)}
      onMessage={({ nativeEvent }) => props.onMessage?.(nativeEvent)}
    />
  );
};
