/*
 * Shows one art and culture programme: picture, bookmark and share actions, facts, gallery and
 * description. The item comes whole from the route parameters and is split among the child views,
 * while the bookmark state comes from useArtBookmark. Presses on the actions, the facts and the
 * gallery are noted through logPress. Paths of pictures and of the shared page go through
 * onAirportSite before use.
 */
import type { ArtAndCultureMedia } from '@tarvo/api/records';
import { toLogPageName } from '@tarvo/core/analytics/eventNames';
import { useLogPageEvent } from '@tarvo/core/analytics/useTrackingHelper';
import { onAirportSite } from '@tarvo/core/domains/content/airportUrl';
import { useSprintfTranslation } from '@tarvo/core/language/useSprintfTranslation';
import type { ScreenProps } from '@tarvo/core/navigation/routes';
import { cardPicture } from '@tarvo/ui/assets/cardPicture';
import { ImageWithFallback } from '@tarvo/ui/atoms/ImageWithFallback';
import { useBottomClearance } from '@tarvo/ui/hooks/useBottomClearance';
import { useHeaderNavigationV2 } from '@tarvo/ui/hooks/useHeaderNavigationV2';
import { ActionBar } from '@tarvo/ui/molecules/ActionBar';
import { PageContainer } from '@tarvo/ui/templates/PageContainer';
import { TEST_IDS } from '@tarvo/ui/testIds';
import { SPACINGS } from '@tarvo/ui/tokens/spacings';
import { StyleSheet, View } from 'react-native';
import { ArtAndCultureGalleryView } from './ArtAndCultureGalleryView';
import { logPress } from './logPress';
import { ProgrammeDescription } from './ProgrammeDescription';
import { ProgrammeFacts } from './ProgrammeFacts';
import { useArtBookmark } from './useArtBookmark';

const IDS = TEST_IDS.artAndCulturePage.artAndCultureDetailPage;

export function ArtAndCultureDetailScreen({ route }: ScreenProps<'ArtAndCultureDetailScreen'>) {
  const { item, pageTrackingName } = route.params;
  // A missing multimedia becomes an empty list, so the gallery and openGallery can map it without
  // a check.
  const { title, listViewImg, multimedia = [] } = item;
  const { t } = useSprintfTranslation();
  const [isBookmarked, toggleBookmark] = useArtBookmark(item.uniqueId);
  const paddingBottom = useBottomClearance();
  const navigation = useHeaderNavigationV2({
    headerTitle: title,
    headerLeftButtonTestID: IDS.ART_AND_CULTURE_DETAIL_PAGE_BACK_ICON,
  });
  // The caller's tracking name decides which page name is logged; when toLogPageName yields none,
  // the landing page's usual detail name is not used but 'moreArtAndCultureViewMoreDetail'.
  useLogPageEvent({
    pageName: toLogPageName(pageTrackingName) ?? 'moreArtAndCultureViewMoreDetail',
    firebase: { eventType: 'screen', eventParams: { title } },
  });

  // Opens the image browser at the tapped picture. The urls are mapped from multimedia without
  // filtering, so positions match: a tap on the third thumbnail passes index 2, and urls[2] is
  // that same picture. Dropping entries here would shift the index.
  function openGallery(entry: ArtAndCultureMedia, index: number) {
    logPress(`gallery item: ${index} (${entry.image})`);
    navigation.push('ImagesBroswerScreen', {
      urls: multimedia.map(({ image }) => onAirportSite(image)),
      index,
    });
  }

  // The list image is converted only when there is one, so cardPicture receives the missing value
  // itself and not a URL built from nothing. An absent description is passed on as an empty
  // string. The bookmark icon follows isBookmarked, so it changes when the bookmark data does and
  // not at the moment of the press.
  return (
    <PageContainer
      testID={IDS.ART_AND_CULTURE_DETAIL_PAGE_VIEW}
      hasContentPadding={false}
      contentContainerStyle={{ paddingBottom }}
    >
      <ImageWithFallback
        source={cardPicture(listViewImg && onAirportSite(listViewImg))}
        isShowFallback={false}
        style={styles.picture}
      />
      <View style={styles.actions}>
        <ActionBar
          bookmarkSrc={isBookmarked ? 'icBookmarked/icBookmarked' : 'icBookmark/icBookmark'}
          bookmarkClicked={toggleBookmark}
          bookmarkTestID={IDS.ART_AND_CULTURE_DETAIL_BOOKMARK_ICON}
          shareMessage={t('art_culture_event_share_message', title, onAirportSite(item.friendlyUrl))}
          onShareButtonPress={() => logPress('share button')}
          shareTestID={IDS.ART_AND_CULTURE_DETAIL_SHARE_ICON}
        />
      </View>
      <ProgrammeFacts item={item} />
      <ArtAndCultureGalleryView
        title={t('art_culture_gallery_header')}
        items={multimedia}
        galleryItemOnPress={openGallery}
        style={styles.gallery}
      />
      <ProgrammeDescription html={item.desc ?? ''} />
    </PageContainer>
  );
}

/**
 * The gallery's side margin of 14 matches the one in ProgrammeFacts, which keeps the two blocks
 * aligned.
 */
const styles = StyleSheet.create({
  picture: { width: '100%', height: 140 },
  actions: { paddingVertical: SPACINGS.c06 },
  gallery: { marginVertical: SPACINGS.c30, marginHorizontal: 14 },
});
