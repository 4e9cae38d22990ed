/*
 * Runs failEachOperation over the scenes in which links open the wallet.
 */
import { failEachOperation } from '../failEachOperation';
import { WALLET } from './wallet';

failEachOperation(WALLET);
