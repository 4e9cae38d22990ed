import { test as base, type CDPSession } from '@playwright/test';
import { setPort } from '@tarvo/sandbox/frame/sites';
import { airlineRecords } from '@tarvo/sandbox/services/flights/airlines';
import { airportRecords } from '@tarvo/sandbox/services/flights/airports';
import { createApp } from '../e2e/support/app';
import { type SandboxClient, startSandbox } from '../e2e/support/sandboxClient';

/** Fills a reference list up with copies that have codes of their own. */
const paddedTo = <Item extends { iata?: string }>(length: number, items: Item[]) =>
  Array.from({ length }, (_, index) => {
    const item = items[index % items.length];
    return index < items.length
      ? item
      : {
          ...item,
          iata: index
            .toString(36)
            .toUpperCase()
            .padStart(item?.iata?.length ?? 0, '0'),
        };
  });

/** 1,200 flights a day, 300 airports and 100 airlines. */
async function makeBusy(sandbox: SandboxClient) {
  setPort(Number(new URL(sandbox.appUrl).port));
  await sandbox.control('flights/set', { flightsPerDay: 1200 });
  await sandbox.fault({
    operation: 'contentfulControllerFindAllAirport',
    data: { airports: paddedTo(300, airportRecords('en')) },
  });
  await sandbox.fault({
    operation: 'contentfulControllerFindAllAirline',
    data: { airlines: paddedTo(100, airlineRecords('en')) },
  });
}

/** Like the browser tests' fixture, but on the real clock: a faked one would distort every figure. */
export const bench = base.extend<{
  sandbox: SandboxClient;
  app: ReturnType<typeof createApp>;
  devTools: CDPSession;
}>({
  async sandbox({ browserName: _ }, use) {
    const { client, stop } = await startSandbox();
    await makeBusy(client);
    await use(client);
    stop();
  },
  app: ({ page, sandbox }, use) => use(createApp(page, sandbox)),
  devTools: async ({ page, context }, use) => use(await context.newCDPSession(page)),
});
