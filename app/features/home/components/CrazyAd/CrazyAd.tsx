import type { ButtonName } from '@tarvo/core/analytics/buttons/buttonTable';
import { useTrackingHelper } from '@tarvo/core/analytics/useTrackingHelper';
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
  const { logButtonClick } = useTrackingHelper();
  const openInAppBrowser = useInAppBrowser();
  if (!advertisement) return null;

  const { id, url, openUsingInAppBrowser } = advertisement;
  const dismiss = (dontShowAgain: boolean) => onCrazyAdDismiss(advertisement, dontShowAgain);
  const logTap = (buttonName: ButtonName) =>
    logButtonClick({ buttonName, firebase: { eventType: 'tap', eventParams: { adID: id } } });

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
        logTap('crazyAdImagePress');
      }}
      onExplorerButtonPress={(dontShowAgain) => {
        void openLink();
        dismiss(dontShowAgain);
        logTap('crazyAdExplore');
      }}
      onCloseButtonPress={(dontShowAgain) => {
        dismiss(dontShowAgain);
        logTap('crazyAdClose');
      }}
    />
  );
}
