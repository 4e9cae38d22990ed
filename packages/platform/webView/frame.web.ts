import { settings } from '@tarvo/settings';
import { device } from '../device/index.web';
import { urlOpener } from '../urlOpener/index.web';
import { createFrameElement, postForm } from './frameElement.web';
import { createFrameHistory } from './frameHistory';
import type { WebViewProps } from './types';

/** What the bridge in the sandbox's pages sends (sandbox/frame/webViewBridge.ts). */
interface BridgeMessage {
  webView?: 'start' | 'loaded' | 'request' | 'message';
  url: string;
  data: string;
}

/** How long after a load a page's bridge may still be heard from. */
const BRIDGE_GRACE_MS = 500;

const isWebAddress = (url: string) => /^https?:\/\//i.test(url) && URL.canParse(url);

/** A web view made of a frame. A page without the bridge only displays. */
export function openFrame(container: HTMLElement, view: () => WebViewProps) {
  const { source } = view();
  const frame = createFrameElement(view());
  const history = createFrameHistory(source.uri);
  /** The address that was allowed and has not yet reported in. */
  let expectedUrl: string | undefined;
  let bridgeOrigin: string | undefined;
  let graceTimer: ReturnType<typeof setTimeout> | undefined;

  const mayLoad = (url: string) => view().shouldStartLoad?.(url) ?? true;
  const reportProgress = (progress: number) => view().onProgress?.({ ...history.page(), progress });
  const send = (message: object) => bridgeOrigin && frame.contentWindow?.postMessage(message, bridgeOrigin);
  const run = (script: string) => void send({ webView: 'run', script });

  function expectPage(url: string) {
    expectedUrl = url;
    clearTimeout(graceTimer);
    if (device.os() === 'ios') view().onNavigation?.({ ...history.page(), url, hasArrived: false });
    reportProgress(0);
  }

  function load(url: string) {
    expectPage(url);
    frame.contentWindow?.location.replace(url);
  }

  function arrive(url: string, hasArrived = true) {
    expectedUrl = undefined;
    history.arrive(url);
    view().onNavigation?.({ ...history.page(), hasArrived });
  }

  function finish() {
    reportProgress(1);
    view().onLoadEnd?.();
  }

  function onRequest(url: string) {
    if (!mayLoad(url)) return;
    if (isWebAddress(url)) {
      expectPage(url);
      send({ webView: 'proceed' });
    } else urlOpener.open(url).catch(() => view().onError?.('Unsupported address', false));
  }

  function onMessage({ source: sender, origin, data: message }: MessageEvent<BridgeMessage | null>) {
    if (sender !== frame.contentWindow || !message?.webView) return;
    if (message.webView === 'request') return onRequest(message.url);
    // Only the browser can vouch for the sender.
    const url = String(message.url).startsWith(`${origin}/`) ? message.url : origin;

    if (message.webView === 'message') view().onMessage?.({ data: String(message.data), url });
    else if (message.webView === 'loaded') {
      run(view().injectedJavaScript ?? '');
      finish();
    } else if (url === expectedUrl || mayLoad(url)) {
      bridgeOrigin = origin;
      arrive(url);
    } else {
      // A redirect shows only once it has happened, so a refused one is cleared away.
      expectedUrl = undefined;
      frame.contentWindow?.location.replace('about:blank');
      reportProgress(1);
    }
  }

  /** A frame hides its failures, so a silent page is asked for once more to tell the two apart. */
  async function settleSilentPage(url: string) {
    // The sandbox drops a request by leaving out its CORS headers.
    const mode = new URL(url).host.endsWith(`.${settings.sandboxHost}`) ? 'cors' : 'no-cors';
    const hasFailed = await fetch(url, { method: 'HEAD', mode }).then(
      () => false,
      () => true,
    );
    if (!frame.isConnected || expectedUrl !== url) return;
    bridgeOrigin = undefined;
    arrive(url, !hasFailed);
    if (hasFailed) view().onError?.('The page could not be loaded', false);
    finish();
  }

  container.append(frame);
  window.addEventListener('message', onMessage);
  frame.addEventListener('load', () => {
    clearTimeout(graceTimer);
    graceTimer = setTimeout(() => expectedUrl && void settleSilentPage(expectedUrl), BRIDGE_GRACE_MS);
  });

  if (!isWebAddress(source.uri)) {
    view().onError?.('Unsupported address', false);
    finish();
  } else if (source.method === 'POST') {
    expectPage(source.uri);
    postForm(frame, source);
  } else if (mayLoad(source.uri)) load(source.uri);

  return {
    run,
    step(offset: number) {
      const url = history.step(offset);
      if (url) load(url);
    },
    close() {
      clearTimeout(graceTimer);
      window.removeEventListener('message', onMessage);
      frame.remove();
    },
  };
}
