/*
 * Lists the user's Luggo Pros, pairing each with its connected Bluetooth device by device name.
 * Rows read the versions from their tags and hand them up, and the list passes them back down, so
 * a known version outlives its row.
 */
import type { LuggoTag } from '@tarvo/api/records';
import { findDeviceNamed } from '@tarvo/core/domains/tags/pro/useLuggoProBluetooth';
import type { BluetoothDevice } from '@tarvo/platform/bluetooth/types';
import { LoadingContainer } from '@tarvo/ui/molecules/LoadingContainer';
import { useState } from 'react';
import { View } from 'react-native';
import { LuggoProSoftwareUpdateListItem } from './LuggoProSoftwareUpdateListItem';

interface ListProps {
  isLoading: boolean;
  luggoPros: LuggoTag[];
  connectedDevices: BluetoothDevice[];
  /**
   * While this is undefined the rows offer no update or connect button.
   */
  latestVersion?: string;
  onItemUpdateButtonPress(tag: LuggoTag, device: BluetoothDevice): void;
}

export function LuggoProSoftwareUpdateList({
  isLoading,
  luggoPros,
  connectedDevices,
  latestVersion,
  onItemUpdateButtonPress,
}: ListProps) {
  // By tag id. Held here because the rows go while the list reloads.
  const [versions, setVersions] = useState<Record<string, string>>({});

  // Rows can report close together, so a version is merged into the latest known record; merging
  // into the one from this render could lose another row's report.
  return (
    <LoadingContainer isLoading={isLoading}>
      <View>
        {luggoPros.map((luggo) => (
          <LuggoProSoftwareUpdateListItem
            key={luggo.id}
            luggo={luggo}
            connectedDevice={findDeviceNamed(connectedDevices, luggo.deviceName)}
            version={versions[luggo.id]}
            latestVersion={latestVersion}
            onVersionRead={(version) => setVersions((known) => ({ ...known, [luggo.id]: version }))}
            onUpdateButtonPress={onItemUpdateButtonPress}
          />
        ))}
      </View>
    </LoadingContainer>
  );
}
