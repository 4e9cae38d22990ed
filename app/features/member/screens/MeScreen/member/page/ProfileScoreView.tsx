/*
 * Shows the member's two balances side by side, points on the left and dollars on the right, with
 * a decorated divider between them. An amount that is hidden or not known appears as a dash, and
 * while the figures load a skeleton covers it. The labels, the link to the points history and the
 * info button stay usable meanwhile. It takes the whole set of figures but reads just the balances
 * and the two flags.
 */
import { useSprintfTranslation } from '@tarvo/core/language/useSprintfTranslation';
import { getFormattedNumber, getFormattedNumberWithDash } from '@tarvo/core/text/formattedNumber';
import { Picture } from '@tarvo/ui/atoms/Picture';
import { Touchable } from '@tarvo/ui/atoms/Touchable';
import { Typography } from '@tarvo/ui/atoms/Typography';
import { COLORS } from '@tarvo/ui/tokens/colors';
import { SPACINGS } from '@tarvo/ui/tokens/spacings';
import { StyleSheet, View } from 'react-native';
import { useOpenRewardsPage } from '../../../../hooks/useOpenRewardsPage';
import type { ProfileFigures } from '../useProfileFigures';
import { InfoButton } from './InfoButton';
import { PlaceholderOnBlue } from './PlaceholderOnBlue';

/**
 * Hidden means that there is no profile. The flag is checked before the amounts, so a balance
 * still held from an earlier answer is not shown either.
 */
export function ProfileScoreView({ totalPoint, totalVLDollar, isAmountHidden, isLoading }: ProfileFigures) {
  const { t } = useSprintfTranslation();
  const openRewardsPage = useOpenRewardsPage();
  // The sign is joined to the number here, so the dash has to be chosen first or it would read $-.
  // The test is for undefined and not for a falsy value, so a balance of 0 counts as known and
  // gets its sign.
  const dollars =
    isAmountHidden || totalVLDollar === undefined ? '-' : `$${getFormattedNumber(totalVLDollar)}`;
  return (
    <View style={styles.columns}>
      <View style={styles.column}>
        <Typography variant="body2">{t('profile_view_point_balance')}</Typography>
        <PlaceholderOnBlue isLoading={isLoading} width={120}>
          <Typography variant="header3White">
            {isAmountHidden ? '-' : getFormattedNumberWithDash(totalPoint)}
          </Typography>
        </PlaceholderOnBlue>
        <Touchable role="link" onPress={() => openRewardsPage('rewardHistory')}>
          <Typography variant="header9WhiteRegular">{`${t('profile_view_point_history')} >`}</Typography>
        </Touchable>
      </View>
      <View style={styles.divider}>
        <View style={styles.line} />
        <Picture name="icFlightRightBorderWhite/icFlightRightBorderWhite" size={15} />
        <View style={styles.line} />
      </View>
      <View style={styles.column}>
        <View style={styles.row}>
          <Typography variant="body2">{t('profile_view_zumo_dollar')}</Typography>
          <InfoButton
            graphic="points"
            subject={t('profile_view_zumo_dollar')}
            icon="icInfoSolidWhite/icInfoSolidWhite"
            size={20}
          />
        </View>
        <PlaceholderOnBlue isLoading={isLoading} width={125}>
          <View style={styles.row}>
            <Picture name="icRewardsDollar/icRewardsDollar" size={15} />
            <Typography variant="header3White" numberOfLines={1} style={styles.dollars}>
              {dollars}
            </Typography>
          </View>
        </PlaceholderOnBlue>
      </View>
    </View>
  );
}

/**
 * The columns share the width 3 to 1 to 3: of 350 points each balance gets 150 and the divider 50.
 * Inside the divider the two lines stretch equally and keep the plane in the middle. The dollar
 * text is held to one line and 120 points, so a long amount is cut short and does not push into
 * the divider.
 */
const styles = StyleSheet.create({
  columns: { flexDirection: 'row' },
  column: { flex: 3, alignItems: 'center', gap: SPACINGS.c06 },
  divider: { flex: 1, alignItems: 'center', gap: SPACINGS.c04 },
  line: { flex: 1, width: 1, backgroundColor: COLORS.white },
  row: { flexDirection: 'row', alignItems: 'center', gap: SPACINGS.c05 },
  dollars: { maxWidth: 120 },
});
