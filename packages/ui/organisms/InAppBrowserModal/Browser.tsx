/*
 * Shows a web page inside the app, with its progress, navigation buttons and a question before an
 * order or a login is left. The page is mounted once the phone is online and useSingleSignOn
 * reports the cookies ready. From then on its events feed the page state and the hooks for
 * addresses, messages and tracking, while scripts travel back to it through one ref. The home
 * button and useLeaveQuestion share the leave state, which holds the action to run if the user
 * confirms.
 */
import { asksBeforeLeaving } from '@tarvo/core/browser/addresses';
import { SCRIPT_TO_INJECT_CAMERA_PERMISSION_CHECK } from '@tarvo/core/browser/cameraScripts';
import { useIsConnected } from '@tarvo/core/device/useIsConnected';
import { getRequestHeaderPlatform } from '@tarvo/core/http/requestHeaders';
import { useSprintfTranslation } from '@tarvo/core/language/useSprintfTranslation';
import { parseUrl } from '@tarvo/core/links/parseUrl';
import { WebView } from '@tarvo/platform/webView';
import type { WebViewHandle } from '@tarvo/platform/webView/types';
import { useRef, useState } from 'react';
import { StatusBar, StyleSheet, View } from 'react-native';
import { PageProgressBar } from '../../atoms/PageProgressBar';
import { useCachedSafeAreaInsets } from '../../hooks/useCachedSafeAreaInsets';
import { useGenericErrorAlert } from '../../hooks/useGenericErrorAlert';
import { useDisableSoftAvoid } from '../../keyboard/useDisableSoftAvoid';
import { useLeaveQuestion } from '../../providers/modal/modalContext';
import { TEST_IDS } from '../../testIds';
import { COLORS } from '../../tokens/colors';
import { BrowserToolBar } from './BrowserToolBar';
import type { BrowserProps } from './browserProps';
import { InAppBrowserAlert } from './InAppBrowserAlert';
import { LostPage } from './LostPage';
import { useAddressRules } from './useAddressRules';
import { useBrowserTracking } from './useBrowserTracking';
import { usePageMessages } from './usePageMessages';
import { useSingleSignOn } from './useSingleSignOn';

export function Browser(props: BrowserProps) {
  const { url, closeModal, preserveCache = true, injectJS = '' } = props;
  const { t } = useSprintfTranslation();
  const { bottom } = useCachedSafeAreaInsets();
  const isConnected = useIsConnected();
  const webView = useRef<WebViewHandle>(null);
  const [page, setPage] = useState({ progress: 0, canGoBack: false, canGoForward: false });
  // The action that waits for the user's answer. Its presence is also what makes the alert
  // visible, so clearing it closes the alert.
  const [leave, setLeave] = useState<() => void>();
  // Judged by the address the browser was opened with, so it does not change as the user moves
  // from page to page.
  const isOrder = asksBeforeLeaving(url);
  const isLogin = props.loginInitiator === 'generic';

  // Reads the ref when called, so the hooks can be given it before the page exists. A script sent
  // that early is dropped.
  const runInPage = (script: string) => webView.current?.injectJavaScript(script);
  const areCookiesReady = useSingleSignOn(url, !preserveCache);
  // Once it is there the page stays, since a moment offline must not cost what was filled in.
  const [isStarted, setStarted] = useState(false);
  // Set while rendering, which makes React render again at once. The check of isStarted is what
  // ends the repetition.
  if (isConnected && areCookiesReady && !isStarted) setStarted(true);
  const addressRules = useAddressRules(props, runInPage);
  const handleMessage = usePageMessages(runInPage);
  const reportLoadError = useBrowserTracking(props);
  const [showFailure] = useGenericErrorAlert({
    message: t(isConnected ? 'generic_error_occurred_try_again' : 'connection_error_no_internet'),
  });
  // Used in two places: in place of a page that has not started, and by the web view itself.
  // Before the start the ref is empty, and it is the returning connection that brings the page.
  const lostPage = <LostPage onTryAgain={() => webView.current?.reload()} />;
  useDisableSoftAvoid();
  // React calls a function passed to a state setter as an updater, so the action is wrapped in
  // another function. Passed bare, onConfirmed would run at once and its result would be stored.
  // The home button wraps closeModal for the same reason.
  useLeaveQuestion(isStarted && (isOrder || isLogin), (onConfirmed) => setLeave(() => onConfirmed));

  return (
    <View testID={TEST_IDS.global.inAppBrowserModalView} style={[styles.fill, { paddingBottom: bottom }]}>
      <StatusBar
        hidden={false}
        translucent={false}
        backgroundColor={COLORS.transparent}
        barStyle="dark-content"
      />
      <View style={styles.fill}>
        <PageProgressBar progress={page.progress} />
        {!isStarted && isConnected === false && lostPage}
        {isStarted && (
          <WebView
            ref={webView}
            // As the app has judged it. The phone may read the text itself as another site's.
            source={{ uri: parseUrl(url)?.href ?? url }}
            label={t('webview_page_label')}
            isPrivate={!preserveCache}
            userAgent={props.userAgent ?? getRequestHeaderPlatform()}
            injectedJavaScript={`${injectJS}; ${SCRIPT_TO_INJECT_CAMERA_PERMISSION_CHECK}`}
            shouldStartLoad={addressRules.shouldStartLoad}
            onProgress={({ progress, canGoBack, canGoForward }) =>
              setPage({ progress, canGoBack, canGoForward })
            }
            onNavigation={({ url: address, hasArrived, canGoBack, canGoForward }) => {
              // A navigation event is not read for progress here, so the last value is carried
              // over. The updater form takes it from the latest state and not from the render that
              // made this handler.
              setPage(({ progress }) => ({ progress, canGoBack, canGoForward }));
              addressRules.onNavigation(address, hasArrived);
            }}
            onLoadEnd={() => runInPage(SCRIPT_TO_INJECT_CAMERA_PERMISSION_CHECK)}
            lostPage={lostPage}
            onError={(description, isPageKept) => {
              // Each failure is reported, but the alert appears only when the page is kept.
              reportLoadError(description);
              if (isPageKept) showFailure();
            }}
            onMessage={handleMessage}
          />
        )}
      </View>
      {!props.hideToolBar && (
        <BrowserToolBar
          canGoBack={page.canGoBack}
          canGoForward={page.canGoForward}
          onBack={() => webView.current?.goBack()}
          onForward={() => webView.current?.goForward()}
          onHome={() => (isStarted && isOrder ? setLeave(() => closeModal) : closeModal())}
        />
      )}
      <InAppBrowserAlert
        visible={leave !== undefined}
        title={t(isOrder ? 'webview_dialog_booking_confirm_leave_title' : 'confirm_to_leave')}
        message={t(isOrder ? 'webview_dialog_booking_confirm_leave_message' : 'confirm_to_leave_reminder')}
        handleClose={() => setLeave(undefined)}
        handleExit={() => leave?.()}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  fill: { flex: 1, backgroundColor: COLORS.white },
});
