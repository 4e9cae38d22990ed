/*
 * Wires the rewards service together: store and code operations share one table, the audit reports
 * spending the app had no answer about, and two sites are mounted. A post to /till hands its
 * status to the loyalty site's scan.
 */
import { Hono } from 'hono';
import { envelope } from '../../frame/envelope';
import { defineService } from '../../frame/service';
import { GIFT_PASSCODE } from './catalogue';
import { codeOperations, RECEIPTS, REWARD_CODES } from './codes';
import { graphicsSite } from './graphicsSite';
import { loyaltySite, scanAtTill } from './loyaltySite';
import { unheardSpending } from './spending';
import { storeOperations } from './store';

export default defineService({
  operations: { ...storeOperations, ...codeOperations },
  audit: unheardSpending,
  sites: { loyalty: loyaltySite, 'rewards-images': graphicsSite },
  controls: new Hono().post('/till', async ({ req }) => {
    scanAtTill((await req.json<{ status?: string }>()).status);
    return envelope(200);
  }),
  sampleTopic: 'Rewards',
  // A function, so the codes and receipts are read when it is called, not when the module loads.
  samples: () => [
    ...[...REWARD_CODES.keys()].map((value) => ({ label: 'Reward code', value })),
    { label: 'Gift verification code', value: GIFT_PASSCODE },
    ...[...RECEIPTS].map(([id, receipt]) => ({
      label: typeof receipt === 'number' ? 'Receipt' : `Receipt (${receipt})`,
      value: `https://receipts.example/r/${id}`,
      isScannable: true,
    })),
  ],
});
