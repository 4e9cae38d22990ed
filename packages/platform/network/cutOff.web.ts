import { simulatedNetwork } from './index.web';

/** The app's own files stand for what a phone has installed, so they load offline too. So do its cookies. */
const isCutOff = (url: string | URL) => {
  const { protocol, host, pathname } = new URL(url, location.href);
  if (pathname.startsWith('/__control/')) return false;
  return simulatedNetwork.get() === false && /^(http|ws)/.test(protocol) && host !== location.host;
};

function cutOffFetch() {
  const realFetch = window.fetch;
  window.fetch = (input, init) =>
    isCutOff(input instanceof Request ? input.url : input)
      ? Promise.reject(new TypeError('Network request failed'))
      : realFetch(input, init);
}

function cutOffXmlHttpRequest() {
  window.XMLHttpRequest = class extends XMLHttpRequest {
    override send(body?: Document | XMLHttpRequestBodyInit | null) {
      if (simulatedNetwork.get() !== false) return super.send(body);
      setTimeout(() => {
        for (const type of ['error', 'loadend']) this.dispatchEvent(new ProgressEvent(type));
      });
    }
  };
}

function cutOffWebSockets() {
  window.WebSocket = class extends WebSocket {
    constructor(url: string | URL, protocols?: string | string[]) {
      super(url, protocols);
      const closeIfCutOff = () => isCutOff(url) && this.close();
      this.addEventListener('close', simulatedNetwork.subscribe(closeIfCutOff));
      closeIfCutOff();
    }
  };
}

/** Makes requests really fail while the simulated phone is offline. */
export function cutOffRequestsWhileOffline() {
  cutOffFetch();
  cutOffXmlHttpRequest();
  cutOffWebSockets();
}
