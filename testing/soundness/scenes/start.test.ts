import { navigationRef } from '@tarvo/core/navigation/navigationRef';
import { screen } from '@testing-library/react-native';
import { sandbox } from '../../sandbox';
import { failEachOperation } from '../failEachOperation';
import { setUpReturningUser } from '../returningUser';
import { reach } from '../steps';
import { launch, pass, setUpPhone } from '../wholeApp';
import { START } from './start';

failEachOperation(START);

test('a returning user gets to the home tab although the backend accepts requests and never answers', async () => {
  await setUpReturningUser();
  sandbox.fault({ operation: '*', delayMs: 86_400_000 });
  await launch();
  await pass(10_000);
  expect(navigationRef.getCurrentRoute()?.name).toBe('Home');
});

test('a new user is told of a silent backend, and let in when it answers after all', async () => {
  setUpPhone({});
  sandbox.fault({ operation: '*', delayMs: 20_000 });
  await launch();
  await pass(10_000);
  expect(screen.getByText('Try Again')).toBeOnTheScreen();
  await reach('PersonaliseJourneyScreen');
});
