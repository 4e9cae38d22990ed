/*
 * Logs the two display settings as device calls, and writes the language tag to the page's root
 * element where there is a document.
 */
import { hasDom } from '../simulator/browserStorage';
import { simulateCall } from '../simulator/deviceLog';
import type { RuntimePort } from './types';

export const runtime: RuntimePort = {
  disableFontScaling: () => simulateCall('runtime.disableFontScaling'),
  forceLightScheme: () => simulateCall('runtime.forceLightScheme'),
  declareLanguage(languageTag) {
    if (hasDom) document.documentElement.lang = languageTag;
  },
};
