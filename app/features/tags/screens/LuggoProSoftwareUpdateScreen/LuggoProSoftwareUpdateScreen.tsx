/*
 * Shows the user's pro tags with the latest software version and lets one of them be updated. The
 * tags and the firmware come from two queries, the connected devices from Bluetooth, and the list
 * brings the three together. Pressing update on an item hands it to the update hook, whose state
 * then drives the confirmation sheet and the loading overlay. After a successful update the
 * connected devices are fetched again, so the list can show the new version.
 */
import { FIREBASE_SCREEN_NAME_MAPPING } from '@tarvo/core/analytics/labels/tags';
import { useLogTap } from '@tarvo/core/analytics/useLogTap';
import { useLogPageEvent } from '@tarvo/core/analytics/useTrackingHelper';
import { useLuggoProBluetooth } from '@tarvo/core/domains/tags/pro/useLuggoProBluetooth';
import { isLuggoPro } from '@tarvo/core/domains/tags/tagModel';
import { useLuggoGetLatestFirmwareInfoQuery } from '@tarvo/core/domains/tags/tagQueries';
import { useLuggoGetTagsQuery } from '@tarvo/core/domains/tags/useLuggoGetTagsQuery';
import { useSprintfTranslation } from '@tarvo/core/language/useSprintfTranslation';
import { useOnFocusChange } from '@tarvo/core/navigation/useOnFocusChange';
import { useTypedNavigation } from '@tarvo/core/navigation/useTypedNavigation';
import { Typography } from '@tarvo/ui/atoms/Typography';
import { useFloatingButtonClearance } from '@tarvo/ui/hooks/useCTAButtonStyle';
import { useHeaderNavigationV2 } from '@tarvo/ui/hooks/useHeaderNavigationV2';
import { Answered } from '@tarvo/ui/molecules/Answered';
import { PageContainer } from '@tarvo/ui/templates/PageContainer';
import { SPACINGS } from '@tarvo/ui/tokens/spacings';
import { LoadingOverlayModal } from './LoadingOverlayModal';
import { LuggoProSoftwareUpdateEmptyView } from './LuggoProSoftwareUpdateEmptyView';
import { LuggoProSoftwareUpdateList } from './LuggoProSoftwareUpdateList';
import { UpdateConfirmationSheet } from './UpdateConfirmationSheet';
import { useSoftwareUpdate } from './useSoftwareUpdate';

/**
 * Shared by the taps and the page event, so both report the same screen name.
 */
const eventParams = { screen_name: FIREBASE_SCREEN_NAME_MAPPING.luggoProSoftwareUpdateScreen };

export function LuggoProSoftwareUpdateScreen() {
  const navigation = useTypedNavigation();
  const { t } = useSprintfTranslation();
  const logTap = useLogTap(eventParams);
  const [ownTags, tagsQuery] = useLuggoGetTagsQuery();
  const [firmware, firmwareQuery] = useLuggoGetLatestFirmwareInfoQuery();
  const { connectedDevices, isConnectedDevicesLoading, getConnectedDevices } = useLuggoProBluetooth();
  const latest = firmware?.firmwareInfo;
  // Takes getConnectedDevices as its callback for success; a failed update does not call it.
  const update = useSoftwareUpdate(latest, getConnectedDevices);
  // Also empty while the tags are still unknown, so its length alone does not prove that the user
  // has none.
  const luggoPros = ownTags?.tags?.filter(isLuggoPro) ?? [];
  const paddingBottom = useFloatingButtonClearance();

  // Runs on every focus, so coming back from another screen refreshes the devices too.
  useOnFocusChange({ onFocus: getConnectedDevices });
  useLogPageEvent({
    pageName: 'luggoprosoftwareupdateScreen',
    firebase: { eventType: 'screen', eventParams },
  });
  useHeaderNavigationV2({
    headerTitle: t('luggo_pro_software_update_title'),
    onHeaderLeftButtonPress() {
      logTap('luggoProSoftwareUpdateCloseScreenTap');
      navigation.goBack();
    },
  });

  // Tests ownTags first, so that a query still loading or failed falls through to Answered instead
  // of claiming there are no tags. The return has to stay below the hooks, which React needs in
  // the same order on each render.
  if (ownTags && luggoPros.length === 0) return <LuggoProSoftwareUpdateEmptyView />;

  // The sheet and the overlay stand outside Answered, so their visibility follows the update alone
  // and not the state of the two queries.
  return (
    <PageContainer contentContainerStyle={{ gap: SPACINGS.c16, paddingBottom }}>
      <Answered by={[tagsQuery, firmwareQuery]}>
        {Boolean(latest?.version) && (
          <Typography role="heading" variant="header3">
            {t('luggo_pro_software_update_latest_version_header', latest?.version)}
          </Typography>
        )}
        <LuggoProSoftwareUpdateList
          isLoading={isConnectedDevicesLoading}
          luggoPros={luggoPros}
          connectedDevices={connectedDevices}
          latestVersion={latest?.version}
          onItemUpdateButtonPress={update.choose}
        />
      </Answered>
      <UpdateConfirmationSheet
        visible={update.isConfirming}
        tagName={update.tagName}
        onProceed={update.proceed}
        onClose={update.stopConfirming}
      />
      <LoadingOverlayModal visible={update.isUpdating} title={t('luggo_pro_software_update_updating')} />
    </PageContainer>
  );
}
