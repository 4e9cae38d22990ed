/*
 * Gives the wallet's hooks one shared channel for debug output.
 */
import { debugLogger } from '@tarvo/core/logging/debugLogger';

export const debug = debugLogger('tarvo:app:hooks:useDigitalWallet');
