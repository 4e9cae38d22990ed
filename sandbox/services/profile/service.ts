/*
 * Joins both sets of handlers into one service; on a shared name the membership handler would win.
 */
import { defineService } from '../../frame/service';
import { membershipOperations } from './membership';
import { userOperations } from './user';

export default defineService({ operations: { ...userOperations, ...membershipOperations } });
