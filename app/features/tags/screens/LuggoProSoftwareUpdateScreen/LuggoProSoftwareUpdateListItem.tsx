/*
 * Shows one tag with its software version and, if an update may be needed, a button to update or
 * connect it. When a device is connected, the row reads the version from it and reports it to the
 * parent, which returns it as a prop. That version and the latest one decide the text, the button
 * and the page event.
 */
import type { LuggoTag } from '@tarvo/api/records';
import {
  FIREBASE_SCREEN_NAME_MAPPING,
  LUGGO_PRO_BUTTON_NAME_MAPPING,
} from '@tarvo/core/analytics/labels/tags';
import { useLogTap } from '@tarvo/core/analytics/useLogTap';
import { useLogPageEvent } from '@tarvo/core/analytics/useTrackingHelper';
import { connectDevice, getTagFirmwareVersion } from '@tarvo/core/domains/tags/pro/connections';
import { useSprintfTranslation } from '@tarvo/core/language/useSprintfTranslation';
import { debugLogger } from '@tarvo/core/logging/debugLogger';
import { useTypedNavigation } from '@tarvo/core/navigation/useTypedNavigation';
import { isVersionUpToDate } from '@tarvo/core/text/isVersionUpToDate';
import type { TranslationKey } from '@tarvo/i18n/keys';
import type { BluetoothDevice } from '@tarvo/platform/bluetooth/types';
import { PillButton } from '@tarvo/ui/atoms/PillButton';
import { Typography } from '@tarvo/ui/atoms/Typography';
import { COLORS } from '@tarvo/ui/tokens/colors';
import { SPACINGS } from '@tarvo/ui/tokens/spacings';
import { useEffect, useEffectEvent } from 'react';
import { StyleSheet, View } from 'react-native';
import { LuggoItemImage } from '../../components/LuggoItemImage/LuggoItemImage';

const debug = debugLogger(
  'tarvo:app:screens:LuggoProSoftwareUpdateScreen:LuggoProSoftwareUpdateList:LuggoProSoftwareUpdateListItem',
);

interface ItemProps {
  luggo: LuggoTag;
  connectedDevice?: BluetoothDevice;
  /** The one last read from the tag. */
  version?: string;
  /**
   * Undefined as long as the latest version is not known.
   */
  latestVersion?: string;
  /**
   * Also called with an empty string when a read fails, which replaces the version known before.
   */
  onVersionRead(version: string): void;
  onUpdateButtonPress(tag: LuggoTag, device: BluetoothDevice): void;
}

/**
 * A failure to connect or to read is logged and becomes undefined, so callers need no error
 * handling of their own.
 */
const readVersion = (device: BluetoothDevice) =>
  connectDevice(device)
    .then(getTagFirmwareVersion)
    .catch((error) => void debug('Could not read the version:', error));

/**
 * Being up to date comes first, so a tag whose stored version is current says so even when it is
 * not connected.
 */
function versionTextKey(isUpToDate: boolean, isConnected: boolean): TranslationKey {
  if (isUpToDate) return 'luggo_pro_software_update_version_up_to_date';
  return isConnected ? 'luggo_pro_software_update_version' : 'luggo_pro_software_update_not_connected';
}

export function LuggoProSoftwareUpdateListItem({
  luggo,
  connectedDevice,
  version = '',
  latestVersion,
  onVersionRead,
  onUpdateButtonPress,
}: ItemProps) {
  const { t } = useSprintfTranslation();
  const navigation = useTypedNavigation();
  const logTap = useLogTap({
    screen_name: FIREBASE_SCREEN_NAME_MAPPING.luggoProSoftwareUpdateScreen,
    tag_id: luggo.id,
  });
  // With no latest version there is nothing to compare, so the tag counts as up to date and has no
  // button. With a latest version but an unread tag version, it counts as outdated, so the user
  // can connect the tag.
  const isUpToDate = !latestVersion || (version !== '' && isVersionUpToDate(version, latestVersion));

  // The parent passes a new callback on every render. The effect event keeps it out of the
  // dependencies, or each reported version would start another read.
  const report = useEffectEvent(onVersionRead);
  useEffect(() => {
    if (!connectedDevice) return;
    // Reading takes time, and the device may change or the row go meanwhile. The cleanup clears
    // this flag so that an outdated answer is not reported.
    let isCurrent = true;
    void readVersion(connectedDevice).then((answer) => isCurrent && report(answer ?? ''));
    return () => {
      isCurrent = false;
    };
  }, [connectedDevice]);

  // The version is checked as well, because a tag also counts as up to date when the latest
  // version is unknown, and an unread tag should not send this message.
  useLogPageEvent({
    pageName: isUpToDate && version ? 'luggoProAlreadyUpdateToDateMessageScreen' : undefined,
    firebase: { eventType: 'message', eventParams: { tag_id: luggo.id } },
  });

  function updateOrConnect() {
    const { UPDATE_BUTTON_NAME, CONNECT_BUTTON_NAME } = LUGGO_PRO_BUTTON_NAME_MAPPING;
    if (connectedDevice) {
      logTap('luggoProSoftwareUpdateUpdateButtonForTagIdTap', { button_name: UPDATE_BUTTON_NAME });
      // The row does not update the tag itself but passes the tag and its device to the parent.
      return onUpdateButtonPress(luggo, connectedDevice);
    }
    logTap('luggoProSoftwareUpdateConnectButtonForTagIdTap', { button_name: CONNECT_BUTTON_NAME });
    // Pushed, since going back to the instructions of a registration under way would close this screen.
    navigation.push('LuggoProRegistrationScreen', {
      from: 'LuggoProSoftwareUpdateScreen',
      targetedLuggo: luggo,
    });
  }

  // The version text needs both versions, while the button depends only on isUpToDate. An unread
  // tag with a known latest version therefore shows a button but no version text.
  return (
    <View style={styles.row}>
      <LuggoItemImage luggo={luggo} hasCircleBatteryStatus={false} width={30} height={45} />
      <View style={styles.texts}>
        <Typography variant="header5">{luggo.name}</Typography>
        {Boolean(version && latestVersion) && (
          <Typography variant="small3">
            {t(versionTextKey(isUpToDate, Boolean(connectedDevice)), version)}
          </Typography>
        )}
      </View>
      {!isUpToDate && (
        <PillButton
          variant="secondaryBlue"
          textVariant="body9"
          textColor="darkBlue"
          onPress={updateOrConnect}
        >
          {t(connectedDevice ? 'luggo_pro_software_update_update' : 'luggo_pro_software_update_connect')}
        </PillButton>
      )}
    </View>
  );
}

/**
 * The texts take the width left between the picture and the button, so a long name wraps instead
 * of pushing the button out of the row.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: SPACINGS.c16,
    paddingVertical: SPACINGS.c16,
    borderBottomWidth: 1,
    borderBottomColor: COLORS.lightGray,
  },
  texts: { flex: 1, gap: SPACINGS.c04 },
});
