/*
 * Holds the choices made in the filter bar: kind, status tab, sort order per tab, and whether the
 * sort menu is open. The bar changes them through the returned handlers, while the screen reads
 * `segment`, `status` and `sortOf` to pick and order its lists. Any change of kind or tab goes
 * through `showStatus`, which also closes the menu.
 */
import { useLogItemTap, useLogTap } from '@tarvo/core/analytics/useLogTap';
import type { StatusType } from '@tarvo/core/domains/rewards/coupon';
import { type OfferType, OfferTypes } from '@tarvo/core/domains/rewards/offerTypes';
import { type SortPickOption, useMyRewardSortOptions } from '@tarvo/core/domains/rewards/rewardSorting';
import { useState } from 'react';

type SortChoices = Partial<Record<StatusType, SortPickOption>>;

/** Which list shows, and in what order. Sort choices last until the other kind is chosen. */
export function useRewardFilters(initialSegment: OfferType) {
  const { myRewardSortOptions } = useMyRewardSortOptions();
  const logTap = useLogTap();
  const logItemTap = useLogItemTap();
  const [segment, setSegment] = useState(initialSegment);
  const [switchKey, setSwitchKey] = useState(0);
  const [status, setStatus] = useState<StatusType>('active');
  const [choices, setChoices] = useState<SortChoices>({});
  const [isPickerOpen, setIsPickerOpen] = useState(false);
  // Coupons have their own sort options for each tab, gifts share one set: 'used' looks up 'used'
  // for coupons but 'gift' for gifts.
  const optionsOf = (tab: StatusType) => myRewardSortOptions[segment === OfferTypes.Coupon ? tab : 'gift'];

  function showStatus(tab: StatusType) {
    setStatus(tab);
    setIsPickerOpen(false);
  }

  // Choices are dropped on a change of kind because the other kind has different options. Choosing
  // the same kind again keeps them, but still returns to the 'active' tab.
  function showSegment(next: OfferType) {
    if (next !== segment) setChoices({});
    setSegment(next);
    showStatus('active');
  }

  return {
    segment,
    /** The segmented control holds its own choice, so a choice made elsewhere takes a new one. */
    switchKey,
    status,
    // Falls back to the first option of the tab. The picker's `selectedValue` has no such
    // fallback, so it stays undefined until the member picks, although the list is already sorted.
    sortOf: (tab: StatusType) => choices[tab] ?? optionsOf(tab)[0]?.value,
    handleSegmentedTabChange: showSegment,
    chooseSegment(next: OfferType) {
      showSegment(next);
      setSwitchKey((key) => key + 1);
    },
    handleStatusTabChange(tab: StatusType) {
      logTap('couponFilter', { type: tab });
      showStatus(tab);
    },
    picker: {
      options: optionsOf(status),
      selectedValue: optionsOf(status).find(({ value }) => value === choices[status]),
      isVisible: isPickerOpen,
      toggleDropdown: () => setIsPickerOpen(!isPickerOpen),
      setOfferPickerVisible: setIsPickerOpen,
      // Stored under the current tab: a choice made on 'active' leaves the order on 'used' as it
      // was.
      onValueChange({ value: sorting }: { value: SortPickOption; label: string }) {
        logItemTap('couponListSortPick', { sorting });
        setChoices({ ...choices, [status]: sorting });
      },
    },
  };
}

export type RewardFilters = ReturnType<typeof useRewardFilters>;
