export interface InAppBrowserModalProps {
  url: string;
  closeModal: () => void;
  /** False browses privately. */
  preserveCache?: boolean;
  /** With `loginInitiator` "generic": hand the authorisation code to `loginCallback`. */
  login?: boolean;
  loginInitiator?: string;
  /** The caller exchanges the code and closes the browser. */
  loginCallback?: (code: string) => void;
  hideToolBar?: boolean;
  /** Runs in every page. */
  injectJS?: string;
  /** Where the browser was opened from, which names its page view. */
  previousScreen?: string;
  userAgent?: string;
  /** The page under which a load failure is reported. */
  pageTrackingName?: string;
  /** Sends no page view. */
  isMaintenanceEnabled?: boolean;
  /** At closing: log out if the account is still incomplete, else load the profile again. */
  logoutOnUserDismiss?: boolean;
}

export interface BrowserProps extends InAppBrowserModalProps {
  /** Passed in, because following such a link may itself open a browser. */
  onEcouponLink: (offerId?: string) => void;
}
