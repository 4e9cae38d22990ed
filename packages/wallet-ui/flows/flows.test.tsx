/*
 * Walks through the flows as a user would, against the sandbox and simulated permissions and
 * dialogs. The cases are about timing: an offer that arrives after the user has left, a passport
 * whose page is left while it is being written, and a document stored while the list is covered.
 * Before each test the wallet core is initialized with a keychain storage adapter.
 */
import { createKeychainStorage } from '@tarvo/core/domains/wallet/storageAdapters';
import { navigationRef } from '@tarvo/core/navigation/navigationRef';
import { keychain } from '@tarvo/platform/keychain';
import { simulatedPermissions } from '@tarvo/platform/permissions/index.web';
import { openDialogs, simulatedDialogs } from '@tarvo/platform/simulator/dialogs';
import { airlineLinks } from '@tarvo/sandbox/services/wallet/links';
import { settings } from '@tarvo/settings';
import { renderInApp } from '@tarvo/testing/render';
import { renderInStack } from '@tarvo/testing/renderStack';
import { sandbox } from '@tarvo/testing/sandbox';
import { pressButton } from '@tarvo/testing/steps';
import { initializeWalletCore, issueAndStore, scanPassport, TravelDocumentManager } from '@tarvo/wallet-core';
import { act, screen, waitFor } from '@testing-library/react-native';
import { walletNotInstalledCallbackRegistry } from './callbackRegistries';
import { TravelDocumentsFlow } from './TravelDocumentsFlow';
import { WalletNotInstalledFlow } from './WalletNotInstalledFlow';

const ignore = () => undefined;

/**
 * Waits in real time, inside `act` so that React applies the updates that fall into the wait.
 */
const pass = (ms: number) => act(() => new Promise((resolve) => setTimeout(resolve, ms)));

/** A page takes no touch at first. */
async function pressOnNewPage(name: string) {
  await screen.findByRole('button', { name });
  await pass(400);
  await pressButton(name);
}

beforeEach(() =>
  initializeWalletCore({ apiConfig: settings.wallet.apiConfig, storageAdapter: createKeychainStorage() }),
);

// In the first row the unmounted page never regains focus, so the claim stays at its `move` step.
// In the second it goes on and opens one dialog.
test.each([
  [0, 'the user has left', () => screen.unmount()],
  [1, 'they waited', async () => undefined],
])('asks for the camera %d times when the offer arrives after %s', async (count, _case, meanwhile) => {
  const callbackId = walletNotInstalledCallbackRegistry.register({
    onCancel: ignore,
    onBackToAirline: ignore,
    onStayExplore: ignore,
    onError: ignore,
  });
  const idvOffer = decodeURIComponent(new URL(airlineLinks().save).searchParams.get('idvOfferURL') ?? '');
  await renderInApp(<WalletNotInstalledFlow route={{ params: { idvOffer, callbackId } }} />);

  // Holding the answer leaves the claim waiting for its request, so that `meanwhile` runs before
  // the offer arrives.
  const answer = sandbox.hold({ operation: 'wallet' });
  await pressOnNewPage('Continue');
  await waitFor(() => expect(sandbox.requests('wallet')).toHaveLength(1));
  await meanwhile();
  answer();
  // Gives a late dialog time to open. Without the wait, the count of 0 could pass merely by being
  // checked too early.
  await pass(1000);
  expect(openDialogs.get()).toHaveLength(count);
});

test('a passport is added although the one before was left while it was being secured', async () => {
  simulatedPermissions.camera.set('granted');
  await renderInStack('TravelDocumentsFlow', TravelDocumentsFlow, { leadsTo: [] });
  await pressOnNewPage('Add now');
  const add = async (passport: string) => {
    await pressOnNewPage('Start scanning');
    for (const answer of [passport, 'Read the chip']) await waitFor(() => simulatedDialogs.press(answer));
    await pressOnNewPage('Continue');
    await waitFor(() => simulatedDialogs.press('The holder'));
  };

  // Taken before the spy replaces the method, so that the delayed write still reaches the real
  // one.
  const write = keychain.set;
  let finishWriting = () => {};
  const untilFinished = new Promise<void>((resolve) => {
    finishWriting = resolve;
  });
  // Only the first write is held back. Later calls fall through to the original method, so the
  // second passport is stored without delay.
  jest.spyOn(keychain, 'set').mockImplementationOnce((...entry) => untilFinished.then(() => write(...entry)));
  await add('Velmora passport');
  // Going back has to happen while the write is under way, not before it has begun.
  await waitFor(() => expect(keychain.set).toHaveBeenCalled());
  await pressButton('Back');
  finishWriting();

  await add('Norland passport');
  await screen.findByText('Your travel document has been added to Tarvo');
  // Both are there: leaving the page did not stop the first passport from being stored.
  expect(await TravelDocumentManager.list()).toHaveLength(2);
});

test('the list shows a document that was stored while another flow lay over it', async () => {
  await renderInStack('TravelDocumentsFlow', TravelDocumentsFlow, { leadsTo: ['WalletNotInstalledFlow'] });
  await screen.findByText('No travel document yet');
  await act(async () => navigationRef.navigate('WalletNotInstalledFlow', { idvOffer: '', callbackId: '' }));

  simulatedPermissions.camera.set('granted');
  // Stored directly through the wallet core, so the covered list is not told and has to find out
  // by itself.
  const storing = scanPassport({ locale: 'en', isCheckingIn: false }).then((read) =>
    issueAndStore(read, ignore),
  );
  // These answers must come before `storing` is awaited, as it can't finish without them.
  for (const answer of ['Velmora passport', 'Read the chip', 'The holder'])
    await waitFor(() => simulatedDialogs.press(answer));
  await storing;
  // The list regains focus here, which makes `useDocuments` load again.
  await act(async () => navigationRef.goBack());
  await screen.findByRole('button', { name: /Velmora Passport/ });
});
