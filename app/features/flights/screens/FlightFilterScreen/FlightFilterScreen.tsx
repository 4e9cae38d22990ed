/*
 * Shows the flight list's filter sections and edits a draft of the filter, which reaches the list
 * only through the button at the foot. The draft lives in usePendingFilter; a section receives its
 * codes from there and hands back a complete new array. Leaving by the header's back button skips
 * apply, so the edits stay out of the list. A counter in the screen's state tells the sections
 * that the draft was cleared, and two refs let a section be scrolled into place when its search
 * gets focus.
 */
import { CONFIG_IDS } from '@tarvo/core/domains/content/ids/configs';
import { useMetaContentfulConfigQuery } from '@tarvo/core/domains/content/queries/configs';
import { enabledFlightFilterSectionsAtom } from '@tarvo/core/domains/schedules/flights/filter/sectionAtoms';
import { useSprintfTranslation } from '@tarvo/core/language/useSprintfTranslation';
import type { ScreenProps } from '@tarvo/core/navigation/routes';
import { useTypedNavigation } from '@tarvo/core/navigation/useTypedNavigation';
import { PillButton } from '@tarvo/ui/atoms/PillButton';
import { useHeaderNavigationV2 } from '@tarvo/ui/hooks/useHeaderNavigationV2';
import { useLayout } from '@tarvo/ui/hooks/useLayout';
import { PageContainer } from '@tarvo/ui/templates/PageContainer';
import { PageWithFoot } from '@tarvo/ui/templates/PageWithFoot';
import { useAtomValue } from 'jotai';
import { useRef, useState } from 'react';
import { type ScrollView, useWindowDimensions, View } from 'react-native';
import { useFlightNavigation } from '../../hooks/useFlightNavigation';
import { ListSection } from './ListSection';
import { OperatingOnlySwitch } from './OperatingOnlySwitch';
import { TimeRangeSection } from './TimeRangeSection';
import { usePendingFilter } from './usePendingFilter';

/** What an open list leaves of the page, so that there is always a header to scroll the page by. */
const ROOM_AROUND_LIST = 186;

export function FlightFilterScreen({ route }: ScreenProps<'FlightFilterScreen'>) {
  const { t } = useSprintfTranslation();
  const navigation = useTypedNavigation();
  const { back } = useFlightNavigation();
  const sections = useAtomValue(enabledFlightFilterSectionsAtom);
  const pending = usePendingFilter();
  const [collapseSignal, setCollapseSignal] = useState(0);
  const [switchConfig] = useMetaContentfulConfigQuery(CONFIG_IDS.OPERATE_FLIGHT_TOGGLE_CONFIG);
  // A config that is absent or still loading counts as enabled; just an explicit false hides the
  // switch. It also goes away as soon as the draft no longer restricts the airlines.
  const hasSwitch = pending.hasAirlines && switchConfig?.json?.operateFlightToggleEnabled !== false;

  const page = useRef<ScrollView>(null);
  const content = useRef<View>(null);
  const [pageLayout, onPageLayout] = useLayout();
  const windowHeight = useWindowDimensions().height;
  // Before the first layout there is no measured height, so the window's stands in for it. With a
  // page of 700 and a foot padding of 100, an open list may take 700 - 186 - 100 = 414.
  const pageHeight = pageLayout?.height ?? windowHeight;

  useHeaderNavigationV2({
    headerTitle: t('flight_filter_screen_title'),
    headerLeftButtonType: 'back',
    onHeaderLeftButtonPress: () => back(),
    headerRightButtonText: t('flight_filter_screen_header_clear_button'),
    onHeaderRightButtonPress() {
      pending.clear();
      // A counter, unlike a flag, changes on a second clear too. It is part of the time section's
      // key, so that section is mounted afresh, closed and with its slider's initial values taken
      // from the cleared draft. The lists keep their keys and get the number as a prop.
      setCollapseSignal((signal) => signal + 1);
    },
  });

  // Measures against the content view and not the window, so y is a position inside the scrolled
  // content and does not depend on how far the page is scrolled already. Negative positions become
  // 0, and a missing view leaves the page where it is.
  function scrollToSection(section: View | null) {
    if (!content.current) return;
    section?.measureLayout(content.current, (_x, y) => page.current?.scrollTo({ y: Math.max(y, 0) }));
  }

  function showResults() {
    // A route without this parameter counts as having had the scan button, while an explicit false
    // is kept. The draft has to be applied before the screen is left.
    pending.apply(route.params?.shouldShowScanPassButton ?? true);
    navigation.goBack();
  }

  return (
    <PageWithFoot
      foot={
        <PillButton variant="primaryBlue" isCompact={false} isActiveOpacityDisabled onPress={showResults}>
          {t('flight_filter_screen_show_results_button')}
        </PillButton>
      }
    >
      {(room) => (
        <PageContainer
          ref={page}
          hasContentPadding={false}
          contentContainerStyle={room}
          onLayout={onPageLayout}
        >
          <View ref={content} collapsable={false}>
            {sections.map((section) =>
              section.filterKey === 'timeRange' ? (
                <TimeRangeSection
                  key={`timeRange-${collapseSignal}`}
                  title={t(section.titleTranslationKey)}
                  timeRange={pending.filter.timeRange}
                  onChange={(range) => pending.setCodes('timeRange', range)}
                />
              ) : (
                <ListSection
                  key={section.filterKey}
                  section={section}
                  codes={pending.filter[section.filterKey]}
                  header={
                    section.filterKey === 'airlines' &&
                    hasSwitch && (
                      <OperatingOnlySwitch
                        value={pending.isOperatingOnly}
                        onChange={pending.setIsOperatingOnly}
                      />
                    )
                  }
                  maxHeight={pageHeight - ROOM_AROUND_LIST - room.paddingBottom}
                  collapseSignal={collapseSignal}
                  onChange={(codes) => pending.setCodes(section.filterKey, codes)}
                  onSearchFocus={scrollToSection}
                />
              ),
            )}
          </View>
        </PageContainer>
      )}
    </PageWithFoot>
  );
}
