/*
 * Joins the search for tags to the attempt to pair one, and turns the end of an attempt into a
 * failure notice or a move to another screen. A chosen row is matched to its Bluetooth device,
 * scanning stops, and the attempt takes over. Gaining focus starts both afresh, and losing it
 * stops the scan and any unfinished attempt.
 */
import {
  FIREBASE_SCREEN_NAME_MAPPING,
  LUGGO_PRO_BUTTON_NAME_MAPPING,
} from '@tarvo/core/analytics/labels/tags';
import { useLogTap } from '@tarvo/core/analytics/useLogTap';
import { findDeviceNamed } from '@tarvo/core/domains/tags/pro/useLuggoProBluetooth';
import type { RouteParams } from '@tarvo/core/navigation/routes';
import { useOnFocusChange } from '@tarvo/core/navigation/useOnFocusChange';
import { useTypedNavigation } from '@tarvo/core/navigation/useTypedNavigation';
import { useCustomBottomSheetModal } from '@tarvo/ui/hooks/useCustomBottomSheetModal';
import { useEffect, useEffectEvent } from 'react';
import { usePairingAttempt } from './usePairingAttempt';
import { type LuggoProPairingDevice, SEARCH_SECONDS, useTagSearch } from './useTagSearch';

export function usePairing({
  cachedTime,
  from,
  targetedLuggo,
}: RouteParams['LuggoProBluetoothPairingScreen'] = {}) {
  const navigation = useTypedNavigation();
  const logTap = useLogTap({ screen_name: FIREBASE_SCREEN_NAME_MAPPING.luggoProBluetoothPairingScreen });
  // With || a cachedTime of 0 also gives the full 60 seconds, where ?? would start a search that
  // is over at once. A cachedTime of 20 starts at 20.
  const startSeconds = cachedTime || SEARCH_SECONDS;
  const search = useTagSearch(startSeconds);
  const [hasFailed, showFailure, dismissFailure] = useCustomBottomSheetModal();

  const { attempt, begin, abandon, breakOff } = usePairingAttempt((outcome, { id, deviceName }) => {
    if (outcome === 'failed') showFailure();
    // Ends the search but keeps its rows, so after a failure the list is still there to choose
    // from.
    if (outcome !== 'activated') search.reset(0);
    else if (from && targetedLuggo) navigation.navigate(from, { targetedLuggo });
    else {
      navigation.navigate('LuggoProNamingAndTrackingScreen', {
        tagId: id,
        tagDeviceName: deviceName,
        cachedTime: search.handOverSeconds,
      });
    }
  });

  // Going back from the naming screen returns to this same screen, which must then search again.
  useOnFocusChange({
    onFocus() {
      abandon();
      search.reset(startSeconds);
    },
    // An activated attempt survives breakOff, so the connecting view does not flash back to the
    // list during the move; onFocus clears it on return.
    onBlur() {
      search.stopScanning();
      breakOff();
    },
  });

  /** With a target, it is the target that gets paired, whichever row is handed in. */
  function select(row: LuggoProPairingDevice) {
    logTap('luggoProBluetoothPairingRegisterConnectTap', { tag_id: targetedLuggo?.id ?? '' });
    // Setting lost to false makes the attempt skip the recovery step and go on to activation.
    const tag = targetedLuggo
      ? { ...row, id: targetedLuggo.id, deviceName: targetedLuggo.deviceName ?? '', lost: false }
      : row;
    const device = findDeviceNamed(search.discoveredDevices, tag.deviceName);
    if (!device) return;
    search.stopScanning();
    begin(tag, device);
  }

  // After a failure the scan is over and nothing more is found, so another attempt takes a press.
  const foundCount = search.rows.length && search.discoveredDevices.length;
  // As an effect event it reads the latest rows and attempt without making the effect below depend
  // on them. Otherwise the end of a failed attempt would start the next one by itself.
  const selectTarget = useEffectEvent(() => {
    const [firstRow] = search.rows;
    if (targetedLuggo && firstRow && !attempt) select(firstRow);
  });
  // With no rows the count is 0, however many devices were discovered. With 1 row and 3 devices it
  // is 3 and the target is tried; a fourth device makes it 4 and gives another try if no attempt
  // is under way.
  useEffect(() => {
    if (foundCount > 0) selectTarget();
  }, [foundCount]);

  // Clears an ended attempt first, since begin ignores a new tag while one is set. The search then
  // gets the full time, whatever cachedTime was.
  function retry() {
    logTap('luggoProCenterRetryConnectingOnPairYourTAGViaBluetoothTap', {
      screen_name: FIREBASE_SCREEN_NAME_MAPPING.luggoProPairingInstructions,
      button_name: LUGGO_PRO_BUTTON_NAME_MAPPING.RETRY_CONNECTION_BUTTON_NAME,
    });
    abandon();
    search.reset(SEARCH_SECONDS);
  }

  return { attempt, search, select, retry, hasFailed, dismissFailure };
}
