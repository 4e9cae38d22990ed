/*
 * Renders the confirmation screen with a sandbox in place of the backend, and checks what stays
 * usable when the terms fail to load and that the offer's address is kept out of the debug output.
 */
import { testQueryClient } from '@tarvo/testing/queryClient';
import { renderScreen } from '@tarvo/testing/render';
import { sandbox } from '@tarvo/testing/sandbox';
import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import createDebug from 'debug';
import { DigitalWalletSaveTravelDocumentConfirmationScreen as Screen } from './DigitalWalletSaveTravelDocumentConfirmationScreen';

async function show() {
  await renderScreen('DigitalWalletSaveTravelDocumentConfirmationScreen', Screen, {
    params: { idvOfferURL: 'https://wallet.example/offers/secret', airline: { icao: 'YYY' } },
  });
  // Waits until no query is in flight, so that the tests look at settled answers, failed ones
  // included.
  await waitFor(() => expect(testQueryClient().isFetching()).toBe(0));
}

// Debug output is switched on for the whole module, so it must not leak into a later test.
afterEach(() => void createDebug.disable());

test('an unknown airline goes by its code, and terms that have not loaded cannot be accepted', async () => {
  sandbox.fault({ operation: 'contentfulControllerFindTermsAndConditionsById', status: 500 });
  await show();

  expect(screen.getByText('YYY')).toBeOnTheScreen();
  expect(screen.getByRole('button', { name: 'Continue' })).toBeDisabled();
  expect(screen.getByRole('button', { name: 'Cancel' })).toBeEnabled();

  sandbox.clearFaults();
  await fireEvent.press(screen.getByRole('button', { name: 'Try Again' }));
  await waitFor(() => expect(screen.getByRole('button', { name: 'Continue' })).toBeEnabled());
});

test("the offer's address is not logged", async () => {
  const log = jest.spyOn(createDebug, 'log').mockImplementation(() => undefined);
  createDebug.enable('tarvo:app:screens:*');
  await show();

  // Without this line the next one would also pass on an empty log.
  expect(JSON.stringify(log.mock.calls)).toContain('provided');
  expect(JSON.stringify(log.mock.calls)).not.toContain('secret');
});
