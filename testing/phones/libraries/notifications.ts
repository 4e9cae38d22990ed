import { localNotifications } from '@tarvo/platform/localNotifications/index.web';
import type { LocalNotification } from '@tarvo/platform/localNotifications/types';
import { addNativeModule } from '../nativeModule';

addNativeModule('NotifeeApiModule', {
  getConstants: () => ({ ANDROID_API_LEVEL: 35 }),
  createChannel: localNotifications.createChannel,
  displayNotification: (notification: LocalNotification) => localNotifications.display(notification),
  cancelNotification: localNotifications.cancel,
  cancelAllNotificationsWithIds: (ids: string[]) => Promise.all(ids.map(localNotifications.cancel)),
  cancelDisplayedNotifications: localNotifications.cancelAll,
  setBadgeCount: localNotifications.setBadge,
  decrementBadgeCount: localNotifications.decrementBadge,
  async getInitialNotification() {
    const notification = await localNotifications.initialNotification();
    return notification ? { notification, pressAction: { id: 'default' } } : null;
  },
});
