/*
 * Shows an address as a link with the address itself as its text. A tap is logged and then opened,
 * and a failure to open brings up an alert.
 */
import type { ButtonName } from '@tarvo/core/analytics/buttons/buttonTable';
import { useLogTap } from '@tarvo/core/analytics/useLogTap';
import { useSprintfTranslation } from '@tarvo/core/language/useSprintfTranslation';
import { openDeeplinkIfNecessary } from '@tarvo/core/links/openLinks';
import { useAlerts } from '@tarvo/core/navigation/useAlerts';
import { urlOpener } from '@tarvo/platform/urlOpener';
import { LinkText } from '../atoms/LinkText';

async function openAddress(url: string) {
  // The deep link handler goes first; the platform's opener gets the URL only if that resolves to
  // a falsy value.
  if (!(await openDeeplinkIfNecessary(url))) await urlOpener.open(url);
}

export function TrackedUrlLink({ url, trackEventName }: { url: string; trackEventName: ButtonName }) {
  const { t } = useSprintfTranslation();
  const alerts = useAlerts();
  const logTap = useLogTap();

  function open() {
    logTap(trackEventName, { link: url });
    // Not awaited, so the press handler returns at once. The catch covers both ways of opening,
    // whose rejections would otherwise go unhandled.
    openAddress(url).catch((error) => {
      console.warn('Failed to open the URL:', error);
      alerts.show({ title: t('link_open_failed') });
    });
  }

  return (
    <LinkText variant="small3" onPress={open}>
      {url}
    </LinkText>
  );
}
