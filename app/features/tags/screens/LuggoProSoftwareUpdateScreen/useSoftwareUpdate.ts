/*
 * Carries one software update from the choice of a tag to its result. Choosing stores the tag with
 * its device and opens the sheet, proceeding starts the transfer, and the promise ends in success
 * or failure. The stage ties these together: it shows the overlay, holds back a second start and
 * names the page event after a success.
 */
import type { LuggoFirmwareInfo, LuggoTag } from '@tarvo/api/records';
import { useLogPageEvent } from '@tarvo/core/analytics/useTrackingHelper';
import { DFU_ERROR_TRANSLATION_MAPPING, toDFUError } from '@tarvo/core/domains/tags/firmware/DFUError';
import { useDFU } from '@tarvo/core/domains/tags/firmware/useDFU';
import { useSprintfTranslation } from '@tarvo/core/language/useSprintfTranslation';
import { debugLogger } from '@tarvo/core/logging/debugLogger';
import { useFrontCheck } from '@tarvo/core/navigation/front';
import { useTypedNavigation } from '@tarvo/core/navigation/useTypedNavigation';
import type { BluetoothDevice } from '@tarvo/platform/bluetooth/types';
import { useCustomBottomSheetModal } from '@tarvo/ui/hooks/useCustomBottomSheetModal';
import { useSnackbar } from '@tarvo/ui/providers/snackbar/snackbarContext';
import { useState } from 'react';

const debug = debugLogger('tarvo:app:screens:LuggoProSoftwareUpdateScreen');

export function useSoftwareUpdate(latest: LuggoFirmwareInfo | undefined, onUpdated: () => void) {
  const { t } = useSprintfTranslation();
  const navigation = useTypedNavigation();
  const isInFront = useFrontCheck();
  const { showSnackbar } = useSnackbar();
  const { startDFU } = useDFU(latest?.url);
  const [isConfirming, startConfirming, stopConfirming] = useCustomBottomSheetModal();
  // Outlasts the sheet, which goes on showing the name while it closes.
  const [chosen, setChosen] = useState<{ tag: LuggoTag; device: BluetoothDevice }>();
  const [stage, setStage] = useState<'idle' | 'updating' | 'updated'>('idle');

  // The page has a name only in the updated stage, so the other stages give the event none.
  useLogPageEvent({
    pageName: stage === 'updated' ? 'luggoProGetMessageUpdatedScreen' : undefined,
    firebase: { eventType: 'message', eventParams: { tag_id: chosen?.tag.id } },
  });

  // Leaves the updated stage of an earlier run, so that a later success is a change of stage
  // again.
  function choose(tag: LuggoTag, device: BluetoothDevice) {
    setStage('idle');
    setChosen({ tag, device });
    startConfirming();
  }

  function succeed({ name }: LuggoTag) {
    setStage('updated');
    showSnackbar({ message: t('luggo_pro_software_update_success', name, latest?.version ?? '') });
    onUpdated();
  }

  function fail(error: unknown) {
    debug('Update failed:', error);
    // Takes the overlay away before either form of the error is shown.
    setStage('idle');
    // A link or a notification can have led away from the overlay.
    if (!isInFront())
      return showSnackbar({ type: 'error', message: t('luggo_pro_software_update_failed_header') });
    // Any thrown value is first reduced to a DFU error, whose type picks the text. The error
    // screen gets the finished text and needs no knowledge of the error.
    const errorMessage = t(DFU_ERROR_TRANSLATION_MAPPING[toDFUError(error).type]);
    navigation.navigate('LuggoProSoftwareUpdateFailedErrorScreen', { errorMessage });
  }

  function proceed() {
    // The sheet gives no arguments, so the tag has to come from the stored choice. Without one, or
    // with an update already running as of this render, nothing starts.
    if (!chosen || stage === 'updating') return;
    setStage('updating');
    // Passing fail as the second argument limits it to a rejected transfer; an exception inside
    // succeed would not be reported as a failed update.
    startDFU(chosen.device.id, chosen.device.name).then(() => succeed(chosen.tag), fail);
  }

  return {
    tagName: chosen?.tag.name,
    isConfirming,
    isUpdating: stage === 'updating',
    choose,
    proceed,
    stopConfirming,
  };
}
