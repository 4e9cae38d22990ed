import type { LuggoTag } from '@tarvo/api/records';
import { findDeviceNamed } from '@tarvo/core/domains/tags/pro/useLuggoProBluetooth';
import type { BluetoothDevice } from '@tarvo/platform/bluetooth/types';
import { LoadingContainer } from '@tarvo/ui/molecules/LoadingContainer';
import { View } from 'react-native';
import { LuggoProSoftwareUpdateListItem } from './LuggoProSoftwareUpdateListItem';

interface ListProps {
  isLoading: boolean;
  luggoPros: LuggoTag[];
  connectedDevices: BluetoothDevice[];
  /** By tag id. */
  versions: Record<string, string>;
  latestVersion?: string;
  onVersionRead(tagId: string, version: string): void;
  onItemUpdateButtonPress(tag: LuggoTag, device: BluetoothDevice): void;
}

export function LuggoProSoftwareUpdateList({
  isLoading,
  luggoPros,
  connectedDevices,
  versions,
  latestVersion,
  onVersionRead,
  onItemUpdateButtonPress,
}: ListProps) {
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
            onVersionRead={(version) => onVersionRead(luggo.id, version)}
            onUpdateButtonPress={onItemUpdateButtonPress}
          />
        ))}
      </View>
    </LoadingContainer>
  );
}
