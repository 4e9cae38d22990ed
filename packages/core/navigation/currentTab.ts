import { getRootState } from './navigationRef';

/** The position of the tab in front, which may lie under other screens. */
export function currentTab() {
  const root = getRootState();
  const tabs = root?.routes.find(({ name }) => name === 'BottomTab');
  return tabs && (tabs.state?.index ?? 0);
}
