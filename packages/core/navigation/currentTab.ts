import { navigationRef } from './navigationRef';

/** The position of the tab in front, which may lie under other screens. */
export function currentTab() {
  const root = navigationRef.isReady() ? navigationRef.getRootState() : undefined;
  const tabs = root?.routes.find(({ name }) => name === 'BottomTab');
  return tabs && (tabs.state?.index ?? 0);
}
