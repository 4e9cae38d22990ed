/*
 * Shows a gift's provider and title as two fact rows in a shadowed card, whose title part is given
 * no text and serves as a yellow strip along the top.
 */
import { TitleShadowView } from '@tarvo/ui/molecules/TitleShadowView';
import { COLORS } from '@tarvo/ui/tokens/colors';
import { StyleSheet } from 'react-native';
import { FactRows } from './FactRows';

export function GiftInfoView({
  providerDescription,
  giftTitle,
}: {
  providerDescription: string;
  giftTitle: string;
}) {
  return (
    <TitleShadowView
      titleBackgroundColor={COLORS.yellow}
      titleStyle={styles.edge}
      shadowOpacity={0.2}
      shadowRadius={2}
    >
      <FactRows
        facts={[
          ['my_rewards_gift_verify_provider', providerDescription],
          ['my_rewards_gift_verify_gift', giftTitle],
        ]}
      />
    </TitleShadowView>
  );
}

/**
 * Zero minimum height and vertical padding let the strip be just 10 high.
 */
const styles = StyleSheet.create({ edge: { height: 10, minHeight: 0, paddingVertical: 0 } });
