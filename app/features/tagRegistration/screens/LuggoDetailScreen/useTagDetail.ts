/*
 * Brings together the queries behind one tag's detail page: its record, its baggage history and
 * the flight it is linked to. The flight identifier comes out of the record, so that query has no
 * flight to ask for until a registered record has arrived. A tag that is gone is kept apart from
 * history that could not be loaded, and a manual reload fetches the record and then the history.
 */
import { useFlightOperatingFlightSegmentsGetInfoQuery } from '@tarvo/core/domains/flights/flightQueries';
import { isRegistered } from '@tarvo/core/domains/tags/tagModel';
import {
  useLuggoGetBaggageHistoryQuery,
  useLuggoGetTagByTagIdQuery,
} from '@tarvo/core/domains/tags/tagQueries';
import { refusalOf } from '@tarvo/core/http/failure';
import { useSprintfTranslation } from '@tarvo/core/language/useSprintfTranslation';
import { useSnackbar } from '@tarvo/ui/providers/snackbar/snackbarContext';
import { useState } from 'react';

/**
 * Compared to the letter with the refusal's message, so it must not be translated or reworded.
 */
const NO_HISTORY = 'Baggage history not found!';

export function useTagDetail(tagId: string) {
  const { t } = useSprintfTranslation();
  const { showSnackbar } = useSnackbar();
  const [payload, tagQuery] = useLuggoGetTagByTagIdQuery(tagId);
  const [history, historyQuery] = useLuggoGetBaggageHistoryQuery(tagId);
  const [refreshing, setRefreshing] = useState(false);

  // The record of a tag that is free again is blank, and that of somebody else's is refused.
  const tag = payload?.tag && isRegistered(payload.tag) ? payload.tag : undefined;
  // Stays false while there is neither a refusal nor a record, so a first load does not read as
  // gone.
  const isGone = Boolean(refusalOf(tagQuery.error) || (payload?.tag && !tag));
  const [flightInfo] = useFlightOperatingFlightSegmentsGetInfoQuery(tag?.linkedFlight?.flightIdentifier);

  // A tag without any history is an ordinary case, though it arrives as a refusal. The test goes
  // by missing success, so a query still on its first load counts as well; isHistoryLoading tells
  // the two apart.
  const hasHistoryFailed = ({ isSuccess, error }: Pick<typeof historyQuery, 'isSuccess' | 'error'>) =>
    !isSuccess && refusalOf(error)?.message !== NO_HISTORY;

  // Failure is read from the two answers after the spinner has stopped, and one message covers
  // both.
  async function reload() {
    setRefreshing(true);
    const tagAnswer = await tagQuery.refetch();
    const historyAnswer = await historyQuery.refetch();
    setRefreshing(false);
    if (tagAnswer.isError || hasHistoryFailed(historyAnswer))
      showSnackbar({ type: 'error', message: t('luggo_detail_error_updating_tag') });
  }

  return {
    tag,
    isGone,
    history,
    linkedFlight: flightInfo?.flight,
    refreshing,
    tagQuery,
    isHistoryLoading: historyQuery.isLoading,
    isHistoryError: !history && hasHistoryFailed(historyQuery),
    reload: () => void reload(),
  };
}

export type TagDetail = ReturnType<typeof useTagDetail>;
