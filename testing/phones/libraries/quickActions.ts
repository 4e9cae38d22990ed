import { QuickActions, simulatedQuickActions } from '@tarvo/platform/quickActions/index.web';
import { addExpoModule } from '../nativeModule';

interface Action {
  id: string;
  title: string;
  params: { url: string };
}

const launchType = simulatedQuickActions.launchType.get();

addExpoModule('ExpoQuickActions', {
  initial: launchType ? { id: launchType, title: '' } : undefined,
  setItems: (items: Action[]) =>
    QuickActions.setShortcutItems(
      items.map(({ id, title, params }) => ({
        type: id,
        title,
        icon: 'icQuickActionMap',
        userInfo: params,
      })),
    ),
  addListener: (_event: string, listener: (action: Pick<Action, 'id'>) => void) => ({
    remove: QuickActions.subscribe(({ type }) => listener({ id: type })),
  }),
});
