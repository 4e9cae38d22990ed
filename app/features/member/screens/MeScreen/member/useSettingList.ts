/*
 * Supplies the rows of the settings list on the member's page, in the order in which they appear.
 * The texts are translated here, and the handlers lead to a rewards page, a screen or the travel
 * document flow. The array is built anew on each render, so the labels follow the current
 * language.
 */
import { useLogTap } from '@tarvo/core/analytics/useLogTap';
import { useSprintfTranslation } from '@tarvo/core/language/useSprintfTranslation';
import { useTypedNavigation } from '@tarvo/core/navigation/useTypedNavigation';
import { TEST_IDS } from '@tarvo/ui/testIds';
import { useDigitalWalletLandingFlow } from '../../../../wallet/hooks/useDigitalWalletLandingFlow';
import { useOpenRewardsPage } from '../../../hooks/useOpenRewardsPage';
import type { SettingEntry } from './page/SettingList';

const IDS = TEST_IDS.mePage.postLoginPage.settingList;

export function useSettingList(): SettingEntry[] {
  const { t } = useSprintfTranslation();
  const navigation = useTypedNavigation();
  const logTap = useLogTap();
  const openRewardsPage = useOpenRewardsPage();
  const walletFlow = useDigitalWalletLandingFlow();

  return [
    {
      icon: 'icReward/icReward',
      label: t('account_overview_rewards'),
      onPress: () => openRewardsPage('personalInfo'),
      testID: IDS.MY_POINTS_BUTTON,
    },
    {
      icon: 'icRewardCode/icRewardCode',
      label: t('me_page_reward_code'),
      onPress: () => navigation.navigate('UseRewardCodeScreen'),
      testID: IDS.REWARD_CODE_BUTTON,
    },
    {
      icon: 'ic_travel_doc/ic_travel_doc',
      label: t('me_postlogin_page_my_travel_documents'),
      // Reports the tap before it starts the flow. The result of start is dropped on purpose,
      // since the row has nothing to do afterwards.
      onPress() {
        logTap('memberTravelDoc');
        void walletFlow.start();
      },
    },
    {
      icon: 'icBookmarkedClear/icBookmarkedClear',
      label: t('account_overview_my_bookmarks'),
      // The bookmarks screen sits inside GeneralStack, so the stack is named first and the screen
      // and its params are nested. The tracking name tells that screen where the visit came from.
      onPress: () =>
        navigation.navigate('GeneralStack', {
          screen: 'MyFavoriteScreen',
          params: { pageTrackingName: 'meMyFavorites' },
        }),
      testID: IDS.MY_FAVORITES_BUTTON,
    },
  ];
}
