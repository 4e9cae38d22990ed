/*
 * Tests the wallet links in a started shell, from the registry to the flow that opens and the
 * airline app that is called on leaving it. Most of the tests disturb the way there: requests fail
 * or are held back, the keychain stays silent, the feature is under maintenance, or the traveller
 * moves on before an answer comes. Held requests are released by calling the function that
 * sandbox.hold returns, so a test can act while a check is pending.
 */
import { StackActions } from '@react-navigation/native';
import { saveAcceptedTncDate } from '@tarvo/core/domains/content/terms/acceptedTncDates';
import { navigationRef } from '@tarvo/core/navigation/navigationRef';
import { DIGITAL_WALLET_FLOW_SCREEN_NAMES } from '@tarvo/core/navigation/screenNames';
import { keychain } from '@tarvo/platform/keychain';
import { simulatedDialogs } from '@tarvo/platform/simulator/dialogs';
import { airlineLinks } from '@tarvo/sandbox/services/wallet/links';
import { Blank } from '@tarvo/testing/Blank';
import { deviceDetails } from '@tarvo/testing/deviceDetails';
import { testQueryClient } from '@tarvo/testing/queryClient';
import { sandbox } from '@tarvo/testing/sandbox';
import { startShell } from '@tarvo/testing/startShell';
import { act, waitFor } from '@testing-library/react-native';
import { Stack } from '../navigation/stack';
import { walletFlowListeners } from '../navigation/walletFlowGuards';
import { linkingHandlerRegistry } from './linkingHandlerRegistry';
import { useLinkingHandler } from './useLinkingHandler';

/**
 * The screens are blank but keep the real listeners, since these ask before a flow is left.
 */
const SCREENS = Object.values(DIGITAL_WALLET_FLOW_SCREEN_NAMES).map((name) => (
  <Stack.Screen key={name} name={name} component={Blank} listeners={walletFlowListeners} />
));

/**
 * Stands for the first-run terms, which one test below puts in place of the start page.
 */
const TERMS = <Stack.Screen key="terms" name="PersonaliseJourneyScreen" component={Blank} />;

const links = { ...airlineLinks(), landing: 'tarvo://digitalWallet' };
const opened = () => deviceDetails('urlOpener.open');

/**
 * Starts the app by a link: the registry gets the path before the hook is mounted.
 */
async function launchBy(link: string) {
  // A date far ahead makes the acceptance newer than the terms, so they do not get in the way of
  // the flow.
  saveAcceptedTncDate('tc_main', new Date('2099-01-01'));
  linkingHandlerRegistry.call(link.replace('tarvo:/', ''));
  await startShell(useLinkingHandler, [...SCREENS, TERMS]);
}

/**
 * For a link that arrives while the shell is already running.
 */
const follow = (link: string) => act(() => linkingHandlerRegistry.call(link.replace('tarvo:/', '')));

// Params are matched in part, so a row names just what matters to it. The pattern for idvOffer
// begins with a plain "http:", which proves that both layers of encoding are gone. An airline
// without a known scheme opens no app at the end.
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

  // Going back does not leave the flow yet. It raises the dialog that the next line confirms.
  await act(() => navigationRef.goBack());
  await act(async () => simulatedDialogs.press('Confirm'));
  expect(navigationRef.getCurrentRoute()?.name).toBe('BottomTab');
  expect(opened()).toEqual(airlineApps);
});

// The first case makes the request for the terms fail, the second leaves the keychain's promise
// pending for good, so that only a time limit can end the wait.
test.each([
  [
    'terms that cannot be had',
    () => sandbox.fault({ operation: 'contentfulControllerFindTermsAndConditionsById', status: 503 }),
  ],
  [
    'a wallet that keeps silent',
    () => jest.spyOn(keychain, 'get').mockImplementation(() => new Promise(() => {})),
  ],
])('%s may not keep an airline waiting', async (_, fail) => {
  // With fake timers waitFor moves the clock itself, so the time limits pass without real waiting.
  // The five seconds below are counted on that clock.
  jest.useFakeTimers();
  // Has to be in force before the launch, which starts the checks.
  fail();
  await launchBy(links.import);
  await waitFor(() => expect(navigationRef.getCurrentRoute()?.name).toBe('WalletWithoutTravelDocumentFlow'), {
    timeout: 5000,
  });
});

// The landing link comes from no airline and so offers a plain "OK". The other two let the
// traveller return to the airline or stay, and just the return opens the airline's app.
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

    // The start page is still current, so no flow was opened behind the dialog.
    expect(navigationRef.getCurrentRoute()?.name).toBe('BottomTab');
    await waitFor(() => expect(opened()).toEqual(airlineApps));
  },
);

// The dialog belongs to the link and not to the page below it, so neither button may go back a
// page.
test.each([
  ['Back to airline app', ['zumoair://wallet']],
  ['Continue on Tarvo', []],
])('"%s" closes nothing that has been opened behind it', async (button, airlineApps) => {
  await sandbox.control('maintenance/set', { features: ['Digital Wallet'] });
  await launchBy(links.import);
  await waitFor(() => expect(simulatedDialogs.front()).toBeDefined(), { timeout: 15_000 });
  // Opens a page while the dialog is still in front, which the button must leave in place.
  await act(() => navigationRef.navigate('WalletNotInstalledFlow', { idvOffer: '', callbackId: '' }));
  await act(async () => simulatedDialogs.press(button));
  expect(navigationRef.getCurrentRoute()?.name).toBe('WalletNotInstalledFlow');
  await waitFor(() => expect(opened()).toEqual(airlineApps));
});

test.each([
  ['landing', []],
  ['import', []],
  ['save', []],
  ['save', ['Digital Wallet']],
] as const)(
  'a slow check of the %s link, with %j under maintenance, opens nothing over the page that the traveller has gone to',
  async (link, features) => {
    await sandbox.control('maintenance/set', { features });
    const check = 'contentfulControllerFindFeatureMaintenanceById';
    // Counts the maintenance checks in flight, which tells the test when one has begun and when it
    // has ended.
    const checks = () => testQueryClient().isFetching({ queryKey: [{ _id: check }] });
    const answer = sandbox.hold({ operation: check });
    await launchBy(links[link]);
    // Makes sure that the check is under way before the traveller moves on. Otherwise the test
    // could pass without the race it is about.
    await waitFor(() => expect(checks()).toBe(1));
    await act(() => navigationRef.navigate('TravelDocumentsFlow', {}));
    answer();
    // What follows expects that nothing happens, which means something only once the answer has
    // been processed.
    await waitFor(() => expect(checks()).toBe(0));
    expect(navigationRef.getCurrentRoute()?.name).toBe('TravelDocumentsFlow');
    // Two routes are the start page and the page the traveller went to. A third would be a flow
    // opened on top or beneath.
    expect(navigationRef.getRootState()?.routes).toHaveLength(2);
    expect(simulatedDialogs.front()).toBeUndefined();
  },
);

// The counterpart of the test above: moving to another page drops a pending link, but replacing
// the terms with the start page must not.
test('a link that is still being checked outlasts the acceptance of the first-run terms', async () => {
  const answer = sandbox.hold({ operation: 'contentfulControllerFindTermsAndConditionsById' });
  // No handler has this path, so the call merely starts the shell.
  await launchBy('tarvo://digitalWallet/none');
  await act(() => navigationRef.dispatch(StackActions.replace('PersonaliseJourneyScreen')));
  await follow(links.import);
  await act(() => navigationRef.dispatch(StackActions.replace('BottomTab')));
  // Released after the terms have gone, so the link's check spans the change of page.
  answer();
  await waitFor(() => expect(navigationRef.getCurrentRoute()?.name).toBe('WalletWithoutTravelDocumentFlow'));
});

// Both links wait for the same held check, so they are answered together and the order of arrival
// has to decide.
test('of two links at once the later one opens', async () => {
  const answer = sandbox.hold({ operation: 'contentfulControllerFindFeatureMaintenanceById' });
  await launchBy(links.save);
  await follow(links.import);
  answer();
  await waitFor(() => expect(navigationRef.getCurrentRoute()?.name).toBe('WalletWithoutTravelDocumentFlow'));
  // The start page and one flow: the earlier link has not opened a second one beneath.
  expect(navigationRef.getRootState()?.routes).toHaveLength(2);
});
