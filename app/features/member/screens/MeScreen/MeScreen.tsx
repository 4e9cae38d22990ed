/*
 * Chooses between the member's and the guest's view by the login state, and sets one header for
 * both.
 */
import { useAuth } from '@tarvo/core/auth/authContext';
import { useSprintfTranslation } from '@tarvo/core/language/useSprintfTranslation';
import { useHeaderNavigationV2 } from '@tarvo/ui/hooks/useHeaderNavigationV2';
import { MeScreenPreLogin } from './guest/MeScreenPreLogin';
import { MeScreenPostLogin } from './member/MeScreenPostLogin';

export function MeScreen() {
  const { t } = useSprintfTranslation();
  const { wasLoggedIn, isLoggedIn } = useAuth();
  useHeaderNavigationV2({ headerTitle: t('me_account_overview_title'), headerLeftButtonType: 'none' });
  // Either flag is enough, so someone with wasLoggedIn set sees the member's view even while
  // isLoggedIn is false.
  return wasLoggedIn || isLoggedIn ? <MeScreenPostLogin /> : <MeScreenPreLogin />;
}
