/*
 * Looks up each route name in the loader table, so a new route without a screen fails here until
 * it gets a loader.
 */
import * as names from '@tarvo/core/navigation/screenNames';
import { screenLoaders } from './screenLoaders';

const routes = Object.values(names).flatMap((nameMap) => Object.keys(nameMap));

test('every route has a screen, but for the navigators and the centre button', () => {
  const withoutScreen = routes.filter((route) => !(route in screenLoaders));

  expect(withoutScreen.sort()).toEqual(['BottomTab', 'GeneralStack', 'MapStack', 'OnboardingStack', 'QVX']);
});
