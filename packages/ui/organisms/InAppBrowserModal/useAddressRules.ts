/*
 * Turns addresses that the page goes through into app actions. `shouldStartLoad` answers false for
 * an address the app handles itself, while `onNavigation` looks at a reported address for a login
 * code, a coupon list or a logout. They share refs, which hold the latest address for the closing
 * step and keep a coupon link from being followed twice.
 */
import { useQueryClient } from '@tanstack/react-query';
import { useAuth } from '@tarvo/core/auth/authContext';
import { PERSONAL_QUERY } from '@tarvo/core/auth/personalQueries';
import {
  getEcouponListOfferId,
  getLoginCode,
  isEcouponListUrl,
  isLogoutReport,
  isSingleSignOnUrl,
  PROFILE_COMPLETED_URL,
} from '@tarvo/core/browser/addresses';
import { debug } from '@tarvo/core/browser/debug';
import {
  SCRIPT_TO_POST_MESSAGE_FETCH_COOKIES,
  SCRIPT_TO_REMOVE_ALL_WEB_VIEW_STORAGE,
} from '@tarvo/core/browser/sessionScripts';
import { isAndroid } from '@tarvo/core/device/platform';
import { renewOperations } from '@tarvo/core/http/renewal';
import { parseUrl } from '@tarvo/core/links/parseUrl';
import { useRef } from 'react';
import { useModalEffect } from '../../providers/modal/modalEvents';
import type { BrowserProps } from './browserProps';

const MODAL_CLOSING_MS = 400;

/** What the addresses that the page goes through mean to the app: a login, a logout, a coupon link. */
export function useAddressRules(props: BrowserProps, runInPage: (script: string) => void) {
  const { logout, loadUserProfile } = useAuth();
  const queryClient = useQueryClient();
  const currentUrl = useRef(props.url);
  const shownUrl = useRef('');
  const lastUrlCheckedForCode = useRef('');
  // One link can reach both `shouldStartLoad` and `onNavigation`. The first to see it closes the
  // modal and schedules the call; the flag is not reset, so later coupon links in this browser do
  // nothing more.
  const isEcouponHandled = useRef(false);

  useModalEffect({
    onClose() {
      if (props.logoutOnUserDismiss)
        void (currentUrl.current.includes('account/incomplete') ? logout() : loadUserProfile());
      // The member may have changed the profile there, or spent points.
      else if (isSingleSignOnUrl(currentUrl.current)) renewOperations(queryClient, PERSONAL_QUERY);
    },
  });

  function followEcouponLink(url: string) {
    if (!isEcouponListUrl(url)) return false;
    if (!isEcouponHandled.current) {
      isEcouponHandled.current = true;
      props.closeModal();
      // Meant to outlive the browser.
      setTimeout(() => props.onEcouponLink(getEcouponListOfferId(url)), MODAL_CLOSING_MS);
    }
    // True for a repeat as well, so that `shouldStartLoad` goes on refusing the address.
    return true;
  }

  function checkForCode(url: string) {
    // Only the last address is remembered: A, A checks A once, but A, B, A checks it twice.
    if (props.loginInitiator !== 'generic' || url === lastUrlCheckedForCode.current) return;
    lastUrlCheckedForCode.current = url;
    const code = getLoginCode(url);
    if (code) props.loginCallback?.(code);
  }

  function onNavigation(url: string, hasArrived: boolean) {
    // Has to be worked out before `shownUrl` is overwritten below, since it compares the new
    // address with the one shown before.
    const isLogout = isLogoutReport(url, shownUrl.current);
    currentUrl.current = url;
    // A logout counts at once, and is reported again as it arrives.
    if (hasArrived || isLogout) shownUrl.current = url;
    const isTrusted = isSingleSignOnUrl(url);
    const host = parseUrl(url)?.hostname;
    if (isTrusted) {
      debug('SSO is supported for "%s", inject the script to fetch cookies', host);
      runInPage(SCRIPT_TO_POST_MESSAGE_FETCH_COOKIES);
    } else debug('SSO is NOT supported for "%s", skip fetching cookies', host);

    if (props.login) checkForCode(url);
    followEcouponLink(url);
    if (isLogout) {
      void logout();
      if (isAndroid()) runInPage(SCRIPT_TO_REMOVE_ALL_WEB_VIEW_STORAGE);
    }
  }

  function shouldStartLoad(url: string) {
    if (!url.startsWith(PROFILE_COMPLETED_URL)) return !followEcouponLink(url);
    // `onClose` reads this ref to choose between logging out and loading the profile, so it must
    // hold the new address before the modal closes.
    currentUrl.current = url;
    props.closeModal();
    return false;
  }

  return { onNavigation, shouldStartLoad };
}
