/*
 * Joins the member's page with the dialog that holds the membership card. Hooks supply the
 * figures, benefits, actions and settings, which go to MembershipPage as they are. What ties the
 * parts together is whether the card is shown: the actions can show it, and the wallet hook both
 * reads it and can hide it.
 */
import { useAuth } from '@tarvo/core/auth/authContext';
import { isGuestUserProfile } from '@tarvo/core/auth/loginState';
import { useOnAppStateChange } from '@tarvo/core/device/useAppState';
import { memberNameOf } from '@tarvo/core/domains/member/profileTexts';
import { useProfileGetMemberTierQuery } from '@tarvo/core/domains/member/rewardQueries';
import { useSprintfTranslation } from '@tarvo/core/language/useSprintfTranslation';
import { IndoorMapModule } from '@tarvo/platform/indoorMap';
import { useToggle } from '@tarvo/ui/hooks/useToggle';
import { TEST_IDS } from '@tarvo/ui/testIds';
import { COLORS } from '@tarvo/ui/tokens/colors';
import { fixStyles } from '@tarvo/ui/tokens/fixStyles';
import { SPACINGS } from '@tarvo/ui/tokens/spacings';
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { KivDialog } from '../../../components/KivDialog';
import { useMeScreenTracking } from '../useMeScreenTracking';
import { MembershipCard } from './MembershipCard';
import { MembershipPage } from './page/MembershipPage';
import { useAddToWallet } from './useAddToWallet';
import { useMemberActions } from './useMemberActions';
import { useMemberBenefits } from './useMemberBenefits';
import { useProfileFigures } from './useProfileFigures';
import { useSettingList } from './useSettingList';

export function MeScreenPostLogin() {
  const { t, i18n } = useSprintfTranslation();
  const { userProfile, isFetchingUserProfile } = useAuth();
  // Only the setter is taken, as hiding has to be repeatable: the card may be hidden already when
  // the app goes to the background, and a toggle would then bring it up.
  const [isCardShown, , setIsCardShown] = useToggle();
  const hideCard = () => setIsCardShown(false);
  const [tier] = useProfileGetMemberTierQuery();
  const figures = useProfileFigures();
  const benefits = useMemberBenefits();
  const actions = useMemberActions(() => setIsCardShown(true));
  const settingList = useSettingList();
  // The hook can ask for the card to be hidden, and learns from onCardGone, through the dialog's
  // onDismiss, that it has gone.
  const { isPreparingPass, addToWallet, onCardGone } = useAddToWallet(isCardShown, hideCard);

  useMeScreenTracking('meLogin');
  // The member returns to the page without the card. The brief 'inactive' state of iOS, as when
  // the control centre is pulled down, leaves it open.
  useOnAppStateChange((state) => {
    if (state === 'background') hideCard();
  });
  // Waits for a fetched profile with an id that isn't a guest's. As the fetching flag is a
  // dependency, the effect runs again when the fetch ends and registers then. A new profile object
  // registers again, even with the same id.
  useEffect(() => {
    if (userProfile?.id && !isFetchingUserProfile && !isGuestUserProfile(userProfile))
      IndoorMapModule.registerUserId(userProfile.id);
  }, [userProfile, isFetchingUserProfile]);

  // The dialog stays mounted and is switched by its visible prop, so that it is still there to
  // report its dismissal. The card can be drawn before the profile or tier has come, with those
  // values undefined.
  return (
    <View
      style={[styles.screen, fixStyles.unexpectedHeaderWhiteLineFix]}
      testID={TEST_IDS.mePage.postLoginPage.LANDING_PAGE_VIEW}
    >
      <MembershipPage figures={figures} benefits={benefits} actions={actions} settingList={settingList} />
      <KivDialog
        visible={isCardShown}
        label={t('member_card_label')}
        onClose={hideCard}
        onDismiss={onCardGone}
        overlayStyle={styles.backdrop}
        style={styles.dialog}
      >
        <MembershipCard
          memberName={userProfile ? memberNameOf(userProfile, t, i18n.resolvedLanguage) : undefined}
          memberNumber={userProfile?.id}
          memberTier={tier?.tierName}
          isPreparingPass={isPreparingPass}
          onAddToWalletButtonPress={() => void addToWallet()}
        />
      </KivDialog>
    </View>
  );
}

/**
 * The negative top moves the dialog up from its usual place without changing the layout around it.
 */
const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: COLORS.white },
  backdrop: { backgroundColor: COLORS.realBlack70 },
  dialog: { top: -SPACINGS.c25 },
});
