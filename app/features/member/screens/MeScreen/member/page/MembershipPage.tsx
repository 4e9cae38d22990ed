/*
 * Lays out the page of a logged-in member as one scroll view, from the profile section at the top
 * down to the logout button. It asks for no member data itself: figures, carousel, handlers and
 * rows come in as props and are handed on to the sections. The figures are spread whole into the
 * profile section, so a new figure gets there with no change here. One actions object serves the
 * profile, the shortcuts, the carousel and the logout.
 */
import type { ContentfulCarousel } from '@tarvo/api/records';
import { useSprintfTranslation } from '@tarvo/core/language/useSprintfTranslation';
import { PillButton } from '@tarvo/ui/atoms/PillButton';
import { tabBarHeightAtom } from '@tarvo/ui/molecules/TabBar/tabBarHeightAtom';
import { TEST_IDS } from '@tarvo/ui/testIds';
import { SPACINGS } from '@tarvo/ui/tokens/spacings';
import { useAtomValue } from 'jotai';
import { ScrollView, StyleSheet } from 'react-native';
import { BenefitsCarousel } from '../../../../components/BenefitsCarousel';
import type { MemberActions } from '../useMemberActions';
import type { ProfileFigures } from '../useProfileFigures';
import { ProfileView } from './ProfileView';
import { RewardsMenu } from './RewardsMenu';
import { type SettingEntry, SettingList } from './SettingList';

const IDS = TEST_IDS.mePage.postLoginPage;

interface MembershipPageProps {
  figures: ProfileFigures;
  /** Nothing while they are awaited. */
  benefits: ContentfulCarousel | undefined;
  /**
   * The sections pick their handlers from this object by name, so a renamed handler has to be
   * renamed there too.
   */
  actions: MemberActions;
  settingList: SettingEntry[];
}

export function MembershipPage({ figures, benefits, actions, settingList }: MembershipPageProps) {
  const { t } = useSprintfTranslation();
  // The bar's height goes into the padding so that the logout button, which comes last, can be
  // scrolled clear of the tab bar. A bar of 50 gives 50 plus the spacing.
  const paddingBottom = useAtomValue(tabBarHeightAtom) + SPACINGS.c60;
  return (
    <ScrollView contentContainerStyle={{ paddingBottom }} testID={IDS.LANDING_PAGE_SCROLL_VIEW}>
      <ProfileView
        {...figures}
        tapEditProfileAction={actions.editProfileButtonClick}
        tapBarCodeAction={actions.barCodeButtonClick}
        tapScanAction={actions.scanButtonClick}
      />
      <RewardsMenu actions={actions} />
      <SettingList settingList={settingList} />
      {benefits && (
        <BenefitsCarousel
          screen="MembershipPage"
          benefits={benefits}
          onCarouselPress={actions.onCarouselPress}
        />
      )}
      <PillButton
        variant="logOut"
        isActiveOpacityDisabled
        onPress={actions.logoutButtonClick}
        style={styles.logout}
        testID={IDS.LOG_OUT_BUTTON}
      >
        {t('login_expired_logout_button')}
      </PillButton>
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  logout: { minHeight: 44, marginTop: SPACINGS.c20, marginHorizontal: SPACINGS.c20 },
});
