import { Browser } from './Browser';
import type { InAppBrowserModalProps } from './browserProps';
import { useEcouponNavigation } from './useEcouponNavigation';

/** A web page inside the app. It is the content of the modal window: see `useInAppBrowser`. */
export function InAppBrowserModal(props: InAppBrowserModalProps) {
  const { navigateToEcouponDestination } = useEcouponNavigation();
  return <Browser key={props.url} {...props} onEcouponLink={navigateToEcouponDestination} />;
}
