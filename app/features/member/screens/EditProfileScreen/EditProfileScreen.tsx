/*
 * Lists the member's profile as headed sections of rows, with a footer below them.
 * useProfileSections turns the profile into plain data, and the screen translates the titles and
 * draws each entry. The button in the header leads to the page where the profile can be changed.
 */
import { useLogPageEvent } from '@tarvo/core/analytics/useTrackingHelper';
import { useAuth } from '@tarvo/core/auth/authContext';
import { useSprintfTranslation } from '@tarvo/core/language/useSprintfTranslation';
import { logUserAction } from '@tarvo/core/logging/crashLog';
import type { ScreenProps } from '@tarvo/core/navigation/routes';
import { useBottomClearance } from '@tarvo/ui/hooks/useBottomClearance';
import { useHeaderNavigationV2 } from '@tarvo/ui/hooks/useHeaderNavigationV2';
import { PageContainer } from '@tarvo/ui/templates/PageContainer';
import { TEST_IDS } from '@tarvo/ui/testIds';
import { View } from 'react-native';
import { useOpenRewardsPage } from '../../hooks/useOpenRewardsPage';
import { EditProfileItemView, EditProfileSectionHeader } from './EditProfileItemView';
import { EditProfileSectionListFooter } from './EditProfileSectionListFooter';
import { useProfileSections } from './useProfileSections';

/** Only shows the profile: it is edited on the rewards site. */
export function EditProfileScreen({ route }: ScreenProps<'EditProfileScreen'>) {
  const { t } = useSprintfTranslation();
  const openRewardsPage = useOpenRewardsPage();
  // The profile held by useAuth comes first, so the list follows its changes. The one passed along
  // the route is used while there is none.
  const sections = useProfileSections(useAuth().userProfile ?? route.params.profile);
  const paddingBottom = useBottomClearance();

  useLogPageEvent({ pageName: 'meMyProfile', firebase: { eventType: 'screen' } });
  useHeaderNavigationV2({
    headerTitle: t('profile_title'),
    headerLeftButtonTestID: TEST_IDS.mePage.postLoginPage.MY_PROFILE_PAGE.headerLeftButtonTestID,
    headerRightButtonIcon: 'icEdit/icEdit',
    headerRightButtonIconSize: 28,
    headerRightButtonLabel: t('member_edit_profile_label'),
    onHeaderRightButtonPress() {
      logUserAction('Pressed edit button', 'EditProfileScreen');
      openRewardsPage('editProfile', { login: true, preserveCache: false });
    },
  });

  // Untranslated titles serve as React keys, so they must differ among the sections and among the
  // rows of one section. In each row the translated title comes after the spread, because it has
  // to replace the key of the same name that the row brings along.
  return (
    <PageContainer contentContainerStyle={{ paddingBottom }}>
      {sections.map(({ title, rows }, position) => (
        <View key={title}>
          <EditProfileSectionHeader title={t(title)} isFirst={position === 0} />
          {rows.map((row) => (
            <EditProfileItemView key={row.title} {...row} title={t(row.title)} />
          ))}
        </View>
      ))}
      <EditProfileSectionListFooter />
    </PageContainer>
  );
}
