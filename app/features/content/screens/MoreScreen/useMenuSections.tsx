/*
 * Builds the menu's sections for the current language. Each fixed row that remains after the valet
 * filter becomes a menu row with a translated title and a press handler. The configured rows whose
 * section id matches are then handed to withConfiguredRows together with the fixed ones. Links
 * from the configuration, including the flight token's, go through the same followLink.
 */
import { useLogTap } from '@tarvo/core/analytics/useLogTap';
import { initConfigAtom } from '@tarvo/core/domains/content/config/initConfigAtom';
import { withConfiguredRows } from '@tarvo/core/domains/content/moreMenu';
import { useLanguage } from '@tarvo/core/language/useLanguage';
import { useSprintfTranslation } from '@tarvo/core/language/useSprintfTranslation';
import { logUserAction } from '@tarvo/core/logging/crashLog';
import { useTypedNavigation } from '@tarvo/core/navigation/useTypedNavigation';
import { normalizeImageURL } from '@tarvo/core/text/urls';
import { IMAGES } from '@tarvo/ui/assets/images';
import { useContentfulQuickLinkItem } from '@tarvo/ui/hooks/useContentfulQuickLinkItem';
import { useModal } from '@tarvo/ui/providers/modal/modalContext';
import { useAtomValue } from 'jotai';
import { ZUMOWifiConnectModal } from '../../components/ZUMOWifiConnectModal/ZUMOWifiConnectModal';
import { FIXED_SECTIONS, type FixedRow, VALET_ROW } from './fixedSections';
import type { MenuRow, MenuSection } from './OptionsSection';

/** The fixed rows, with those of the remote configuration among them. */
export function useMenuSections(isValetHidden = false): MenuSection[] {
  const { t } = useSprintfTranslation();
  const language = useLanguage();
  const navigation = useTypedNavigation();
  const { openModal } = useModal();
  const logTap = useLogTap();
  const { onPress: followLink } = useContentfulQuickLinkItem();
  const { burgerMenuConfig, flightToken } = useAtomValue(initConfigAtom);

  const openFlightToken = () => followLink(flightToken?.externalLink?.[language]);
  const openWifiSetUp = () =>
    openModal(<ZUMOWifiConnectModal />, { title: t('wifi_connect_introduction_title') });

  // The translated title serves twice: as the row's text and as an argument to open, so a row can
  // pass it on when it navigates.
  function toRow({ titleKey, icon, testID, label, trackingName, open }: FixedRow): MenuRow {
    const title = t(titleKey);
    function onPress() {
      // The two logs are independent, and both come before open, so a press is recorded before the
      // row's action starts.
      if (label) logUserAction(`Pressed "${label}" button`, 'MoreScreen');
      if (trackingName) logTap(trackingName);
      open?.({ navigation, title, openFlightToken, openWifiSetUp });
    }
    // A row without open gets no handler at all, so pressing it logs nothing even if it has a
    // label or trackingName.
    return { title, iconSrc: IMAGES[icon](), testID, onPress: open && onPress };
  }

  // Position stays beside the row rather than in it, for withConfiguredRows to use. A language
  // without configuration yields an empty list.
  const configuredRowsOf = (id: string) =>
    (burgerMenuConfig?.[language] ?? [])
      .filter(({ sectionId }) => sectionId === id)
      .map(({ position, title, iconUrl, linkRedirection }) => ({
        position,
        row: {
          title,
          iconSrc: { uri: normalizeImageURL(iconUrl) },
          onPress: linkRedirection && (() => followLink(linkRedirection)),
        },
      }));

  // VALET_ROW is recognised by object identity, so the filter must run before toRow, which returns
  // new objects.
  return FIXED_SECTIONS.map(({ id, titleKey, rows }) => ({
    sectionTitle: t(titleKey),
    sections: withConfiguredRows<MenuRow>(
      rows.filter((row) => row !== VALET_ROW || !isValetHidden).map(toRow),
      configuredRowsOf(id),
    ),
  }));
}
