/*
 * Chooses what a registration starts with. A waiting page is shown until there is a profile and
 * useFreshLogin no longer reports a check; then an unverified tag e-mail leads to the e-mail form,
 * and a verified one to the first screen for the kind of tag. No branch navigates: a changed
 * profile simply makes the next render choose again.
 */
import { useAuth } from '@tarvo/core/auth/authContext';
import type { ScreenProps } from '@tarvo/core/navigation/routes';
import { LoadingSpinner } from '@tarvo/ui/atoms/LoadingSpinner';
import { useHeaderNavigationV2 } from '@tarvo/ui/hooks/useHeaderNavigationV2';
import { Answered } from '@tarvo/ui/molecules/Answered';
import { PageContainer } from '@tarvo/ui/templates/PageContainer';
import { LuggoProRegistrationScreen } from '../LuggoProRegistrationScreen/LuggoProRegistrationScreen';
import { LuggoRegisterScanIntroductionScreen } from '../LuggoRegisterScanIntroductionScreen/LuggoRegisterScanIntroductionScreen';
import { LuggoRegisterScreen } from './LuggoRegisterScreen';
import { useFreshLogin } from './useFreshLogin';
import { useProfileQuestion } from './useProfileQuestion';

/** Asks for a verified tag e-mail before the first step of a registration. */
export function LuggoRegisterCoordinatorScreen({ route }: ScreenProps<'LuggoRegisterCoordinatorScreen'>) {
  const { isLuggoPro = false, isAccountReconnect = false } = route.params ?? {};
  const { userProfile } = useAuth();
  const isCheckingTags = useFreshLogin(isAccountReconnect);

  // Must stay ahead of the next check, which reads userProfile without guarding against null.
  if (!userProfile || isCheckingTags) return <Waiting />;
  if (!userProfile.isLuggoEmailVerified)
    return <LuggoRegisterScreen isLuggoPro={isLuggoPro} isAccountReconnect={isAccountReconnect} />;
  return isLuggoPro ? <LuggoProRegistrationScreen /> : <LuggoRegisterScanIntroductionScreen />;
}

/**
 * A component of its own because hooks cannot be called conditionally: the profile question is
 * then in use only while this page is mounted.
 */
function Waiting() {
  useHeaderNavigationV2();
  const profile = useProfileQuestion();
  return (
    <PageContainer>
      <Answered by={[profile]}>
        <LoadingSpinner />
      </Answered>
    </PageContainer>
  );
}
