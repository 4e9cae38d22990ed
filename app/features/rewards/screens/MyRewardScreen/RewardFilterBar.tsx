/*
 * Draws the controls above the reward lists: the switch between coupons and gifts, the status
 * tabs, the time of the last update and the sort picker. It keeps no state; the current choices
 * come in through `filters` and changes go back through its handlers.
 */
import { formatDate } from '@tarvo/core/dates/namedFormats';
import { isIOS } from '@tarvo/core/device/platform';
import { OfferTypes } from '@tarvo/core/domains/rewards/offerTypes';
import { useSprintfTranslation } from '@tarvo/core/language/useSprintfTranslation';
import { Typography } from '@tarvo/ui/atoms/Typography';
import { SortPicker } from '@tarvo/ui/molecules/SortPicker/SortPicker';
import { UnderlineTabBar } from '@tarvo/ui/molecules/UnderlineTabBar';
import { TEST_IDS } from '@tarvo/ui/testIds';
import { SPACINGS } from '@tarvo/ui/tokens/spacings';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { OfferTypeSwitch } from '../../components/OfferTypeSwitch';
import type { RewardFilters } from './useRewardFilters';

const IDS = TEST_IDS.myRewardsPage;

/**
 * Also the source of the lists on the reward screen, which mounts one coupon list and one gift
 * list per entry. `as const` keeps each `value` a literal, so the entries fit the status type used
 * by the filters and the gift queries.
 */
export const STATUS_TABS = [
  { label: 'coupon_status_active', value: 'active', testID: IDS.filterBar.ACTIVE },
  { label: 'coupon_status_used', value: 'used', testID: IDS.filterBar.USED },
  { label: 'coupon_status_expired', value: 'expired', testID: IDS.filterBar.EXPIRED },
] as const;

interface RewardFilterBarProps {
  filters: RewardFilters;
  /** 0 until then. */
  couponsLoadedAt: number;
  /**
   * True once the gift lists of all statuses have answered, not just the one on show.
   */
  areGiftsLoaded: boolean;
}

export function RewardFilterBar({ filters, couponsLoadedAt, areGiftsLoaded }: RewardFilterBarProps) {
  const { t } = useSprintfTranslation();
  const { width } = useWindowDimensions();

  // Gives an empty string while the shown kind has not loaded, for instance when `couponsLoadedAt`
  // is 0, so no meaningless date appears.
  function getUpdateDateString() {
    // The line break puts the date below its label. The date is formatted in 'en' whatever the
    // app's language; only the text around it is translated.
    const line = (time: number) =>
      `\n${t('generic_date_time_vmt', formatDate(time, 'couponLateUpdatedTime', 'en'))}`;
    if (filters.segment === OfferTypes.Gift)
      return areGiftsLoaded ? t('gift_last_updated', line(Date.now())) : '';
    return couponsLoadedAt ? t('coupon_last_updated', line(couponsLoadedAt)) : '';
  }

  // `OfferTypeSwitch` takes `segment` as an initial value, so a new `switchKey` remounts it when
  // the kind was set from outside. The picker's text is capped at a share of the window, 125 at a
  // width of 400, which leaves the rest of the row to the update text.
  return (
    <View style={styles.bar}>
      <OfferTypeSwitch
        key={filters.switchKey}
        initialType={filters.segment}
        testIDs={IDS.filterBar}
        onChange={filters.handleSegmentedTabChange}
      />
      <UnderlineTabBar
        tabItems={STATUS_TABS}
        selectedTab={STATUS_TABS.find(({ value }) => value === filters.status)}
        hasAnimation={false}
        onChange={(tab) => tab && filters.handleStatusTabChange(tab.value)}
      />
      <View style={styles.row}>
        <Typography variant="small1" style={styles.updated} testID={IDS.landingPage.lastUpdateInfoText}>
          {getUpdateDateString()}
        </Typography>
        <SortPicker
          {...filters.picker}
          maxTextWidth={width / 3.2}
          dropdownStyle={isIOS() && styles.iosMenu}
        />
      </View>
    </View>
  );
}

/**
 * The lists come after the bar in the tree and would be painted over it; `zIndex` lifts the bar,
 * and with it the open sort menu. On iOS the menu is moved right by the same amount as the bar's
 * side padding.
 */
const styles = StyleSheet.create({
  bar: {
    zIndex: 1,
    gap: SPACINGS.c10,
    paddingHorizontal: SPACINGS.c20,
    paddingTop: SPACINGS.c16,
    paddingBottom: SPACINGS.c08,
  },
  row: { minHeight: 36, flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  updated: { flexShrink: 1 },
  iosMenu: { right: -SPACINGS.c20 },
});
