import { useEffect, useEffectEvent, useImperativeHandle, useRef, useState } from 'react';
import { device } from '../device/index.web';
import { hasDom } from '../simulator/browserStorage';
import { simulateCall } from '../simulator/deviceLog';
import { simulatedValue } from '../simulator/simulatedValue';
import { openFrame } from './frame.web';
import type { WebViewComponent, WebViewProps } from './types';

/** Gives the properties of the web view on screen, if there is one. */
export const shownView = simulatedValue<(() => WebViewProps | undefined) | undefined>(undefined);

/** Plays the page of the web view on screen, for tests that have no browser to load one. */
export const simulatedWebPage = {
  props: () => shownView.get()?.(),
  /** A page asks for another, and may ask for a third before that arrives. Answers whether the app allows it. */
  ask(url: string) {
    const view = shownView.get()?.();
    if (!view || view.shouldStartLoad?.(url) === false) return false;
    if (device.os() === 'ios')
      view.onNavigation?.({ url, canGoBack: false, canGoForward: false, hasArrived: false });
    return true;
  },
  /** Answers whether the app let the page load. */
  visit(url: string, history = { canGoBack: false, canGoForward: false }) {
    const view = shownView.get()?.();
    if (!view || !simulatedWebPage.ask(url)) return false;
    view.onNavigation?.({ url, ...history, hasArrived: true });
    view.onProgress?.({ url, ...history, progress: 1 });
    view.onLoadEnd?.();
    return true;
  },
};

export const WebView: WebViewComponent = ({ ref, ...props }) => {
  const container = useRef<HTMLDivElement>(null);
  const frame = useRef<ReturnType<typeof openFrame>>(undefined);
  const [isLost, setIsLost] = useState(false);
  const latestProps = useEffectEvent(
    (): WebViewProps => ({
      ...props,
      onNavigation(page) {
        setIsLost(false);
        props.onNavigation?.(page);
      },
      onError(description, isPageKept) {
        setIsLost(!isPageKept);
        props.onError?.(description, isPageKept);
      },
    }),
  );

  useEffect(() => {
    const view = () => latestProps();
    const { source, isPrivate, userAgent } = view();
    simulateCall('webView.load', { url: source.uri, method: source.method ?? 'GET', isPrivate, userAgent });
    shownView.set(view);
    if (container.current) frame.current = openFrame(container.current, view);
    return () => {
      frame.current?.close();
      if (shownView.get() === view) shownView.set(undefined);
    };
  }, []);

  useImperativeHandle(ref, () => ({
    goBack: () => frame.current?.step(-1),
    goForward: () => frame.current?.step(1),
    injectJavaScript(script) {
      simulateCall('webView.injectJavaScript', script);
      frame.current?.run(script);
    },
    reload: () => frame.current?.step(0),
  }));

  return (
    <>
      {hasDom && <div ref={container} style={{ flex: 1, display: 'flex', minHeight: 0 }} />}
      {isLost && props.lostPage}
    </>
  );
};
