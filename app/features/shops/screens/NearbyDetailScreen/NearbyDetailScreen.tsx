/*
 * Lists the places of one nearby carousel as cards, for a location option that can be switched
 * with a picker. The carousel, the options and the starting index come in as route parameters; the
 * chosen value goes to useNearbyCards, and its result fills the list. While that result is
 * undefined only the picker is drawn, whereas an empty array brings up the empty view.
 */
import { useLogPageEvent } from '@tarvo/core/analytics/useTrackingHelper';
import { isIOS } from '@tarvo/core/device/platform';
import { convertToKDXParamPoiIds } from '@tarvo/core/domains/map/identifiers';
import type { NearbyItem } from '@tarvo/core/domains/shops/nearby/nearbyItems';
import type { ScreenProps } from '@tarvo/core/navigation/routes';
import { useTypedNavigation } from '@tarvo/core/navigation/useTypedNavigation';
import { useCarouselItemHandler } from '@tarvo/ui/hooks/useCarouselItemHandler';
import { useHeaderNavigationV2 } from '@tarvo/ui/hooks/useHeaderNavigationV2';
import { useLayout } from '@tarvo/ui/hooks/useLayout';
import { usePageContainerFloatingButtonLayout } from '@tarvo/ui/hooks/usePageContainerFloatingButtonLayout';
import { SortPicker } from '@tarvo/ui/molecules/SortPicker/SortPicker';
import { COLORS } from '@tarvo/ui/tokens/colors';
import { SPACINGS } from '@tarvo/ui/tokens/spacings';
import { useState } from 'react';
import { ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native';
import { ExploreNearbyEmptyView } from '../../components/ExploreNearbyEmptyView';
import {
  EXPLORE_NEARBY_ITEM_HEIGHT,
  EXPLORE_NEARBY_ITEM_WIDTH,
  ExploreNearbyItemView,
} from '../../components/ExploreNearbyItemView';
import { useNearbyCards } from './useNearbyCards';

export function NearbyDetailScreen({ route }: ScreenProps<'NearbyDetailScreen'>) {
  const navigation = useTypedNavigation();
  const { nearbyCarousel, options, defeaultOptionIndex } = route.params;
  // An index outside the options falls back to the first one. With no options at all this stays
  // undefined, which the hook accepts and answers with no cards.
  const [selected, setSelected] = useState(options[defeaultOptionIndex] ?? options[0]);
  // Also locks the card list: it cannot scroll while the picker is open.
  const [isPicking, setIsPicking] = useState(false);
  const cards = useNearbyCards(nearbyCarousel, selected?.value);
  const { onPress: followContentLink } = useCarouselItemHandler();
  const [contentStyle] = usePageContainerFloatingButtonLayout();
  const [pickerLayout, onPickerLayout] = useLayout();
  const { width } = useWindowDimensions();
  // Cards span the window less c20 on either side and keep the proportions of the standard card,
  // so one twice as wide becomes twice as high. It is a minimum, which leaves room for longer
  // content to grow.
  const minHeight = ((width - 2 * SPACINGS.c20) * EXPLORE_NEARBY_ITEM_HEIGHT) / EXPLORE_NEARBY_ITEM_WIDTH;

  useHeaderNavigationV2({ headerTitle: nearbyCarousel.title });
  useLogPageEvent({ pageName: 'shopDineFeastYourWayViewMore', firebase: { eventType: 'screen' } });

  // An item with content follows its link through the carousel handler, and that promise is not
  // awaited. An item without content is opened on the map by its externalId.
  function open({ contentfulItem, externalId = '' }: NearbyItem) {
    if (contentfulItem) void followContentLink(contentfulItem);
    else navigation.push('MapStack', { screen: 'MapScreen', params: convertToKDXParamPoiIds([externalId]) });
  }

  // On iOS the dropdown is moved left by half the difference between window and picker. With a
  // window of 400 and a picker of 200 that is -100, exactly the gap beside the centred picker, so
  // the dropdown starts at the window's edge. Before the first layout the picker's width counts as
  // 0. The index in each card's key keeps cards apart when an identifier occurs twice.
  return (
    <View style={styles.screen}>
      <View style={styles.picker} onLayout={onPickerLayout}>
        <SortPicker
          options={options}
          selectedValue={selected}
          isVisible={isPicking}
          toggleDropdown={() => setIsPicking(!isPicking)}
          onValueChange={(option) => setSelected(option)}
          setOfferPickerVisible={setIsPicking}
          dropdownStyle={isIOS() && { left: -(width - (pickerLayout?.width ?? 0)) / 2 }}
        />
      </View>
      {cards && (
        <ScrollView
          scrollEnabled={!isPicking}
          showsVerticalScrollIndicator={false}
          contentContainerStyle={contentStyle}
        >
          {cards.length === 0 && <ExploreNearbyEmptyView />}
          <View style={styles.cards}>
            {cards.map((card, index) => (
              <ExploreNearbyItemView
                key={`${card.identifier}/${index}`}
                item={card}
                itemOnPress={open}
                style={{ minHeight }}
              />
            ))}
          </View>
        </ScrollView>
      )}
    </View>
  );
}

/**
 * The zIndex lifts the picker, and with it the open dropdown, above the card list that is drawn
 * after it.
 */
const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: COLORS.qvxBackgroundGray },
  picker: { zIndex: 1, alignSelf: 'center', height: 30, marginVertical: SPACINGS.c20 },
  cards: { gap: SPACINGS.c20, padding: SPACINGS.c20, paddingTop: 0 },
});
