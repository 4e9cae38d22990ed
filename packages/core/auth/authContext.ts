import type { IssControllerLoginResponse, UserProfile } from '@tarvo/api/records';
import type { AxiosResponse } from 'axios';
import { createContext, useContext, useEffect } from 'react';
import type { DecryptedUserProfile } from './loginState';
import type { WebViewCredentials } from './singleSignOn';

/** Lets the member complete the profile, and resolves when they have finished or given up. */
export type IncompleteProfileCallback = () => Promise<unknown>;

/** None of these rejects, and each keeps its identity. */
export interface AuthOperations {
  /** Logs in with the stored credentials. */
  login(): Promise<void>;
  logout(): Promise<void>;
  /** Logs in with an authorisation code. Gives the backend's answer on success. */
  onRequestAccessToken(code: string): Promise<AxiosResponse<IssControllerLoginResponse> | undefined>;
  /** Follows a login or logout on one of the operator's web sites. */
  updateCredentialsFromWebViewData(data: WebViewCredentials): Promise<void>;
  setUserProfile(profile: DecryptedUserProfile | null): void;
  /** With `force`, an incomplete profile leads to its completion rather than to a logout. */
  loadUserProfile(force?: boolean): Promise<UserProfile | undefined>;
  setIncompleteProfileDetectedCallback(callback: IncompleteProfileCallback): void;
}

export interface Auth extends AuthOperations {
  isLoggedIn: boolean;
  wasLoggedIn: boolean | null;
  isFetchingUserProfile: boolean;
  userProfile: DecryptedUserProfile | null;
}

const doNothing = async () => undefined;

// Apart from the provider, which calls analytics, because analytics reads this.
export const AuthContext = createContext<Auth>({
  isLoggedIn: false,
  wasLoggedIn: null,
  isFetchingUserProfile: false,
  userProfile: null,
  login: doNothing,
  logout: doNothing,
  onRequestAccessToken: doNothing,
  updateCredentialsFromWebViewData: doNothing,
  setUserProfile: doNothing,
  loadUserProfile: doNothing,
  setIncompleteProfileDetectedCallback: doNothing,
});

export function useAuth(onIncompleteProfile?: IncompleteProfileCallback) {
  const auth = useContext(AuthContext);
  const { setIncompleteProfileDetectedCallback } = auth;

  useEffect(() => {
    if (onIncompleteProfile) setIncompleteProfileDetectedCallback(onIncompleteProfile);
  }, [onIncompleteProfile, setIncompleteProfileDetectedCallback]);

  return auth;
}
