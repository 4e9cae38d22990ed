/*
 * Reduces the two update flags to one urgency and shows the alert that belongs to it. An effect
 * does so when the urgency or the translation changes, and a foreground listener does so at each
 * return, both through the same function. A shared set of the kinds on screen keeps that function
 * from stacking the same alert, and a press on a button takes the kind out again.
 */
import { APP_UPDATE_AND_MAINTENANCE_TYPE_MAPPING } from '@tarvo/core/analytics/labels/dialogs';
import { useLogTap } from '@tarvo/core/analytics/useLogTap';
import { isIOS } from '@tarvo/core/device/platform';
import { useOnForeground } from '@tarvo/core/device/useAppState';
import { useSprintfTranslation } from '@tarvo/core/language/useSprintfTranslation';
import { ANDROID_PLAY_STORE_LINK, IOS_APP_STORE_LINK } from '@tarvo/core/links/linkSettings';
import { openExternalBrowser } from '@tarvo/core/links/openLinks';
import { alerts } from '@tarvo/platform/alerts';
import type { AlertButton } from '@tarvo/platform/alerts/types';
import { useEffect, useEffectEvent, useRef } from 'react';

const UPDATES = {
  forced: { title: 'update_popup_title_forced', type: APP_UPDATE_AND_MAINTENANCE_TYPE_MAPPING.HARD_UPDATE },
  suggested: {
    title: 'update_popup_title_suggestion',
    type: APP_UPDATE_AND_MAINTENANCE_TYPE_MAPPING.SOFT_UPDATE,
  },
} as const;

type Urgency = keyof typeof UPDATES;

/** Asks for an update when one is due, and again at each return to the foreground. */
export function useUpdateAlerts(due: { isUpdateForced: boolean; isUpdateSuggested: boolean }) {
  const { t } = useSprintfTranslation();
  const logTap = useLogTap();
  const onScreen = useRef(new Set<Urgency>());
  // False when nothing is due. With both flags set it is 'forced', so the alert that cannot be
  // skipped wins.
  const urgency = (due.isUpdateForced && 'forced') || (due.isUpdateSuggested && 'suggested');

  function showAlert(kind: Urgency, translate: typeof t) {
    // Each kind is tracked by itself, so a forced alert can still appear while a suggested one is
    // open.
    if (onScreen.current.has(kind)) return;
    onScreen.current.add(kind);
    const { title, type } = UPDATES[kind];

    const skip: AlertButton = {
      text: translate('update_popup_button_skip'),
      onPress() {
        logTap('appUpdateCancel');
        onScreen.current.delete(kind);
      },
    };
    const update: AlertButton = {
      text: translate('update_popup_button_update'),
      style: 'default',
      onPress() {
        logTap('appUpdateAndMaintenance', { type });
        // Taken out before the store opens, so that a return from there without the update finds
        // the kind free and asks again.
        onScreen.current.delete(kind);
        void openExternalBrowser(isIOS() ? IOS_APP_STORE_LINK : ANDROID_PLAY_STORE_LINK);
      },
    };
    alerts.show({
      title: translate(title),
      message: translate('update_popup_description'),
      buttons: kind === 'forced' ? [update] : [skip, update],
    });
  }

  // showAlert is a new function at each render. As an effect event it stays out of the
  // dependencies, and the effect reruns only for another urgency or t.
  const onDue = useEffectEvent(showAlert);
  useEffect(() => {
    if (urgency) onDue(urgency, t);
  }, [urgency, t]);
  useOnForeground(() => urgency && showAlert(urgency, t));
}
