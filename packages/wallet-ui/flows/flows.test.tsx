import { createKeychainStorage } from '@tarvo/core/domains/wallet/storageAdapters';
import { openDialogs } from '@tarvo/platform/simulator/dialogs';
import { airlineLinks } from '@tarvo/sandbox/services/wallet/links';
import { settings } from '@tarvo/settings';
import { renderInApp } from '@tarvo/testing/render';
import { sandbox } from '@tarvo/testing/sandbox';
import { pressButton } from '@tarvo/testing/steps';
import { initializeWalletCore } from '@tarvo/wallet-core';
import { act, screen, waitFor } from '@testing-library/react-native';
import { walletNotInstalledCallbackRegistry } from './callbackRegistries';
import { WalletNotInstalledFlow } from './WalletNotInstalledFlow';

const ignore = () => undefined;

test.each([
  [0, 'the user has left', () => screen.unmount()],
  [1, 'they waited', async () => undefined],
])('asks for the camera %d times when the offer arrives after %s', async (count, _case, meanwhile) => {
  await initializeWalletCore({
    apiConfig: settings.wallet.apiConfig,
    storageAdapter: createKeychainStorage(),
  });
  const callbackId = walletNotInstalledCallbackRegistry.register({
    onCancel: ignore,
    onBackToAirline: ignore,
    onStayExplore: ignore,
    onError: ignore,
  });
  const idvOffer = decodeURIComponent(new URL(airlineLinks().save).searchParams.get('idvOfferURL') ?? '');
  await renderInApp(<WalletNotInstalledFlow route={{ params: { idvOffer, callbackId } }} />);

  sandbox.fault({ operation: 'wallet', delayMs: 300 });
  await act(() => new Promise((resolve) => setTimeout(resolve, 400)));
  await pressButton('Continue');
  await meanwhile();
  await waitFor(() => expect(sandbox.requests('wallet')).toHaveLength(1));
  await act(() => new Promise((resolve) => setTimeout(resolve, 1000)));
  expect(openDialogs.get()).toHaveLength(count);
});
