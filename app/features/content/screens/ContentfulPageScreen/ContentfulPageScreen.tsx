/*
 * Shows one Contentful page, chosen by the page id in the route. The record found for that id
 * feeds the header, the share message, the visit tracking and the body. While there is no record,
 * the screen keeps its header and shows a placeholder instead of the body.
 */
import { lookUp } from '@tarvo/core/analytics/lookUp';
import { AIRPORT_URL } from '@tarvo/core/domains/content/airportUrl';
import { PAGE_IDS } from '@tarvo/core/domains/content/ids/pages';
import { contentfulPagesAtom } from '@tarvo/core/domains/content/stores';
import { useContentfulPageData } from '@tarvo/core/domains/content/useContentfulPageData';
import { type Translate, useSprintfTranslation } from '@tarvo/core/language/useSprintfTranslation';
import type { ScreenProps } from '@tarvo/core/navigation/routes';
import { LoadingSpinner } from '@tarvo/ui/atoms/LoadingSpinner';
import { useBottomClearance } from '@tarvo/ui/hooks/useBottomClearance';
import { useHeaderNavigationV2 } from '@tarvo/ui/hooks/useHeaderNavigationV2';
import { MissingRecord } from '@tarvo/ui/molecules/MissingRecord';
import { ContentfulPageView } from '@tarvo/ui/organisms/ContentfulPageView/ContentfulPageView';
import { PageContainer } from '@tarvo/ui/templates/PageContainer';
import { TEST_IDS } from '@tarvo/ui/testIds';
import { usePageVisit } from './usePageVisit';

const { pageContainer, pageBackButton, pageShareButton } = TEST_IDS.contentfulPage;

/**
 * The page id is escaped because it goes into a query string: "a&b" becomes "a%26b" and stays one
 * parameter. The text for MORE_FLIGHT takes the link alone, while the generic one takes the title
 * first and then the link.
 */
function shareMessageOf(t: Translate, pageId: string, title: string) {
  const link = `${AIRPORT_URL}/apps/contentPage?pageId=${encodeURIComponent(pageId)}`;
  return pageId === PAGE_IDS.MORE_FLIGHT
    ? t('more_flights_share_message', link)
    : t('generic_contentful_share_message', title, link);
}

export function ContentfulPageScreen({ route }: ScreenProps<'ContentfulPageScreen'>) {
  const { pageId } = route.params;
  const { t } = useSprintfTranslation();
  const page = useContentfulPageData().findPageById(pageId);
  const paddingBottom = useBottomClearance();
  // A title in the route wins over the record's own, so a caller that passes one gets a filled
  // header before the record is there.
  const headerTitle = route.params.title ?? page?.title ?? '';

  // These hooks have to stay above the early return below, since React needs the same hooks in the
  // same order whether or not the page is found.
  usePageVisit(route, page);
  useHeaderNavigationV2({
    headerTitle,
    headerLeftButtonTestID: lookUp(pageBackButton, pageId),
    shareButtonShareMessage: page?.shareEnabled ? shareMessageOf(t, pageId, headerTitle) : undefined,
    shareButtonTestID: lookUp(pageShareButton, pageId),
  });

  if (!page)
    return (
      <PageContainer>
        <MissingRecord kept={contentfulPagesAtom} loading={<LoadingSpinner />} />
      </PageContainer>
    );

  return (
    <PageContainer
      testID={lookUp(pageContainer, pageId)}
      contentContainerStyle={{ paddingTop: 0, paddingBottom }}
    >
      <ContentfulPageView {...page} />
    </PageContainer>
  );
}
