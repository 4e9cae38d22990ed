/*
 * Pages through the notices one full width at a time. useSelfScrolling supplies the pager props
 * and a stop function, which a press on a notice calls.
 */
import { SnapList } from '@tarvo/ui/molecules/SnapList';
import { SPACINGS } from '@tarvo/ui/tokens/spacings';
import { StyleSheet, View } from 'react-native';
import { useSelfScrolling } from '../../hooks/useSelfScrolling';
import { TrackedFlightInfoBanner, type TrackedFlightInfoBannerItem } from './TrackedFlightInfoBanner';

interface BannerCarouselProps {
  bannerItems: TrackedFlightInfoBannerItem[];
  /**
   * Serves as both page width and snap interval, so that each page comes to rest flush.
   */
  width: number;
  autoScrollInterval?: number;
  testID?: string;
}

/** All pages are laid out in one row, which stretches each to the height of the tallest. */
export function TrackedFlightInfoBannerCarousel({
  bannerItems,
  width,
  autoScrollInterval,
  testID,
}: BannerCarouselProps) {
  const [pagerProps, stop] = useSelfScrolling(bannerItems.length, autoScrollInterval);

  function follow(item: TrackedFlightInfoBannerItem) {
    // Comes before the handler, so the pager is already at rest when that opens something else.
    stop();
    item.onPress?.();
  }

  // The handler is wrapped only where the item has one; otherwise notices that lead nowhere would
  // get a chevron too.
  return (
    <SnapList
      {...pagerProps}
      data={bannerItems}
      interval={width}
      renderItem={({ item }) => (
        <View style={[styles.page, { width }]}>
          <TrackedFlightInfoBanner
            iconURL={item.iconURL}
            message={item.message}
            onPress={item.onPress && (() => follow(item))}
          />
        </View>
      )}
      testID={testID}
    />
  );
}

const styles = StyleSheet.create({ page: { paddingTop: SPACINGS.c12, paddingHorizontal: SPACINGS.c16 } });
