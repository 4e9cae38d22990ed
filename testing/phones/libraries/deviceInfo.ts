import { device } from '@tarvo/platform/device/index.web';
import { addNativeModule } from '../nativeModule';

addNativeModule('RNDeviceInfo', {
  appVersion: device.appVersion(),
  buildNumber: device.buildNumber(),
  bundleId: 'example.tarvo.app',
  getUniqueId: device.uniqueId,
  getUserAgent: device.userAgent,
  isEmulatorSync: device.isEmulator,
  hasGms: device.hasGoogleServices,
});
