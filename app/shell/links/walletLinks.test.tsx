import { NavigationContainer } from '@react-navigation/native';
import { QueryClientProvider } from '@tanstack/react-query';
import { navigationQueue } from '@tarvo/core/navigation/navigationQueue';
import { navigationRef } from '@tarvo/core/navigation/navigationRef';
import { DIGITAL_WALLET_FLOW_SCREEN_NAMES } from '@tarvo/core/navigation/screenNames';
import { saveAcceptedTncDate } from '@tarvo/core/terms/acceptedTncDates';
import { deviceLog } from '@tarvo/platform/simulator/deviceLog';
import { simulatedDialogs } from '@tarvo/platform/simulator/dialogs';
import { airlineLinks } from '@tarvo/sandbox/services/wallet/links';
import { testQueryClient } from '@tarvo/testing/queryClient';
import { sandbox } from '@tarvo/testing/sandbox';
import { act, render, waitFor } from '@testing-library/react-native';
import { Stack } from '../navigation/stack';
import { walletFlowListeners } from '../navigation/walletFlowGuards';
import { linkingHandlerRegistry } from './linkingHandlerRegistry';
import { useLinkingHandler } from './useLinkingHandler';

const Blank = () => null;

function Shell() {
  useLinkingHandler();
  return (
    <NavigationContainer ref={navigationRef}>
      <Stack.Navigator>
        <Stack.Screen name="BottomTab" component={Blank} />
        {Object.values(DIGITAL_WALLET_FLOW_SCREEN_NAMES).map((name) => (
          <Stack.Screen key={name} name={name} component={Blank} listeners={walletFlowListeners} />
        ))}
      </Stack.Navigator>
    </NavigationContainer>
  );
}

const links = { ...airlineLinks(), landing: 'tarvo://digitalWallet' };
const opened = () => deviceLog('urlOpener.open').map(({ detail }) => detail);

async function launchBy(link: string) {
  saveAcceptedTncDate('tc_main', new Date('2099-01-01'));
  linkingHandlerRegistry.call(link.replace('tarvo:/', ''));
  await render(
    <QueryClientProvider client={testQueryClient()}>
      <Shell />
    </QueryClientProvider>,
  );
  await act(() => navigationQueue.onReady());
}

test.each([
  ['import', 'WalletWithoutTravelDocumentFlow', { followRedirectUri: true }, ['zumoair://wallet']],
  ['unknownAirlineImport', 'WalletWithoutTravelDocumentFlow', {}, []],
  ['save', 'WalletNotInstalledFlow', { idvOffer: expect.stringMatching(/^http:.*\?expires=/) }, []],
  ['expiredSave', 'TravelDocumentsFlow', { exitWithConfirmation: true }, []],
] as const)('the %s link opens %s, which asks before it is left', async (link, name, params, airlineApps) => {
  await launchBy(links[link]);
  await waitFor(() => expect(navigationRef.getCurrentRoute()).toMatchObject({ name, params }), {
    timeout: 15_000,
  });

  await act(() => navigationRef.goBack());
  await act(async () => simulatedDialogs.press('Confirm'));
  expect(navigationRef.getCurrentRoute()?.name).toBe('BottomTab');
  expect(opened()).toEqual(airlineApps);
});

test.each([
  ['landing', 'OK', []],
  ['import', 'Back to airline app', ['zumoair://wallet']],
  ['import', 'Continue on Tarvo', []],
  ['save', 'Back to airline app', ['zumoair://wallet']],
] as const)(
  'under maintenance the %s link opens no flow and offers "%s"',
  async (link, button, airlineApps) => {
    await sandbox.control('maintenance/set', { features: ['Digital Wallet'] });
    await launchBy(links[link]);
    await waitFor(() => expect(simulatedDialogs.front()).toBeDefined(), { timeout: 15_000 });
    await act(async () => simulatedDialogs.press(button));

    expect(navigationRef.getCurrentRoute()?.name).toBe('BottomTab');
    await waitFor(() => expect(opened()).toEqual(airlineApps));
  },
);
