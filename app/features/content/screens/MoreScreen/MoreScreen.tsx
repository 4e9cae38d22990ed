/*
 * Lays out the "more" menu: the sections from useMenuSections in their given order, then the tiles
 * of suggested apps, all in one scrolling page. The screen holds no rows of its own; it passes the
 * valet maintenance flag to the hook, sets the header and logs the page view.
 */
import { useLogPageEvent } from '@tarvo/core/analytics/useTrackingHelper';
import { useSprintfTranslation } from '@tarvo/core/language/useSprintfTranslation';
import type { ScreenProps } from '@tarvo/core/navigation/routes';
import { useBottomClearance } from '@tarvo/ui/hooks/useBottomClearance';
import { useHeaderNavigationV2 } from '@tarvo/ui/hooks/useHeaderNavigationV2';
import { PageContainer } from '@tarvo/ui/templates/PageContainer';
import { TEST_IDS } from '@tarvo/ui/testIds';
import { SPACINGS } from '@tarvo/ui/tokens/spacings';
import { StyleSheet, View } from 'react-native';
import { MoreTravelInformationView } from './MoreTravelInformationView';
import { OptionsSection } from './OptionsSection';
import { useMenuSections } from './useMenuSections';

const IDS = TEST_IDS.morePage;

export function MoreScreen({ route }: ScreenProps<'MoreScreen'>) {
  const { t } = useSprintfTranslation();
  // The route may be opened without params, in which case the flag is undefined.
  const sections = useMenuSections(route.params?.isValetParkingMaintenanceEnabled);
  const paddingBottom = useBottomClearance();
  useHeaderNavigationV2({
    headerTitle: t('more_menu_page_title'),
    headerLeftButtonTestID: IDS.MORE_HEADER_BACK_ICON,
  });
  useLogPageEvent({ pageName: 'more', firebase: { eventType: 'screen' } });

  // Only sections before the last get the closing line and the space under it: with three
  // sections, those are indexes 0 and 1. Section titles serve as keys, so two sections must not
  // share one.
  return (
    <View testID={IDS.MORE_LANDING_PAGE_PAGE_VIEW} style={styles.screen}>
      <PageContainer
        testID={IDS.MORE_LANDING_PAGE_SCROLL_VIEW}
        hasContentPadding={false}
        contentContainerStyle={[styles.list, { paddingBottom }]}
      >
        {sections.map((section, index) => (
          <OptionsSection
            key={section.sectionTitle}
            section={section}
            style={index < sections.length - 1 && styles.ruled}
          />
        ))}
        <MoreTravelInformationView />
      </PageContainer>
    </View>
  );
}

/**
 * MoreTravelInformationView subtracts this c18 side padding in its own width sum, so a change here
 * has to be made there as well.
 */
const styles = StyleSheet.create({
  screen: { flex: 1 },
  list: { paddingHorizontal: SPACINGS.c18, paddingTop: SPACINGS.c04 },
  ruled: { borderBottomWidth: 1, marginBottom: SPACINGS.c20 },
});
