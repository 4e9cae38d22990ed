/*
 * Builds the dark blue profile section: greeting, balances, the button to spend points, the points
 * about to expire and the reward card. The props are spread whole into the greeting and the
 * balances, while the reward card receives just the progress and the loading flag. The profile
 * question decides between the balances and a notice, and that notice covers the balances alone:
 * the parts around it stay on screen and handle missing values themselves.
 */
import { inDeviceZone } from '@tarvo/core/dates/zones';
import { useSprintfTranslation } from '@tarvo/core/language/useSprintfTranslation';
import { getFormattedNumber } from '@tarvo/core/text/formattedNumber';
import { Picture } from '@tarvo/ui/atoms/Picture';
import { PillButton } from '@tarvo/ui/atoms/PillButton';
import { Typography } from '@tarvo/ui/atoms/Typography';
import { Answered } from '@tarvo/ui/molecules/Answered';
import { COLORS } from '@tarvo/ui/tokens/colors';
import { SPACINGS } from '@tarvo/ui/tokens/spacings';
import { sortBy } from 'es-toolkit';
import { StyleSheet, View } from 'react-native';
import { useOpenRewardsPage } from '../../../../hooks/useOpenRewardsPage';
import type { ProfileFigures } from '../useProfileFigures';
import { PlaceholderOnBlue } from './PlaceholderOnBlue';
import { ProfileGreetingView, type ProfileGreetingViewProps } from './ProfileGreetingView';
import { ProfileRewardView } from './ProfileRewardView';
import { ProfileScoreView } from './ProfileScoreView';

export function ProfileView(props: ProfileFigures & ProfileGreetingViewProps) {
  const { profileQuestion, totalPoint, isAmountHidden, isLoading, subPoints, progress } = props;
  const { t } = useSprintfTranslation();
  const openRewardsPage = useOpenRewardsPage();
  // Soonest expiry first: a lot that ends in March stands above one that ends in June. The dates
  // are compared as moments in the device's zone, not as text. sortBy returns a new array, so the
  // list held by the query keeps its order.
  const expiring = sortBy(subPoints, [({ expireDate }) => inDeviceZone(expireDate).valueOf()]);
  // Without the profile it has no figures, so the notice takes its place and moves nothing.
  const score = <ProfileScoreView {...props} />;

  // The button for spending is disabled for a total of 0 just as for an undefined one, and also
  // while figures load. The expiring lots are keyed by position because two of them may share a
  // date and an amount. An undefined progress can be spread, as it adds no props, and the loading
  // flag comes after it so that it cannot be overwritten.
  return (
    <View style={styles.section}>
      <Picture name="memberSectionBg/memberSectionBg" resizeMode="cover" style={StyleSheet.absoluteFill} />
      <ProfileGreetingView {...props} />
      <Answered by={[profileQuestion]} loading={score} isOnDark style={styles.notice}>
        {score}
      </Answered>
      <PillButton
        variant="primaryYellow"
        isActiveOpacityDisabled
        disabled={!totalPoint || isAmountHidden || isLoading}
        onPress={() => openRewardsPage('useRewardDollar')}
        style={styles.useNow}
      >
        {t('profile_view_use_now')}
      </PillButton>
      <View style={styles.expiring}>
        <PlaceholderOnBlue isLoading={isLoading} width={300} height={20}>
          {expiring.map(({ availableBalance = 0, expireDate = '' }, position) => (
            <Typography key={position} variant="baseCurrency" style={styles.expiry}>
              {t('profile_view_valid_till_normal_acc', getFormattedNumber(availableBalance), expireDate)}
            </Typography>
          ))}
        </PlaceholderOnBlue>
      </View>
      <ProfileRewardView {...progress} isLoading={isLoading} />
    </View>
  );
}

/**
 * The expiring block keeps a minimum height of 20, the same as its skeleton, so a member with no
 * such points sees no jump when loading ends.
 */
const styles = StyleSheet.create({
  notice: { padding: 0 },
  section: { gap: SPACINGS.c15, padding: SPACINGS.c20, backgroundColor: COLORS.darkBlue },
  useNow: { minHeight: 40 },
  expiring: { minHeight: 20, alignItems: 'center', gap: SPACINGS.c02 },
  expiry: { color: COLORS.white, textAlign: 'center' },
});
