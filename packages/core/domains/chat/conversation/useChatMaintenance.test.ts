import { testQueryClient } from '@tarvo/testing/queryClient';
import { renderHookInApp } from '@tarvo/testing/render';
import { sandbox } from '@tarvo/testing/sandbox';
import { act, waitFor } from '@testing-library/react-native';
import { useChatMaintenance } from './useChatMaintenance';

test('a check that fails does not keep the notice of the one before', async () => {
  await sandbox.control('maintenance/set', { features: ['Chatbot'] });
  const { result } = await renderHookInApp(useChatMaintenance);
  await waitFor(() => expect(result.current.maintenance).toBeDefined());

  const operation = 'contentfulControllerFindFeatureMaintenanceById';
  sandbox.fault({ operation, status: 500 });
  const check = testQueryClient()
    .getQueryCache()
    .find({ queryKey: [{ _id: operation }], exact: false });
  await act(() => expect(check?.fetch()).rejects.toBeDefined());
  await waitFor(() => expect(result.current).toEqual({ isChecked: true, maintenance: undefined }));
});
