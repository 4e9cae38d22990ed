/** Asks for a verified tag e-mail before the first step of a registration. */
export function LuggoRegisterCoordinatorScreen({ route }: ScreenProps<'LuggoRegisterCoordinatorScreen'>) {
  const { isLuggoPro = false, isAccountReconnect = false } = route.params ?? {};
  const { isFetchingUserProfile, userProfile } = useAuth();
  const isCheckingTags = useFreshLogin(isAccountReconnect);

  if (isFetchingUserProfile || isCheckingTags) return <Waiting />;
  if (!userProfile?.isLuggoEmailVerified) return <LuggoRegisterScreen isLuggoPro={isLuggoPro} isAccountReconnect={isAccountReconnect} />;
  return isLuggoPro ? <LuggoProRegistrationScreen /> : <LuggoRegisterScanIntroductionScreen />;
}

function Waiting() {
  useHeaderNavigationV2();
  return <PageContainer><LoadingSpinner /></PageContainer>;
}
