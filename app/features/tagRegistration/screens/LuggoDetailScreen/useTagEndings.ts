/*
 * Runs the three actions that end something for a tag: unlinking its flight, reporting it lost and
 * unregistering it. Each goes through one shared routine that waits for the server, closes the
 * sheet it came from and shows the outcome. Reporting and unregistering then leave for the tag
 * centre, while unlinking stays on the page.
 */
import type { LuggoTag } from '@tarvo/api/records';
import { useLuggoDeleteFlightLinkMutation } from '@tarvo/core/domains/tags/linkMutations';
import { isAnyLuggoFlightLinkStatusPending, isTagLinked } from '@tarvo/core/domains/tags/linkStatus';
import { letGoOfTag } from '@tarvo/core/domains/tags/pro/connections';
import {
  useLuggoUnregisterTagMutation,
  useLuggoUpdateTagMutation,
} from '@tarvo/core/domains/tags/tagMutations';
import { useSprintfTranslation } from '@tarvo/core/language/useSprintfTranslation';
import { useSnackbar } from '@tarvo/ui/providers/snackbar/snackbarContext';
import { useFlowExits } from '../../hooks/useFlowExits';
import { useOneAtATime } from '../../hooks/useOneAtATime';
import type { Sheets } from '../../hooks/useSheets';
import type { TagDetail } from './useTagDetail';

export type DetailSheet =
  'options' | 'unlink' | 'reportLost' | 'unregister' | 'unableToUnregister' | 'idHelp' | 'linkPending';

export interface TagEndingsInput {
  tag: LuggoTag;
  /** As it stands in the name field. */
  name: string;
  detail: TagDetail;
  sheets: Sheets<DetailSheet>;
}

/** Un-tracking the flight, reporting the tag lost and unregistering it, each once its sheet is confirmed. */
export function useTagEndings({ tag, name, detail, sheets }: TagEndingsInput) {
  const { t } = useSprintfTranslation();
  const { showSnackbar } = useSnackbar();
  const exits = useFlowExits();
  // Hooks must run on every render, so the unlink mutation is set up even for a tag without a
  // flight, and the fallbacks merely fill its arguments.
  const { flightIdentifier = '', viaAirport = '' } = tag.linkedFlight ?? {};
  const [, unlinking] = useLuggoDeleteFlightLinkMutation(tag.id, flightIdentifier, viaAirport);
  const [, update] = useLuggoUpdateTagMutation(tag.id);
  const [, unregistering] = useLuggoUnregisterTagMutation();

  // The work has already started when it is passed in. Its result is reduced to true or false, so
  // the sheet closes on a failure too, and onDone runs after success alone.
  async function attempt(sheet: DetailSheet, work: Promise<unknown>, message: string, onDone?: () => void) {
    const isDone = await work.then(
      () => true,
      () => false,
    );
    sheets.close(sheet);
    showSnackbar(
      isDone ? { type: 'info', message } : { type: 'error', message: t('luggo_register_lost_error') },
    );
    if (isDone) onDone?.();
  }

  const unlink = useOneAtATime(async () => {
    // Returns before attempt, so no request is sent while a link is still pending.
    if (isAnyLuggoFlightLinkStatusPending([tag])) return sheets.open('linkPending');
    await attempt('unlink', unlinking.mutateAsync(), t('flight_detail_unlink_luggo_success_message'));
  });

  // The order matters: a failed unlink stops the tag from being unregistered, and the phone lets
  // go of the tag once the server has accepted both. If the second request fails, the flight stays
  // unlinked.
  async function unlinkAndUnregister() {
    if (isTagLinked(tag)) await unlinking.mutateAsync();
    await unregistering.mutateAsync(tag.id);
    letGoOfTag(tag);
  }

  // The unlink mutation is shared, so a plain unlink also raises isUnregistering. isUnlinking
  // lasts through a refetch of the tag as well.
  return {
    isUnlinking: unlinking.isPending || detail.tagQuery.isFetching,
    isReporting: update.isPending,
    isUnregistering: unlinking.isPending || unregistering.isPending,
    isUnregistered: unregistering.isSuccess,
    unlink: () => void unlink(),
    reportLost: () =>
      void attempt(
        'reportLost',
        update.mutateAsync({ lost: true }),
        t('luggo_list_luggo_report_lost', name),
        exits.toTagCentre,
      ),
    unregister: () =>
      void attempt(
        'unregister',
        unlinkAndUnregister(),
        t('luggo_list_luggo_unregistered', name),
        exits.toTagCentre,
      ),
  };
}
