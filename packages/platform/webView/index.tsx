import { useImperativeHandle, useLayoutEffect, useRef, useState } from 'react';
import { Platform } from 'react-native';
import { WebView as NativeWebView } from 'react-native-webview';
import type { WebViewComponent } from './types';

/** The library's default leaves out "about:srcdoc", and so the frames that payment pages write for themselves. */
const ORIGINS = ['https://*', 'http://*', 'about:*'];

export const WebView: WebViewComponent = ({ ref, isPrivate = false, ...props }) => {
  const view = useRef<NativeWebView>(null);
  const [source] = useState(props.source);

  useImperativeHandle(ref, () => ({
    goBack: () => view.current?.goBack(),
    goForward: () => view.current?.goForward(),
    injectJavaScript: (script) => view.current?.injectJavaScript(script),
  }));

  // Before the view is gone, unlike a plain effect.
  useLayoutEffect(() => {
    if (isPrivate) return () => view.current?.clearCache(true);
  }, [isPrivate]);

  /** Android does not ask about a form that posts, so the page that answers it is judged as it arrives. */
  function judgeArrival(url: string) {
    if (Platform.OS === 'android' && props.shouldStartLoad?.(url) === false) view.current?.stopLoading();
  }

  return (
    <NativeWebView
      ref={view}
      source={source}
      aria-label={props.label}
      // On Android this would wipe the cookies that were set for the page.
      incognito={isPrivate && Platform.OS === 'ios'}
      cacheEnabled={!isPrivate}
      userAgent={props.userAgent}
      scalesPageToFit={props.scalesPageToFit}
      injectedJavaScript={props.injectedJavaScript}
      originWhitelist={ORIGINS}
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
      onShouldStartLoadWithRequest={({ url }) => props.shouldStartLoad?.(url) ?? true}
      onLoadStart={({ nativeEvent }) => judgeArrival(nativeEvent.url)}
      onLoadProgress={({ nativeEvent }) => props.onProgress?.(nativeEvent)}
      onNavigationStateChange={props.onNavigation}
      onLoadEnd={() => props.onLoadEnd?.()}
      onError={({ nativeEvent }) => props.onError?.(nativeEvent.description)}
      onMessage={({ nativeEvent }) => props.onMessage?.(nativeEvent)}
    />
  );
};
