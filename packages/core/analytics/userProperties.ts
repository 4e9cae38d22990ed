/*
 * Sets analytics user properties, the login status among them. Unlike the event senders, these
 * functions reject on failure, so the caller must handle it.
 */
import { analytics } from '@tarvo/platform/analytics';

export const USER_PROPERTY = { loginStatus: 'login_status' } as const;

export const PROPERTY_LOGIN_STATUS = { login: 'login', logout: 'logout' } as const;

export async function setProperty(name: string, value: string) {
  await analytics.setUserProperty(name, value);
}

export const setLoginStatusProperty = (status: keyof typeof PROPERTY_LOGIN_STATUS) =>
  setProperty(USER_PROPERTY.loginStatus, status);
