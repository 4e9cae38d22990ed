/*
 * Decides what a reward list shows: nothing, loading cards, an empty view with a way to the store,
 * or the cards passed as children. The choice follows from the state of the query and the caller's
 * `isEmpty`, and both coupon and gift lists go through it. Loading cards and real cards share one
 * scrolling column, so they sit in the same place.
 */
import { type OfferType, OfferTypes } from '@tarvo/core/domains/rewards/offerTypes';
import type { Question } from '@tarvo/core/http/question';
import { useSprintfTranslation } from '@tarvo/core/language/useSprintfTranslation';
import { useTypedNavigation } from '@tarvo/core/navigation/useTypedNavigation';
import { LoadingAnimation } from '@tarvo/ui/atoms/LoadingAnimation';
import { PillButton } from '@tarvo/ui/atoms/PillButton';
import { Answered } from '@tarvo/ui/molecules/Answered';
import { ImageContentView } from '@tarvo/ui/molecules/ImageContentView';
import { TEST_IDS } from '@tarvo/ui/testIds';
import { COLORS } from '@tarvo/ui/tokens/colors';
import { SPACINGS } from '@tarvo/ui/tokens/spacings';
import type { PropsWithChildren, ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

/**
 * Needs an entry for each offer type, because the empty view looks its kind up here without a
 * fallback.
 */
const EMPTY_VIEWS = {
  [OfferTypes.Coupon]: { image: 'icCouponNoResult/no_coupon_iOS', title: 'coupon_no_coupon_header' },
  [OfferTypes.Gift]: { image: 'icGiftNoResult/icGiftNoResult', title: 'my_rewards_gift_no_gift_msg' },
} as const;

/**
 * The two fields added to `Question` are needed together: `isPending` says there is no answer yet,
 * `fetchStatus` whether a request is under way.
 */
export interface RewardQuery extends Question {
  isPending: boolean;
  fetchStatus: string;
}

interface RewardListProps extends PropsWithChildren {
  kind: OfferType;
  query: RewardQuery;
  isEmpty: boolean;
}

/**
 * `styles` is defined further down the module. That works because it is read when `column` is
 * called during a render, by which time the module has been evaluated.
 */
const column = (cards: ReactNode) => <ScrollView contentContainerStyle={styles.column}>{cards}</ScrollView>;

/**
 * Built once when the module loads and reused by each list. The component may be declared below
 * since function declarations are hoisted.
 */
const LOADING_CARDS = [0, 1, 2].map((position) => <MyRewardLoadingCard key={position} />);

/** A column of cards, or what stands in for them. */
export function RewardList({ kind, query, isEmpty, children }: RewardListProps) {
  // The kind that is not shown has not been asked for. It is neither empty nor loading.
  if (query.isPending && query.fetchStatus === 'idle') return null;
  // `isLoading` is set from `isPending`, so a request that is waiting for the network also shows
  // the loading cards: it is pending, its fetch status is 'paused' and not 'idle', and it
  // therefore gets past the check above. `isEmpty` is true before an answer as well, which is why
  // it is consulted only inside `Answered`.
  return (
    <Answered by={[{ ...query, isLoading: query.isPending }]} loading={column(LOADING_CARDS)}>
      {isEmpty ? <MyRewardEmptyView kind={kind} /> : column(children)}
    </Answered>
  );
}

function MyRewardLoadingCard() {
  return (
    <View style={styles.loadingCard}>
      <LoadingAnimation size={60} />
    </View>
  );
}

/**
 * The button opens the store on the same kind that turned out empty, so a member without gifts
 * lands among gifts.
 */
function MyRewardEmptyView({ kind }: { kind: OfferType }) {
  const { t } = useSprintfTranslation();
  const navigation = useTypedNavigation();
  const { image, title } = EMPTY_VIEWS[kind];
  return (
    <View style={styles.empty}>
      <ImageContentView image={image} title={t(title)} titleVariant="button2" isCenterAligned />
      <PillButton
        variant="primaryBlue"
        onPress={() => navigation.navigate('RedeemScreen', { tabType: kind })}
        style={styles.redeem}
        testID={TEST_IDS.myRewardsPage.landingPage.REDEEM_BUTTON}
      >
        {t('me_page_redeem')}
      </PillButton>
    </View>
  );
}

const styles = StyleSheet.create({
  // The room at the end lets the last card scroll out from under the checkout button.
  column: {
    gap: SPACINGS.c20,
    paddingHorizontal: SPACINGS.c20,
    paddingTop: SPACINGS.c08,
    paddingBottom: 110,
  },
  loadingCard: {
    height: 167,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 8,
    backgroundColor: COLORS.navigationBar,
  },
  empty: {
    flex: 1,
    alignItems: 'center',
    paddingHorizontal: SPACINGS.c20,
    paddingTop: SPACINGS.c60,
  },
  redeem: { position: 'absolute', left: SPACINGS.c20, right: SPACINGS.c20, bottom: 58, height: 40 },
});
