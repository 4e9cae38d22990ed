/*
 * Draws the white card on bonus rewards: what was spent, a progress bar, what is still to be
 * spent, and the reward that follows. The values come from the member's progress record and may be
 * missing, in which case the texts show a dash and the bar is empty. One loading flag turns the
 * four value lines into skeletons together, while the heading and the link to the calculator stay
 * visible.
 */
import type { RewardsProgress } from '@tarvo/api/records';
import { useSprintfTranslation } from '@tarvo/core/language/useSprintfTranslation';
import { getFormattedNumberWithDash } from '@tarvo/core/text/formattedNumber';
import { settings } from '@tarvo/settings';
import { Touchable } from '@tarvo/ui/atoms/Touchable';
import { Typography } from '@tarvo/ui/atoms/Typography';
import { SkeletonPlaceholder } from '@tarvo/ui/molecules/SkeletonPlaceholder';
import { COLORS } from '@tarvo/ui/tokens/colors';
import { SPACINGS } from '@tarvo/ui/tokens/spacings';
import { StyleSheet, View } from 'react-native';
import { useOpenRewardsPage } from '../../../../hooks/useOpenRewardsPage';
import { InfoButton } from './InfoButton';
import { ProgressBar } from './ProgressBar';

/**
 * The record's progress can be absent, so NonNullable strips that case first and Partial then
 * makes the fields optional. That lets the parent spread an undefined progress and still satisfy
 * the type.
 */
type ProfileRewardViewProps = Partial<NonNullable<RewardsProgress['progress']>> & { isLoading: boolean };

/**
 * The percentage counts to 100 while the bar takes a fraction, hence the division below: 40
 * becomes 0.4. The default of 0 keeps a missing value from turning into NaN in the bar's width.
 */
export function ProfileRewardView({
  currentAmount,
  remainingAmount,
  percentage = 0,
  outcome,
  couponAmount,
  isLoading,
}: ProfileRewardViewProps) {
  const { t } = useSprintfTranslation();
  const openRewardsPage = useOpenRewardsPage();
  // Shared by the four skeletons, which differ in width alone. The common height keeps the lines
  // in place when the texts arrive.
  const placeholder = { isLoading, height: 25 };
  // Put together outside the translation, which receives it as one finished argument. With a
  // prefix of $ and an amount of 50 it reads =($50).
  const worth = `=(${settings.rewards.pricePrefix}${getFormattedNumberWithDash(couponAmount)})`;
  return (
    <View style={styles.card}>
      <View style={styles.heading}>
        <Typography role="heading" variant="header7" style={styles.black}>
          {t('profile_view_bonus_rewards')}
        </Typography>
        <InfoButton
          graphic="bonus"
          subject={t('profile_view_bonus_rewards')}
          icon="icInfoSolidSoftGray/icInfoSolidSoftGray"
          size={15}
        />
      </View>
      <SkeletonPlaceholder {...placeholder} width={200}>
        <Typography>
          {t('profile_view_bonus_spent_msg', getFormattedNumberWithDash(currentAmount))}
        </Typography>
      </SkeletonPlaceholder>
      <SkeletonPlaceholder {...placeholder} width="100%">
        <ProgressBar percent={percentage / 100} label={t('profile_view_bonus_rewards')} />
      </SkeletonPlaceholder>
      <SkeletonPlaceholder {...placeholder} width={180}>
        <Typography>
          {t('profile_view_bonus_spent_tips_header', getFormattedNumberWithDash(remainingAmount))}
        </Typography>
      </SkeletonPlaceholder>
      <SkeletonPlaceholder {...placeholder} width={240}>
        <Typography variant="header7" style={styles.black}>
          {t('profile_view_bonus_spent_tips_desc', getFormattedNumberWithDash(outcome), worth)}
        </Typography>
      </SkeletonPlaceholder>
      <Touchable role="link" hitSlop={SPACINGS.c10} onPress={() => openRewardsPage('calculateReward')}>
        <Typography variant="small1DarkBlue">{`${t('profile_view_calculate_your_rewards')}  >`}</Typography>
      </Touchable>
    </View>
  );
}

const styles = StyleSheet.create({
  card: { gap: SPACINGS.c08, padding: SPACINGS.c16, borderRadius: 12, backgroundColor: COLORS.white },
  heading: { flexDirection: 'row', alignItems: 'center', gap: SPACINGS.c06 },
  black: { color: COLORS.black },
});
