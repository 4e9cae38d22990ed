/*
 * Confirms that a gift has been used and shows which one. It makes no request itself: the provider
 * and title arrive as route parameters, so the page can be shown without the gift record. The
 * button leads to the rewards page with the gift tab chosen.
 */
import { OfferTypes } from '@tarvo/core/domains/rewards/offerTypes';
import { useSprintfTranslation } from '@tarvo/core/language/useSprintfTranslation';
import type { ScreenProps } from '@tarvo/core/navigation/routes';
import { useTypedNavigation } from '@tarvo/core/navigation/useTypedNavigation';
import { KivButton } from '@tarvo/ui/atoms/KivButton';
import { Typography } from '@tarvo/ui/atoms/Typography';
import { useHeaderNavigationV2 } from '@tarvo/ui/hooks/useHeaderNavigationV2';
import { PageContainer } from '@tarvo/ui/templates/PageContainer';
import { COLORS } from '@tarvo/ui/tokens/colors';
import { SPACINGS } from '@tarvo/ui/tokens/spacings';
import { StyleSheet } from 'react-native';
import { GiftInfoView } from '../../components/GiftInfoView';

/**
 * The parameters are spread straight into GiftInfoView, so the names in the route type and in that
 * component's props have to stay the same.
 */
export function GiftRedeemSuccessScreen({ route }: ScreenProps<'GiftRedeemSuccessScreen'>) {
  const navigation = useTypedNavigation();
  const { t } = useSprintfTranslation();
  // Gives the close button no handler of its own, unlike the button below, which names its
  // destination and tab.
  useHeaderNavigationV2({
    headerTitle: t('my_rewards_gift_verify_page_title'),
    headerLeftButtonType: 'close',
  });
  return (
    <PageContainer contentContainerStyle={styles.page}>
      <Typography role="heading" variant="header7" style={styles.message}>
        {t('my_rewards_gift_confirm_used_msg')}
      </Typography>
      <GiftInfoView {...route.params} />
      <KivButton
        buttonLabel={t('my_rewards_gift_confirm_back_btn')}
        bgColor={COLORS.darkBlue}
        borderColor={COLORS.darkBlue}
        style={styles.button}
        onPress={() => navigation.navigate('MyRewardScreen', { tabType: OfferTypes.Gift })}
      />
    </PageContainer>
  );
}

const styles = StyleSheet.create({
  page: { gap: SPACINGS.c24 },
  message: { marginTop: SPACINGS.c10, color: COLORS.black, textAlign: 'center' },
  button: { borderRadius: 25 },
});
