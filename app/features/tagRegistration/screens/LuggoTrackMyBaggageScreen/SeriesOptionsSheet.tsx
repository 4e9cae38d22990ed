/*
 * Offers help from the header's options button: the FAQ, the contact page, or cancel. The parent
 * owns the visibility, and each button closes the sheet by dismissOnPress, the cancel button doing
 * nothing else.
 */
import { PAGE_IDS } from '@tarvo/core/domains/content/ids/pages';
import { useSprintfTranslation } from '@tarvo/core/language/useSprintfTranslation';
import { useTypedNavigation } from '@tarvo/core/navigation/useTypedNavigation';
import { CustomBottomSheetModal } from '@tarvo/ui/organisms/CustomBottomSheetModal';
import { useLuggoHelpLinks } from '../../hooks/useLuggoHelpLinks';
import type { SheetProps } from '../../hooks/useSheets';

export function SeriesOptionsSheet(sheet: SheetProps) {
  const { t } = useSprintfTranslation();
  const navigation = useTypedNavigation();
  const { openFAQ } = useLuggoHelpLinks();
  // Used for the button and passed on as the page's title, so that both read the same.
  const title = t('more_menu_item_contact_us');
  return (
    <CustomBottomSheetModal
      {...sheet}
      label={t('control_more_options')}
      buttons={[
        { children: t('track_my_baggage_more_action_faq'), dismissOnPress: true, onPress: openFAQ },
        {
          children: title,
          dismissOnPress: true,
          // The contact page is content looked up by its id, so the general page screen can show
          // it.
          onPress: () => navigation.navigate('ContentfulPageScreen', { title, pageId: PAGE_IDS.CONTACT_US }),
        },
        { children: t('generic_cancel'), dismissOnPress: true, variant: 'secondaryWhite' },
      ]}
    />
  );
}
