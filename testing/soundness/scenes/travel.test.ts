/*
 * Runs failEachOperation over the scenes about flights, transport, shops and chat.
 */
import { failEachOperation } from '../failEachOperation';
import { TRAVEL } from './travel';

failEachOperation(TRAVEL);
