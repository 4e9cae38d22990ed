/*
 * Fails the operations of the start one by one, then checks three cases of slowness: a backend
 * that never answers, one that answers late, and a late keychain. The delay is always put in place
 * after the phone is set up and before the launch.
 */
import { wasLoggedInAtom } from '@tarvo/core/auth/loginState';
import { navigationRef } from '@tarvo/core/navigation/navigationRef';
import { globalStore } from '@tarvo/core/storage/globalStore';
import { keychain } from '@tarvo/platform/keychain';
import { screen } from '@testing-library/react-native';
import { sandbox } from '../../sandbox';
import { failEachOperation } from '../failEachOperation';
import { setUpReturningUser } from '../returningUser';
import { reach } from '../steps';
import { launch, pass, quit, setUpPhone } from '../wholeApp';
import { START } from './start';

failEachOperation(START);

test('a returning user gets to the home tab although the backend accepts requests and never answers', async () => {
  await setUpReturningUser();
  // A day, against the ten seconds that pass below, so no answer arrives during the test.
  sandbox.fault({ operation: '*', delayMs: 86_400_000 });
  await launch();
  await pass(10_000);
  expect(navigationRef.getCurrentRoute()?.name).toBe('Home');
});

test('a new user is told of a silent backend, and let in when it answers after all', async () => {
  setUpPhone({});
  // At 10 s the answers are still 10 s away, so the offer to try again must show by then.
  sandbox.fault({ operation: '*', delayMs: 20_000 });
  await launch();
  await pass(10_000);
  expect(screen.getByText('Try Again')).toBeOnTheScreen();
  await reach('PersonaliseJourneyScreen');
});

test('a slow keychain does not keep the splash up, and the member is one again when it has answered', async () => {
  await setUpReturningUser();
  await quit();
  const read = keychain.get;
  const reading = jest.spyOn(keychain, 'get');
  reading.mockImplementation(async (service) => {
    await new Promise((resolve) => setTimeout(resolve, 12_000));
    return read(service);
  });
  await launch();
  await pass(9000);
  expect(navigationRef.getCurrentRoute()?.name).toBe('Home');
  expect(globalStore.get(wasLoggedInAtom)).toBe(false);
  await pass(10_000);
  expect(globalStore.get(wasLoggedInAtom)).toBe(true);
});
