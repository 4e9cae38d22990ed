/*
 * Hands the message scenes to failEachOperation, nothing else.
 */
import { failEachOperation } from '../failEachOperation';
import { MESSAGES } from './messages';

failEachOperation(MESSAGES);
