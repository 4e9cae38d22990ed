/*
 * Lets a member type a reward code and redeem it, and gives way to a success page once the code
 * has been accepted. The typed text and the mutation hold the whole state: pending shows on the
 * button, an error on the field, and success swaps the form for RewardCollected.
 */
import { useProfileRedeemPromoCodeMutation } from '@tarvo/core/domains/rewards/redemptions';
import { refusalOf } from '@tarvo/core/http/failure';
import { useSprintfTranslation } from '@tarvo/core/language/useSprintfTranslation';
import { useTypedNavigation } from '@tarvo/core/navigation/useTypedNavigation';
import { readCode } from '@tarvo/core/text/codes';
import { Picture } from '@tarvo/ui/atoms/Picture';
import { PillButton } from '@tarvo/ui/atoms/PillButton';
import { Typography } from '@tarvo/ui/atoms/Typography';
import { useHeaderNavigationV2 } from '@tarvo/ui/hooks/useHeaderNavigationV2';
import { TextInputField } from '@tarvo/ui/molecules/TextInputField';
import { PageContainer } from '@tarvo/ui/templates/PageContainer';
import { SPACINGS } from '@tarvo/ui/tokens/spacings';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

export function UseRewardCodeScreen() {
  const { t } = useSprintfTranslation();
  const [typed, setTyped] = useState('');
  // The field keeps the text as typed, and what readCode makes of it is what gets sent. An empty
  // reading disables the button.
  const code = readCode(typed);
  const [, { mutate, isPending, error, isSuccess }] = useProfileRedeemPromoCodeMutation();
  useHeaderNavigationV2({ headerTitle: t('reward_code_page_title') });

  // This return comes after the hooks, which must run in the same order on each render.
  if (isSuccess) return <RewardCollected />;
  // Only a refusal says something about the code itself, so other errors get the general text. The
  // text is shown only while there is an error.
  const failure = refusalOf(error) ? 'reward_code_request_failed_msg' : 'generic_error_occurred_try_again';
  return (
    <PageContainer contentContainerStyle={styles.page}>
      <TextInputField
        title={t('reward_code_input_title')}
        value={typed}
        onChangeText={setTyped}
        autoCapitalize="characters"
        autoCorrect={false}
        error={error ? t(failure) : undefined}
      />
      <PillButton
        variant="primaryBlue"
        isCompact={false}
        disabled={!code}
        isLoading={isPending}
        onPress={() => mutate(code)}
      >
        {t('use_reward_code_btn')}
      </PillButton>
    </PageContainer>
  );
}

function RewardCollected() {
  const { t } = useSprintfTranslation();
  const navigation = useTypedNavigation();
  // Replacing the screen keeps the success page out of the way back from the rewards.
  const handleViewMyRewards = () => navigation.replace('MyRewardScreen');
  // The mounted screen holds a mutation that has succeeded and would go on showing this page. The
  // reset starts a new one with an empty field, and drops the routes beneath it in this navigator.
  const handleRedeemAnotherReward = () => navigation.reset({ routes: [{ name: 'UseRewardCodeScreen' }] });
  return (
    <PageContainer contentContainerStyle={styles.page}>
      <View style={styles.outcome}>
        <Picture name="icSuccess/icSuccess" />
        <Typography variant="header3">{t('reward_code_successful_title')}</Typography>
        <Typography role="alert" style={styles.message}>
          {t('reward_code_successful_msg')}
        </Typography>
      </View>
      <PillButton variant="primaryBlue" isCompact={false} onPress={handleViewMyRewards}>
        {t('reward_code_view_my_rewards_btn')}
      </PillButton>
      <PillButton variant="secondaryBlue" isCompact={false} onPress={handleRedeemAnotherReward}>
        {t('reward_code_another_reward_btn')}
      </PillButton>
    </PageContainer>
  );
}

const styles = StyleSheet.create({
  page: { gap: SPACINGS.c20 },
  outcome: { alignItems: 'center', gap: SPACINGS.c12, paddingVertical: SPACINGS.c30 },
  message: { textAlign: 'center' },
});
