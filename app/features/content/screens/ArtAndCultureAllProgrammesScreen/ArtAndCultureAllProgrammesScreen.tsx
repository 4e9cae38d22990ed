/*
 * Shows the full list of art and culture programmes in one scrolling column and opens the detail
 * screen for the one pressed. The items arrive through the route parameters from
 * ArtAndCultureScreen, so nothing is fetched here.
 */
import type { ArtAndCultureItem } from '@tarvo/api/records';
import { useLogPageEvent } from '@tarvo/core/analytics/useTrackingHelper';
import { useSprintfTranslation } from '@tarvo/core/language/useSprintfTranslation';
import type { ScreenProps } from '@tarvo/core/navigation/routes';
import { useBottomClearance } from '@tarvo/ui/hooks/useBottomClearance';
import { useHeaderNavigationV2 } from '@tarvo/ui/hooks/useHeaderNavigationV2';
import { PageContainer } from '@tarvo/ui/templates/PageContainer';
import { SPACINGS } from '@tarvo/ui/tokens/spacings';
import { StyleSheet } from 'react-native';
import { ArtAndCultureItemView } from '../../components/ArtAndCultureItemView';

export function ArtAndCultureAllProgrammesScreen({ route }: ScreenProps<'ArtAndCultureAllProgrammesScreen'>) {
  const { t } = useSprintfTranslation();
  const paddingBottom = useBottomClearance();
  const navigation = useHeaderNavigationV2({ headerTitle: t('art_culture_all_programme_header') });
  useLogPageEvent({ pageName: 'moreArtAndCultureViewMore', firebase: { eventType: 'screen' } });

  // Goes through GeneralStack with a nested screen name, so the item travels in the inner params.
  // The tracking name makes the detail screen's page event tell this list apart from the landing
  // page.
  const open = (item: ArtAndCultureItem) =>
    navigation.navigate('GeneralStack', {
      screen: 'ArtAndCultureDetailScreen',
      params: { item, pageTrackingName: 'moreArtAndCultureViewMoreDetail' },
    });

  // uniqueId serves as the React key, so it must differ between the items passed in.
  return (
    <PageContainer
      showsVerticalScrollIndicator={false}
      contentContainerStyle={[styles.list, { paddingBottom }]}
    >
      {route.params.items.map((item) => (
        <ArtAndCultureItemView
          key={item.uniqueId}
          item={item}
          itemOnPress={open}
          imageStyle={styles.picture}
        />
      ))}
    </PageContainer>
  );
}

/**
 * Only the picture height is fixed here.
 */
const styles = StyleSheet.create({ list: { gap: SPACINGS.c20 }, picture: { height: 194 } });
