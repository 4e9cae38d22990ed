/*
 * Shows the row with the member's greeting and the buttons for editing the profile, scanning a
 * code and showing the member card. The name decides what can be used: while it is undefined there
 * is no greeting, and the edit and card buttons are disabled. Scanning does not depend on the name
 * and stays open. Taps go straight to the handlers from the props, and nothing is kept here.
 */
import { useSprintfTranslation } from '@tarvo/core/language/useSprintfTranslation';
import { IconButton } from '@tarvo/ui/atoms/IconButton';
import { Typography } from '@tarvo/ui/atoms/Typography';
import { TEST_IDS } from '@tarvo/ui/testIds';
import { COLORS } from '@tarvo/ui/tokens/colors';
import { SPACINGS } from '@tarvo/ui/tokens/spacings';
import { StyleSheet, View } from 'react-native';
import { PlaceholderOnBlue } from './PlaceholderOnBlue';

const IDS = TEST_IDS.mePage.postLoginPage;

export interface ProfileGreetingViewProps {
  /**
   * Taken from the profile's first name, so it is undefined as long as there is no profile.
   */
  username: string | undefined;
  /**
   * Follows the fetch of the profile alone, so the greeting can appear while the points below are
   * still skeletons.
   */
  isLoadingMemberInfo: boolean;
  tapEditProfileAction(): void;
  tapBarCodeAction(): void;
  tapScanAction(): void;
}

export function ProfileGreetingView({
  username,
  isLoadingMemberInfo,
  tapEditProfileAction,
  tapBarCodeAction,
  tapScanAction,
}: ProfileGreetingViewProps) {
  const { t } = useSprintfTranslation();
  const isUnknown = username === undefined;
  return (
    <View style={styles.row}>
      <PlaceholderOnBlue isLoading={isLoadingMemberInfo} width={80}>
        <Typography style={styles.greeting} testID={IDS.WELCOME_MESSAGE}>
          {!isUnknown && t('me_account_overview_welcome_message', username)}
        </Typography>
      </PlaceholderOnBlue>
      <IconButton
        source="icProfileAndEdit/icProfileAndEdit"
        size={26}
        aria-label={t('profile_title')}
        isActiveOpacityDisabled
        disabled={isUnknown}
        onPress={tapEditProfileAction}
        style={styles.edit}
        testID={IDS.EDIT_PROFILE_BUTTON}
      />
      <IconButton
        source="icRewardCodeScanner/icRewardCodeScanner"
        size={25}
        aria-label={t('scan_receipt_qr_code')}
        isActiveOpacityDisabled
        onPress={tapScanAction}
        style={styles.square}
        testID={IDS.SCAN_BUTTON}
      />
      <IconButton
        source="icQrCodeDisplay/icQrCodeDisplay"
        size={22}
        aria-label={t('member_card_label')}
        isActiveOpacityDisabled
        disabled={isUnknown}
        onPress={username ? tapBarCodeAction : undefined}
        style={styles.square}
        testID={IDS.BAR_CODE_BUTTON}
      />
    </View>
  );
}

/**
 * The automatic right margin of the edit button takes up the free width: the pencil stays beside
 * the name, and the two white squares move to the right edge. The greeting may shrink, so a long
 * name gives way before the buttons do.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: SPACINGS.c10, marginBottom: SPACINGS.c10 },
  greeting: { flexShrink: 1, color: COLORS.white },
  edit: { width: 34, marginRight: 'auto' },
  square: {
    width: 30,
    height: 30,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 6,
    backgroundColor: COLORS.white,
  },
});
