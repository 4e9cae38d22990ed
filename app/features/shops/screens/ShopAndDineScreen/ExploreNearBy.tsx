/*
 * Renders the nearby part of the shop and dine page: a heading, a row of location pills and rows
 * of place cards. Data and handlers come from useShopAndDineNearBy, whose render mode decides
 * which of its lists supplies the rows. During the first load, skeletons take the place of
 * heading, pills and cards. A parent can trigger a refresh through the ref.
 */
import { shopAndDineInitialLoadingAtom } from '@tarvo/core/domains/shops/nearby/nearbyAtoms';
import { useSprintfTranslation } from '@tarvo/core/language/useSprintfTranslation';
import { Typography } from '@tarvo/ui/atoms/Typography';
import { SkeletonPlaceholder } from '@tarvo/ui/molecules/SkeletonPlaceholder';
import { SPACINGS } from '@tarvo/ui/tokens/spacings';
import { useAtomValue } from 'jotai';
import { type Ref, useImperativeHandle } from 'react';
import { StyleSheet, View } from 'react-native';
import { ExploreNearbyEmptyView } from '../../components/ExploreNearbyEmptyView';
import {
  EXPLORE_NEARBY_ITEM_HEIGHT,
  EXPLORE_NEARBY_ITEM_WIDTH,
  ExploreNearbyItemView,
} from '../../components/ExploreNearbyItemView';
import { useShopAndDineNearBy } from '../../hooks/useShopAndDineNearBy';
import { NearbyOptionPills, NearbyOptionSkeletons } from './NearbyOptionPills';
import { MAX_CARDS, PoiSection } from './PoiSection';

/**
 * Placeholder items with distinct identifiers, made once at module level so that the same array is
 * used on each render.
 */
const SKELETON_CARDS = [0, 1, 2].map((position) => ({
  identifier: `__nearby_skeleton_${position}`,
  position,
}));

export interface ExploreNearByHandle {
  refresh(): Promise<void>;
}

export function ExploreNearBy({
  minHeight,
  onRefreshed,
  ref,
}: {
  minHeight?: number;
  onRefreshed?(): void;
  ref?: Ref<ExploreNearByHandle>;
}) {
  const { t } = useSprintfTranslation();
  const { near: isFirstLoad } = useAtomValue(shopAndDineInitialLoadingAtom);
  const nearby = useShopAndDineNearBy({ onRefreshed });
  // The first-load flag wins over the hook's own mode, so no real rows appear while the heading
  // and pills are still skeletons.
  const mode = isFirstLoad ? 'skeleton' : nearby.exploreNearbyRenderMode;
  // The skeleton mode maps to an empty list, so the row loop draws nothing and the placeholder
  // section stands alone.
  const rows = {
    skeleton: [],
    nearbyDefault: nearby.defaultSections,
    nearbyYourLocation: nearby.yourLocationPois,
    nearGate: nearby.poiSections,
  }[mode];

  // Without a dependency array the handle is rebuilt after each render, so refresh points to the
  // hook's latest function and not to one with old state.
  useImperativeHandle(ref, () => ({ refresh: nearby.nearbyContentRefreshed }));

  // Only nearGate shows the empty view when there are no rows; in the other two loaded modes the
  // heading and pills then stand alone. The more button needs more than MAX_CARDS items, so a row
  // with exactly that many has none, and nearbyDefault rows never get one. The row index in the
  // key separates rows that share an id.
  return (
    <View style={{ minHeight }}>
      <View style={styles.header}>
        <SkeletonPlaceholder isLoading={isFirstLoad} width={160} height={18}>
          <Typography role="heading" variant="header3">
            {t('shop_and_dine_index_near_header')}
          </Typography>
        </SkeletonPlaceholder>
      </View>
      {isFirstLoad ? (
        <NearbyOptionSkeletons />
      ) : (
        <NearbyOptionPills
          options={nearby.options}
          selectedValue={nearby.selectedNearbyOption.value}
          onSelect={nearby.handleLocationOptionSelected}
        />
      )}
      {mode === 'skeleton' && (
        <PoiSection
          items={SKELETON_CARDS}
          renderItem={(_, item) => <ExploreNearbyItemView item={item} isLoading style={styles.card} />}
        />
      )}
      {mode === 'nearGate' && rows.length === 0 && <ExploreNearbyEmptyView />}
      {rows.map((row, rowIndex) => (
        <PoiSection
          key={`${row.id}/${rowIndex}`}
          title={row.title}
          items={row.items}
          hasMore={mode !== 'nearbyDefault' && row.items.length > MAX_CARDS}
          moreButtonClick={() => nearby.moreButtonClicked(row)}
          renderItem={(index, item) => (
            <ExploreNearbyItemView
              item={item}
              itemOnPress={() => nearby.handleNearbyItemPress(index, item, row.id)}
              style={styles.card}
            />
          )}
        />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  header: { marginHorizontal: SPACINGS.c20, marginVertical: SPACINGS.c10 },
  card: { width: EXPLORE_NEARBY_ITEM_WIDTH, minHeight: EXPLORE_NEARBY_ITEM_HEIGHT },
});
