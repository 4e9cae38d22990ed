import { useMetaContentfulLuggoConfigQuery } from '@tarvo/core/domains/content/queries/configs';
import { openExternalBrowserAfterDismiss } from '@tarvo/core/links/openLinks';

/** For the buttons of a sheet. Neither does anything until the addresses have loaded. */
export function useLuggoHelpLinks() {
  const [config, query] = useMetaContentfulLuggoConfigQuery();
  const open = (url?: string | null) => {
    if (url) openExternalBrowserAfterDismiss(url);
  };
  return {
    isLoading: query.isLoading,
    openUserGuide: () => open(config?.json?.luggoUserGuide),
    openFAQ: () => open(config?.json?.luggoFAQ),
  };
}
