import { addFault, clearFaults, type Fault } from '@tarvo/sandbox/frame/faults';
import { loggedRequests, takeBreaches } from '@tarvo/sandbox/frame/requestLog';
import { settings } from '@tarvo/settings';

let instance: ReturnType<typeof import('@tarvo/sandbox/sandbox').createSandbox> | undefined;

/** The hosts that were asked for anything and are none of the sandbox's. */
export const outsideHosts: string[] = [];

/** Loaded on the first request: most test files never send one. */
export function sendToSandbox(request: Request) {
  const { host } = new URL(request.url);
  if (!host.endsWith(settings.sandboxHost ?? '')) outsideHosts.push(host);
  const { createSandbox }: typeof import('@tarvo/sandbox/sandbox') = require('@tarvo/sandbox/sandbox');
  instance ??= createSandbox();
  return instance.fetch(request);
}

/** The sandbox that answers this test's requests, in the same process. It is reset after each test. */
export const sandbox = {
  fault: addFault,
  /** Keeps an operation's answers back until the function that it gives is called. */
  hold(fault: Fault) {
    let answer = () => {};
    addFault({ ...fault, until: new Promise((resolve) => (answer = resolve)) });
    return answer;
  },
  clearFaults,
  requests: loggedRequests,
  /** For a test that causes one on purpose. Any other breach fails the test. */
  takeBreaches: () => takeBreaches(instance?.services ?? []),
  /** Calls the backend past the app's client. */
  call(path: string, init: RequestInit = {}) {
    const request = new Request(settings.backend.url + path, init);
    request.headers.set('Ocp-Apim-Subscription-Key', settings.backend.gatewayKey);
    return sendToSandbox(request);
  },
  async control(path: string, body: object = {}) {
    const response = await sandbox.call(`__control/${path}`, { method: 'POST', body: JSON.stringify(body) });
    if (!response.ok) throw new Error(`The control ${path} answered ${response.status}`);
    return response.json();
  },
};
