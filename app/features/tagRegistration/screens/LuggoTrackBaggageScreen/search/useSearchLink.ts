/*
 * Links the selected tags to the chosen flight and deals with the outcome. Control runs from
 * confirm, through the notification permission, to proceed, which sends the batch and ends in
 * onLinked or onFailure. If the permission is missing, confirm stops at a sheet, and calling
 * proceed from there carries on without asking again. The target comes from the flight choice and
 * the tags from the selection, which is emptied after a failure.
 */
import { COMMON_PERMISSION_STATUS_MAPPING } from '@tarvo/core/analytics/labels/dialogs';
import { FIREBASE_SCREEN_NAME_MAPPING } from '@tarvo/core/analytics/labels/tags';
import { useLogTap } from '@tarvo/core/analytics/useLogTap';
import { useLogPageEvent } from '@tarvo/core/analytics/useTrackingHelper';
import { errorText } from '@tarvo/core/domains/tags/errorText';
import type { LuggoFlightSearchRow } from '@tarvo/core/domains/tags/flightSearchRows';
import { useLuggoBatchPostFlightLinksMutation } from '@tarvo/core/domains/tags/linkMutations';
import { isAnyLuggoFlightLinkStatusPending } from '@tarvo/core/domains/tags/linkStatus';
import { isLuggoPro } from '@tarvo/core/domains/tags/tagModel';
import { useState } from 'react';
import { readNotificationPermission } from '../../../hooks/notificationPermission';
import { useFlowExits } from '../../../hooks/useFlowExits';
import { useOneAtATime } from '../../../hooks/useOneAtATime';
import type { Sheets } from '../../../hooks/useSheets';
import type { TagSelection } from '../useTagSelection';
import { useTellRefusal } from '../useTellRefusal';
import { useEnsureTracked } from './useEnsureTracked';
import type { LuggoLinkTarget, SearchSheet } from './useFlightChoice';
import { useLinkSuccessSheet } from './useLinkSuccessSheet';

interface SearchLink {
  flight?: LuggoFlightSearchRow;
  /**
   * Without it proceed does nothing, even if a flight is set.
   */
  target?: LuggoLinkTarget;
  selection: TagSelection;
  sheets: Sheets<SearchSheet>;
}

const { linkTagScreen, luggoProTransitFlightScreen } = FIREBASE_SCREEN_NAME_MAPPING;

export function useSearchLink({ flight, target, selection, sheets }: SearchLink) {
  const logTap = useLogTap({ screen_name: linkTagScreen });
  const exits = useFlowExits();
  const ensureTracked = useEnsureTracked();
  const showSuccess = useLinkSuccessSheet();
  const tellRefusal = useTellRefusal();
  // Bound to the ids selected at this render, so the request covers the same tags that the
  // handlers below report on.
  const [, batchLink] = useLuggoBatchPostFlightLinksMutation(selection.tags.map(({ id }) => id));
  // The text of the last failure, kept only for the error event below.
  const [message, setMessage] = useState<string>();

  useLogPageEvent({
    pageName: 'luggoProTransitFlightErrorScreen',
    firebase: { eventType: 'error', eventParams: { screen: luggoProTransitFlightScreen, message } },
  });

  function onLinked(flightId: string) {
    // Not awaited, so that tracking the flight holds up neither the success message nor the exit.
    void ensureTracked(flightId);
    // Has to come before the exit: it checks whether this screen is in front, and after navigating
    // it would choose the snackbar.
    showSuccess(selection.tags, flight?.flightNumber);
    // A single Pro tag among those linked is enough to lead to the upselling screen.
    if (selection.tags.some(isLuggoPro)) exits.overFirstScreen('LuggoProLinkedUpsellingScreen', undefined);
    else exits.toTagCentre();
  }

  function onFailure(flightId: string, error: unknown) {
    // A batch can fail in part. The flight is tracked as soon as one of its tags was linked, just
    // as after a full success.
    const isAnyLinked = tellRefusal(error, selection.tags, flight?.flightNumber);
    if (isAnyLinked) void ensureTracked(flightId);
    selection.clear();
    setMessage(errorText(error));
  }

  const proceed = useOneAtATime(async () => {
    if (!target) return;
    // Checked at the time of linking, and for the whole selection: one tag with a pending link
    // holds back all of them.
    if (isAnyLuggoFlightLinkStatusPending(selection.tags)) return sheets.open('linkPending');
    // Both handlers go into one then, so an error thrown by onLinked is not mistaken for a refused
    // link. A failed request ends in onFailure and does not reject proceed.
    await batchLink.mutateAsync({ identifier: target.flightId, viaAirport: target.iata }).then(
      () => onLinked(target.flightId),
      (error) => onFailure(target.flightId, error),
    );
  });

  async function confirm() {
    logTap('linkTAGProceedLinkTAGTap', { button_name: COMMON_PERMISSION_STATUS_MAPPING.PROCEED });
    // The permission is read anew on each confirm, since it can be changed in the system settings
    // meanwhile.
    if (await readNotificationPermission()) await proceed();
    else sheets.open('notifications');
  }

  return { confirm, proceed, isPending: batchLink.isPending };
}
