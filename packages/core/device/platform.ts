import { device } from '@tarvo/platform/device';

export const isIOS = () => device.os() === 'ios';

export const isAndroid = () => device.os() === 'android';

export const isSimulatorSync = () => device.isEmulator();

/**
 * Every build counts as production, so the development-only views never show.
 * @public
 */
export const isProduction = () => true;
