import { findDeviceNamed, useLuggoProBluetooth } from '@tarvo/core/domains/tags/pro/useLuggoProBluetooth';
import { useLuggoGetAllTagsByDeviceNamesQuery } from '@tarvo/core/domains/tags/tagQueries';
import { useLuggoGetTagsQuery } from '@tarvo/core/domains/tags/useLuggoGetTagsQuery';
import { useState } from 'react';

export const SEARCH_SECONDS = 60;

export interface LuggoProPairingDevice {
  id: string;
  deviceName: string;
  owned: boolean;
  lost: boolean;
}

export interface Countdown {
  /** Changes whenever the search begins afresh. */
  key: number;
  secondsLeft: number;
  onTick(secondsLeft: number): void;
  onComplete(): void;
}

/** The tags nearby that the tag service knows, and the time left to look for more. */
export function useTagSearch(initialSeconds: number) {
  const [isBluetoothNoticeShown, setIsBluetoothNoticeShown] = useState(false);
  const { discoveredDevices, startScanning, stopScanning } = useLuggoProBluetooth({
    onBluetoothDisabled: () => setIsBluetoothNoticeShown(true),
  });
  const [secondsLeft, setSecondsLeft] = useState(initialSeconds);
  const [lastReset, setLastReset] = useState({ count: 0, seconds: initialSeconds });
  const [ownTags] = useLuggoGetTagsQuery();
  const [knownTags, lookup] = useLuggoGetAllTagsByDeviceNamesQuery(
    discoveredDevices.flatMap(({ name }) => name ?? []),
  );

  const rows = (knownTags?.tags ?? [])
    .filter(({ deviceName }) => findDeviceNamed(discoveredDevices, deviceName))
    .map(({ id, deviceName }): LuggoProPairingDevice => {
      const ownTag = ownTags?.tags?.find((tag) => tag.id === id);
      return { id, deviceName, owned: Boolean(ownTag), lost: ownTag?.lost ?? false };
    });

  /** 0 ends the search, and keeps what it has found. */
  function reset(seconds: number) {
    setSecondsLeft(seconds);
    setLastReset(({ count }) => ({ count: count + 1, seconds }));
    stopScanning();
    if (seconds > 0) startScanning();
  }

  const countdown: Countdown = {
    key: lastReset.count,
    secondsLeft,
    onTick: setSecondsLeft,
    // Once there is a list, more tags may join it for as long as it shows.
    onComplete: () => rows.length === 0 && stopScanning(),
  };

  return {
    rows,
    /** Which of the devices are tags that can be registered. */
    lookup,
    discoveredDevices,
    countdown: secondsLeft > 0 ? countdown : undefined,
    /** What the naming screen hands back: the value of the last reset, not the seconds on the ring. */
    handOverSeconds: lastReset.seconds,
    reset,
    stopScanning,
    isBluetoothNoticeShown,
    hideBluetoothNotice: () => setIsBluetoothNoticeShown(false),
  };
}
