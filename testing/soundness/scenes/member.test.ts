/*
 * Hands the member scenes to failEachOperation, nothing else.
 */
import { failEachOperation } from '../failEachOperation';
import { MEMBER } from './member';

failEachOperation(MEMBER);
