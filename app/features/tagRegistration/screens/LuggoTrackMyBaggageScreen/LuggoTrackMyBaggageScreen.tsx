const IDS = TEST_IDS.LuggoTrackMyBaggagePage;
const SCREEN = { screen_name: FIREBASE_SCREEN_NAME_MAPPING.luggoSeriesScreen };

/** Introduces the two tag models. */
export function LuggoTrackMyBaggageScreen({ navigation }: ScreenProps<'LuggoTrackMyBaggageScreen'>) {
  const { t } = useSprintfTranslation();
  const logTap = useLogTap(SCREEN);
  const { isLoggedIn, userProfile } = useAuth();
  const page = useContentfulPageData().findPageById(PAGE_IDS.LUGGO_REGISTRATION);
  const [record, , isBasicDown, isProDown] = useLuggoAnnouncementAndMaintenance();
  const [, , waitForRecord] = useMetaContentfulLuggoAnnouncementAndMaintenanceQuery();
  const [areOptionsShown, showOptions, hideOptions] = useCustomBottomSheetModal();

  useHeaderNavigationV2({
    headerTitle: page?.title ?? '',
    headerLeftButtonTestID: IDS.headerBackTestID,
    onHeaderLeftButtonPress() {
      logTap('luggoProSeriesLuggoSeriesCloseTap');
      navigation.goBack();
    },
    headerRightButtonIcon: 'icOptions/icOptions',
    onHeaderRightButtonPress: showOptions,
  });
  useLogPageEvent({ pageName: 'luggo', firebase: { eventType: 'screen' } });
  useLogPageEvent({ pageName: 'luggoSeriesScreen', firebase: { eventType: 'screen', eventParams: SCREEN } });
  useModalEffect({
    onClose({ InAppBrowserModal: browser }) {
      if (browser && !browser.originalIsLoggedIn && isLoggedIn) navigation.navigate('BottomTab', { screen: 'Me' });
    },
  });

  async function reconnect() {
    const message = (await waitForRecord())?.maintenanceMessage;
    if (message) return alerts.show({ title: '', message });
    logTap('luggoProSeriesReconnectRegisteredTagsTap', { button_name: LUGGO_PRO_BUTTON_NAME_MAPPING.RECONNECT_LUGGO_ACCOUNT_BUTTON_NAME });
    navigation.navigate('LuggoRegisterCoordinatorScreen', { isLuggoPro: false, isAccountReconnect: true });
  }

  const options = <SeriesOptionsSheet visible={areOptionsShown} onDismiss={hideOptions} />;
  if (!page) return <PageContainer><LoadingSpinner />{options}</PageContainer>;

  const sections = page.sections?.filter(({ productId }) => !(productId === 'luggo' && isBasicDown) && !(productId === 'luggo_pro' && isProDown));
  const reconnectButton = { children: t('luggo_introduction_reconnect_account_button'), onPress: () => void reconnect().catch(logError), testID: IDS.reconnectButton };

  return (
    <ButtonPage hasContentPadding={false} stickyHeaderIndices={[0]} button={userProfile?.luggoEmail ? undefined : reconnectButton}>
      <View><SeriesAnnouncement record={record} /></View>
      <ContentfulPageView {...page} sections={sections} style={styles.content} />
      {options}
    </ButtonPage>
  );
}

const styles = StyleSheet.create({ content: { paddingHorizontal: SPACINGS.c20, paddingBottom: SPACINGS.c20 } });
