/*
 * Greets the guest and offers the two ways on, joining and logging in. It only draws: presses go
 * straight to the callbacks it was given.
 */
import { useSprintfTranslation } from '@tarvo/core/language/useSprintfTranslation';
import { Picture } from '@tarvo/ui/atoms/Picture';
import { PillButton } from '@tarvo/ui/atoms/PillButton';
import { Typography } from '@tarvo/ui/atoms/Typography';
import { TEST_IDS } from '@tarvo/ui/testIds';
import { SPACINGS } from '@tarvo/ui/tokens/spacings';
import { StyleSheet, View } from 'react-native';

const IDS = TEST_IDS.mePage.preLoginPage;

/**
 * WelcomePage extends this type and forwards its members without naming them, so a callback added
 * here is also required of that page's caller.
 */
export interface WelcomePageHeaderViewProps {
  onLoginButtonClick(): void;
  onJoinNowButtonClick(): void;
}

/**
 * The line for existing members sits between the two buttons because it introduces the one below
 * it, the login.
 */
export function WelcomePageHeaderView({
  onLoginButtonClick,
  onJoinNowButtonClick,
}: WelcomePageHeaderViewProps) {
  const { t } = useSprintfTranslation();
  return (
    <View style={styles.header}>
      <Picture name="icTarvoRewardsLogo/icTarvoRewardsLogo" width={300} height={35} style={styles.logo} />
      <Typography role="heading" variant="header6" style={[styles.centred, styles.title]}>
        {t('insurance_application_guest_welcome_title')}
      </Typography>
      <Typography variant="small2" style={styles.centred}>
        {t('me_welcome_body')}
      </Typography>
      <PillButton
        variant="tertiaryWhite"
        isActiveOpacityDisabled
        onPress={onJoinNowButtonClick}
        style={styles.button}
        testID={IDS.JOIN_NOW_BUTTON}
      >
        {t('me_welcome_register')}
      </PillButton>
      <Typography variant="small2" style={styles.centred}>
        {t('me_welcome_already_member')}
      </Typography>
      <PillButton
        variant="tertiaryBlue"
        isActiveOpacityDisabled
        onPress={onLoginButtonClick}
        style={styles.button}
        testID={IDS.LOG_IN_BUTTON}
      >
        {t('me_welcome_login')}
      </PillButton>
    </View>
  );
}

/**
 * The header's gap does the spacing, so its children carry no margins. They stretch across its
 * width by default, which is why textAlign is enough to centre the texts, while the logo with its
 * fixed width needs alignSelf. The buttons have a minimum height and not a fixed one, so that
 * larger text can make them grow.
 */
const styles = StyleSheet.create({
  header: { gap: SPACINGS.c15, padding: SPACINGS.c30 },
  logo: { alignSelf: 'center' },
  centred: { textAlign: 'center' },
  title: { fontSize: 30 },
  button: { minHeight: 40 },
});
