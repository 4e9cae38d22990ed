import * as names from '@tarvo/core/navigation/screenNames';
import { screenLoaders } from './screenLoaders';

const routes = Object.values(names).flatMap((nameMap) => Object.keys(nameMap));

test('every screen is named in a navigator’s list, without which it never opens', () => {
  expect(Object.keys(screenLoaders).filter((name) => !routes.includes(name))).toEqual([]);
});

test('every route has a screen, but for the navigators and the centre button', () => {
  const withoutScreen = routes.filter((route) => !(route in screenLoaders));

  expect(withoutScreen.sort()).toEqual(['BottomTab', 'GeneralStack', 'MapStack', 'OnboardingStack', 'QVX']);
});
