import { useAuth } from '@tarvo/core/auth/authContext';
import type { ScreenProps } from '@tarvo/core/navigation/routes';
import { LoadingSpinner } from '@tarvo/ui/atoms/LoadingSpinner';
import { useHeaderNavigationV2 } from '@tarvo/ui/hooks/useHeaderNavigationV2';
import { PageContainer } from '@tarvo/ui/templates/PageContainer';
import { LuggoProRegistrationScreen } from '../LuggoProRegistrationScreen/LuggoProRegistrationScreen';
import { LuggoRegisterScanIntroductionScreen } from '../LuggoRegisterScanIntroductionScreen/LuggoRegisterScanIntroductionScreen';
import { LuggoRegisterScreen } from './LuggoRegisterScreen';
import { useFreshLogin } from './useFreshLogin';

/** Asks for a verified tag e-mail before the first step of a registration. */
export function LuggoRegisterCoordinatorScreen({ route }: ScreenProps<'LuggoRegisterCoordinatorScreen'>) {
  const { isLuggoPro = false, isAccountReconnect = false } = route.params ?? {};
  const { isFetchingUserProfile, userProfile } = useAuth();
  const isCheckingTags = useFreshLogin(isAccountReconnect);

  if (isFetchingUserProfile || isCheckingTags) return <Waiting />;
  if (!userProfile?.isLuggoEmailVerified)
    return <LuggoRegisterScreen isLuggoPro={isLuggoPro} isAccountReconnect={isAccountReconnect} />;
  return isLuggoPro ? <LuggoProRegistrationScreen /> : <LuggoRegisterScanIntroductionScreen />;
}

function Waiting() {
  useHeaderNavigationV2();
  return (
    <PageContainer>
      <LoadingSpinner />
    </PageContainer>
  );
}
