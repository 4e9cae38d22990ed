/*
 * Runs the maintenance hook in the app's test wrapper against the sandbox, checking what it
 * reports after a failed check and how soon it asks again.
 */
import { testQueryClient } from '@tarvo/testing/queryClient';
import { renderHookInApp } from '@tarvo/testing/render';
import { sandbox } from '@tarvo/testing/sandbox';
import { beAway, passTime } from '@tarvo/testing/steps';
import { act, waitFor } from '@testing-library/react-native';
import { MINUTE_MS } from '../../../dates/units';
import { useChatMaintenance } from './useChatMaintenance';

test('a check that fails does not keep the notice of the one before', async () => {
  await sandbox.control('maintenance/set', { features: ['Chatbot'] });
  const { result } = await renderHookInApp(useChatMaintenance);
  await waitFor(() => expect(result.current.maintenance).toBeDefined());

  const operation = 'contentfulControllerFindFeatureMaintenanceById';
  sandbox.fault({ operation, status: 500 });
  // The query is found by its operation name and fetched directly, so the failure needs no change
  // of focus and no three-minute wait.
  const check = testQueryClient()
    .getQueryCache()
    .find({ queryKey: [{ _id: operation }], exact: false });
  await act(() => expect(check?.fetch()).rejects.toBeDefined());
  await waitFor(() => expect(result.current).toEqual({ isChecked: true, maintenance: undefined }));
});

test('the check is not repeated before three minutes away', async () => {
  jest.useFakeTimers();
  await renderHookInApp(useChatMaintenance);
  await passTime(1000);
  // Two minutes is 120,000 ms, under the hook's limit of 180,000, so the request of the first
  // focus stays the only one.
  await beAway(2 * MINUTE_MS);
  await passTime(1000);
  expect(sandbox.requests('contentfulControllerFindFeatureMaintenanceById')).toHaveLength(1);
});
