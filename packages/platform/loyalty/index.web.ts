/*
 * Web calls go over HTTP, through a shallow copy of httpLoyalty.
 */
import { httpLoyalty } from './httpLoyalty';
import type { LoyaltyPort } from './types';

export const LoyaltyModule: LoyaltyPort = { ...httpLoyalty };
