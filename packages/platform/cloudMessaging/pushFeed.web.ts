import { simulatedDevice } from '../device/index.web';
import type { NotificationContent } from '../localNotifications/types';
import { simulatedEvent, simulatedValue } from '../simulator/simulatedValue';

/** One address serves both push services: a phone uses only one of them. Empty until the app asks for it. */
const token = simulatedValue('', 'pushToken');

export const arrivingPushes = simulatedEvent<NotificationContent>();
export const refreshedTokens = simulatedEvent<string>();

export const usesJPush = () =>
  simulatedDevice.os.get() === 'android' && !simulatedDevice.hasGoogleServices.get();

export function issueToken() {
  if (!token.get()) token.set(crypto.randomUUID());
  return token.get();
}

export const simulatedPush = {
  token,
  /** A push reaches the phone, past the sandbox. */
  deliver: arrivingPushes.emit,
  refreshToken() {
    token.set('');
    refreshedTokens.emit(issueToken());
  },
};
