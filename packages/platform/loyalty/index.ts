/*
 * Picks the loyalty implementation once, at load: the native module where the app has one,
 * otherwise plain HTTP. The wrapper forwards the arguments of each call unchanged, except that the
 * wait for the till drops its abort signal.
 */
import { NativeModules } from 'react-native';
import { httpLoyalty } from './httpLoyalty';
import type { LoyaltyPort } from './types';

const overNativeModule = (native: LoyaltyPort): LoyaltyPort => ({
  getCouponList: (accessToken) => native.getCouponList(accessToken),
  getCouponQRCode: (memberId, assetIds) => native.getCouponQRCode(memberId, assetIds),
  // A signal cannot cross the bridge: the module's wait runs out by itself.
  getCouponBurnConfirmations: (accessToken, assetIds) =>
    native.getCouponBurnConfirmations(accessToken, assetIds),
  acceptCouponBurn: (accessToken, transactionId) => native.acceptCouponBurn(accessToken, transactionId),
});

export const LoyaltyModule = NativeModules.LoyaltyModule
  ? overNativeModule(NativeModules.LoyaltyModule)
  : httpLoyalty;
