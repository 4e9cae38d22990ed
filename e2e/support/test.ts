import { test as base, expect, type Page } from '@playwright/test';
import { createApp } from './app';
import { type SandboxClient, startSandbox } from './sandboxClient';

interface Fixtures {
  /** Where the clocks of browser and sandbox start. They run on from there. */
  now: string;
  sandbox: SandboxClient;
  app: ReturnType<typeof createApp>;
}

const isOutside = ({ protocol, hostname }: URL) =>
  /^(http|ws)/.test(protocol) && !hostname.endsWith('localhost');

/** The installed clock only logs what a timer throws. This makes it a page error again. */
function reportTimerErrors() {
  const guarded =
    (callback: (...args: unknown[]) => void) =>
    (...args: unknown[]) => {
      try {
        callback(...args);
      } catch (error) {
        reportError(error);
      }
    };
  for (const name of ['setTimeout', 'setInterval', 'requestAnimationFrame', 'requestIdleCallback']) {
    const schedule = Reflect.get(window, name);
    Reflect.set(window, name, (callback: () => void, ...rest: unknown[]) =>
      schedule(guarded(callback), ...rest),
    );
  }
}

/** The app recovers from these, so they never become page errors. */
async function renderErrors(page: Page) {
  const trail = await page.evaluate(() => window.device?.log('crashLog.log') ?? []).catch(() => []);
  return trail.map(({ detail }) => String(detail)).filter((line) => line.startsWith('ErrorBoundary:'));
}

export const test = base.extend<Fixtures, { workerSandbox: SandboxClient }>({
  now: ['2026-12-17T10:00:00+08:00', { option: true }],

  workerSandbox: [
    async ({ browserName: _ }, use) => {
      const { client, stop } = await startSandbox();
      await use(client);
      stop();
    },
    { scope: 'worker', timeout: 60_000 },
  ],

  async sandbox({ workerSandbox, now }, use) {
    await workerSandbox.control('reset');
    await workerSandbox.control('clock', { time: now });
    await use(workerSandbox);
    expect(
      await workerSandbox.read('breaches'),
      'breaches of the API description, and what the books show',
    ).toEqual([]);
  },

  async app({ page, context, sandbox, now }, use) {
    const problems: string[] = [];
    page.on('pageerror', (error) => problems.push(`Page error: ${error.stack ?? error.message}`));
    context.on('request', (request) => {
      if (isOutside(new URL(request.url()))) problems.push(`Request to an outside host: ${request.url()}`);
    });
    await page.clock.install({ time: now });
    await page.addInitScript(reportTimerErrors);
    await use(createApp(page, sandbox));
    problems.push(...(await renderErrors(page)));
    await page.close();
    expect(problems).toEqual([]);
  },
});

export { expect };
