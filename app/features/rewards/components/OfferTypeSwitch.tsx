/*
 * Lets the user switch between coupons and gifts by turning the two kinds into options of a
 * segmented control and passing on the value of the chosen one.
 */
import { type OfferType, OfferTypes } from '@tarvo/core/domains/rewards/offerTypes';
import { SegmentedControl } from '@tarvo/ui/molecules/SegmentedControl/SegmentedControl';

const SEGMENTED_TABS = [
  { label: 'my_rewards_coupon_tab', value: OfferTypes.Coupon },
  { label: 'my_rewards_gift_tab', value: OfferTypes.Gift },
];

interface OfferTypeSwitchProps {
  initialType: OfferType;
  testIDs: Record<OfferType, string>;
  /** Also called for the kind that is already chosen. */
  onChange(type: OfferType): void;
}

export function OfferTypeSwitch({ initialType, testIDs, onChange }: OfferTypeSwitchProps) {
  // Test ids come from the caller by kind, so they are joined to the fixed tabs here. The default
  // is then looked up in this same array, which makes it one of the very objects the control
  // receives.
  const options = SEGMENTED_TABS.map((tab) => ({ ...tab, testID: testIDs[tab.value] }));
  return (
    <SegmentedControl
      options={options}
      defaultValue={options.find(({ value }) => value === initialType)}
      onChange={({ value }) => onChange(value)}
    />
  );
}
