/*
 * Shows a single row that opens the contact website. The address is taken from the Contentful page
 * with the contact id when the row is pressed, so the row and its translated title show even while
 * that page is not found.
 */
import { PAGE_IDS } from '@tarvo/core/domains/content/ids/pages';
import { useContentfulPageData } from '@tarvo/core/domains/content/useContentfulPageData';
import { useSprintfTranslation } from '@tarvo/core/language/useSprintfTranslation';
import { openWebsite } from '@tarvo/core/links/openLinks';
import { logUserAction } from '@tarvo/core/logging/crashLog';
import { useHeaderNavigationV2 } from '@tarvo/ui/hooks/useHeaderNavigationV2';
import { PageContainer } from '@tarvo/ui/templates/PageContainer';
import { ContactUsItem } from './ContactUsItem';

export function ContactUsScreen() {
  const { t } = useSprintfTranslation();
  const page = useContentfulPageData().findPageById(PAGE_IDS.CONTACT_US);
  const title = t('more_menu_item_contact_us');
  useHeaderNavigationV2({
    headerTitle: title,
    shareButtonShareMessage: page?.shareEnabled ? t('share.message', title) : undefined,
  });

  // Takes the first quick-links section and the first external link in it; later sections are not
  // tried. If either is absent, openWebsite still gets called, with undefined.
  async function openContactSite() {
    logUserAction('Pressed "Contact Us" button', 'ContactUsScreen');
    const section = page?.sections?.find(({ contentType }) => contentType === 'quick-links-section');
    const url = section?.links?.find(({ contentType }) => contentType === 'external-link')?.url;
    await openWebsite(url);
  }

  return (
    <PageContainer>
      <ContactUsItem icon="icWebsite/icWebsite" text={title} onPress={openContactSite} />
    </PageContainer>
  );
}
