/*
 * Turns off font scaling as a side effect of being imported.
 */
import { runtime } from '@tarvo/platform/runtime';

runtime.disableFontScaling();
