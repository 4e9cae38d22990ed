import { useImperativeHandle, useLayoutEffect, useRef, useState } from 'react';
import { Platform } from 'react-native';
import { WebView as NativeWebView } from 'react-native-webview';
import { urlOpener } from '../urlOpener';
import type { WebViewComponent } from './types';

/** Payment pages write frames for themselves, whose address is "about:srcdoc". */
const PAGE = /^(https?|about):/i;

const EVERY_ORIGIN = ['*'];

export const WebView: WebViewComponent = ({ ref, isPrivate = false, lostPage, ...props }) => {
  const view = useRef<NativeWebView>(null);
  const [{ source, revivals }, setStart] = useState({ source: props.source, revivals: 0 });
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

  function mayLoad(url: string) {
    if (props.shouldStartLoad?.(url) === false) return false;
    if (PAGE.test(url)) return true;
    // A link to another app, such as the one for telephone calls.
    urlOpener.open(url).catch(console.warn);
    return false;
  }

  /** Android does not ask about a form that posts, so the page that answers it is judged as it arrives. */
  function judgeArrival(url: string) {
    if (Platform.OS === 'android' && props.shouldStartLoad?.(url) === false) view.current?.stopLoading();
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
      aria-label={props.label}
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
      onShouldStartLoadWithRequest={({ url }) => mayLoad(url)}
      onLoadStart={({ nativeEvent }) => judgeArrival(nativeEvent.url)}
      onLoadProgress={({ nativeEvent }) => props.onProgress?.(nativeEvent)}
      onNavigationStateChange={(page) => {
        address.current = page.url;
        props.onNavigation?.(page);
      }}
      onLoadEnd={() => props.onLoadEnd?.()}
      onLoad={() => {
        hasPage.current = true;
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
