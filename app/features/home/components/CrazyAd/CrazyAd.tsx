/*
 * Connects the advertisement state to its modal: passes on the current advertisement, opens the
 * link behind it and logs the presses. The state itself stays with the hook whose result is passed
 * in as props, and dismissals are reported back to it with the user's choice about seeing the
 * advertisement again.
 */
import { useLogTap } from '@tarvo/core/analytics/useLogTap';
import { openDeeplinkIfNecessary, openExternalBrowser } from '@tarvo/core/links/openLinks';
import { useInAppBrowser } from '@tarvo/ui/organisms/InAppBrowserModal/useInAppBrowser';
import { CrazyAdViewModal } from './CrazyAdViewModal';
import type { useCrazyAd } from './useCrazyAd';

/** Advertisers' pages know the app by this name on both platforms. */
const USER_AGENT = 'tarvo@ios';

export function CrazyAd({
  visible,
  advertisement,
  onCrazyAdShow,
  onCrazyAdDismiss,
}: ReturnType<typeof useCrazyAd>) {
  const logTap = useLogTap();
  const openInAppBrowser = useInAppBrowser();
  if (!advertisement) return null;

  const { id, url, openUsingInAppBrowser } = advertisement;
  const dismiss = (dontShowAgain: boolean) => onCrazyAdDismiss(advertisement, dontShowAgain);

  // Dismisses before the first await, so the modal need not wait for the link. The address is
  // tried as a deep link first; if that isn't taken, the advertisement's flag chooses between the
  // in-app and the external browser. Without an address nothing happens.
  const openLink = async () => {
    if (!url) return;
    dismiss(false);
    if (await openDeeplinkIfNecessary(url)) return;
    if (openUsingInAppBrowser) openInAppBrowser({ url, userAgent: USER_AGENT });
    else await openExternalBrowser(url);
  };

  return (
    <CrazyAdViewModal
      key={id}
      visible={visible}
      advertisement={advertisement}
      onShow={onCrazyAdShow}
      onDismiss={dismiss}
      onImagePress={() => {
        void openLink();
        logTap('crazyAdImagePress', { adID: id });
      }}
      onExplorerButtonPress={(dontShowAgain) => {
        void openLink();
        dismiss(dontShowAgain);
        logTap('crazyAdExplore', { adID: id });
      }}
      onCloseButtonPress={(dontShowAgain) => {
        dismiss(dontShowAgain);
        logTap('crazyAdClose', { adID: id });
      }}
    />
  );
}
