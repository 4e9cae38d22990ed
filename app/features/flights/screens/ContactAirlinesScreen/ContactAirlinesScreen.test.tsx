/*
 * Opens the screen with one airline that the stored data knows and one that it does not, then
 * checks the rows, the dialling and the disabled header.
 */
import { airlineMetaAtom } from '@tarvo/core/domains/flights/metaAtoms';
import { globalStore } from '@tarvo/core/storage/globalStore';
import { deviceLog } from '@tarvo/platform/simulator/deviceLog';
import { renderScreen } from '@tarvo/testing/render';
import { fireEvent, screen } from '@testing-library/react-native';
import { ContactAirlinesScreen } from './ContactAirlinesScreen';

test('an airline opens to the contacts that it has, and an unknown one stays shut', async () => {
  // Only Q7 is stored, and without a check-in page or website, so ZZ has no contacts and Q7 has
  // just its phone row.
  globalStore.set(airlineMetaAtom, {
    en: { Q7: { iata: 'Q7', name: 'Quill Air', phoneNumber: '+999 555 01' } },
  });
  const airlineCodes = ['Q7', 'ZZ'].map((iata) => ({ iata, icao: '', flightCode: `${iata}101` }));
  await renderScreen('ContactAirlinesScreen', ContactAirlinesScreen, { params: { airlineCodes } });

  await fireEvent.press(screen.getByText('Q7101, Quill Air'));
  await fireEvent.press(screen.getByText('+999 555 01'));

  // The spaces of the displayed number must be gone from the URL that is opened.
  expect(JSON.stringify(deviceLog('urlOpener.open'))).toContain('tel:+99955501');
  expect(screen.queryByText('Online check-in')).toBeNull();
  expect(screen.getByRole('button', { name: /ZZ101/ })).toBeDisabled();
});
