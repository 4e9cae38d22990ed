/*
 * Handles the messages that a page posts to the app. The text is parsed as JSON; a camera request
 * is answered by running a script in the page, and another object is passed on as credentials only
 * if it comes from a single sign-on address. Failures end in the debug log.
 */
import { useAuth } from '@tarvo/core/auth/authContext';
import { isSingleSignOnUrl } from '@tarvo/core/browser/addresses';
import { getScriptToTriggerCameraInput } from '@tarvo/core/browser/cameraScripts';
import { debug } from '@tarvo/core/browser/debug';
import { openSystemSettings } from '@tarvo/core/device/openSystemSettings';
import { checkCameraPermission } from '@tarvo/core/device/permissionChecks';
import { useSprintfTranslation } from '@tarvo/core/language/useSprintfTranslation';
import { alerts } from '@tarvo/platform/alerts';
import { useRef } from 'react';

/** Gives the handler of what a page posts: a camera request, or else the member's credentials. */
export function usePageMessages(runInPage: (script: string) => void) {
  const { t } = useSprintfTranslation();
  const { updateCredentialsFromWebViewData } = useAuth();
  const wasCameraAsked = useRef(false);

  /** The chooser opens whatever the answer: it also offers the photo library. */
  async function answerCameraRequest(inputId: string) {
    const openChooser = () => runInPage(getScriptToTriggerCameraInput(inputId));
    // A check that fails counts as permission, so the page still gets its chooser.
    const mayUseCamera = await checkCameraPermission().catch(() => true);
    if (mayUseCamera || wasCameraAsked.current) return openChooser();

    // Set before the alert shows, so a second request without permission goes straight to the
    // chooser.
    wasCameraAsked.current = true;
    alerts.show({
      title: t('no_permission_description'),
      message: '',
      buttons: [
        { text: t('generic_cancel'), style: 'cancel', onPress: openChooser },
        {
          text: t('no_permission_go_to_settings_button'),
          onPress() {
            openSystemSettings();
            openChooser();
          },
        },
      ],
    });
  }

  async function handle(data: string, senderUrl: string) {
    // Empty data is not parsed and stops at the next check, as do values like `null` or `5`.
    // Malformed JSON throws, which rejects the promise and reaches the catch in the returned
    // handler.
    const message = data && JSON.parse(data);
    if (!message || typeof message !== 'object') return;
    if (message.action === 'REQUEST_CAMERA_PERMISSION') await answerCameraRequest(String(message.targetId));
    else if (isSingleSignOnUrl(senderUrl)) await updateCredentialsFromWebViewData(message);
  }

  return ({ data, url }: { data: string; url: string }) => {
    handle(data, url).catch((error) => debug('handleMessage error:', error));
  };
}
