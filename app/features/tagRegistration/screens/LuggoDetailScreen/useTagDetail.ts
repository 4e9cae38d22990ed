import { useFlightOperatingFlightSegmentsGetInfoQuery } from '@tarvo/core/domains/flights/flightQueries';
import {
  getAnswerStatus,
  useLuggoGetBaggageHistoryQuery,
  useLuggoGetTagByTagIdQuery,
} from '@tarvo/core/domains/tags/tagQueries';
import { useSprintfTranslation } from '@tarvo/core/language/useSprintfTranslation';
import { useSnackbar } from '@tarvo/ui/providers/snackbar/snackbarContext';
import { useState } from 'react';

const NO_HISTORY = 'Baggage history not found!';

export function useTagDetail(tagId: string) {
  const { t } = useSprintfTranslation();
  const { showSnackbar } = useSnackbar();
  const [payload, tagQuery] = useLuggoGetTagByTagIdQuery(tagId);
  const [history, historyQuery] = useLuggoGetBaggageHistoryQuery(tagId);
  const [refreshing, setRefreshing] = useState(false);

  // A refused request counts as an answer, and would take the tag off the screen.
  const [tag, setTag] = useState(payload?.tag);
  if (payload?.tag && payload.tag !== tag) setTag(payload.tag);
  const [flightInfo] = useFlightOperatingFlightSegmentsGetInfoQuery(tag?.linkedFlight?.flightIdentifier);

  const hasHistoryFailed = (answer: typeof historyQuery.data) =>
    !answer?.data?.data && getAnswerStatus(answer)?.message !== NO_HISTORY;

  async function reload() {
    setRefreshing(true);
    const tagAnswer = await tagQuery.refetch();
    const historyAnswer = await historyQuery.refetch();
    setRefreshing(false);
    if (
      tagAnswer.isError ||
      !tagAnswer.data?.data ||
      historyAnswer.isError ||
      hasHistoryFailed(historyAnswer.data)
    )
      showSnackbar({ type: 'error', message: t('luggo_detail_error_updating_tag') });
  }

  return {
    tag,
    history,
    linkedFlight: flightInfo?.flight,
    refreshing,
    isLoading: tagQuery.isLoading || historyQuery.isLoading,
    isTagFetching: tagQuery.isFetching,
    isHistoryError: hasHistoryFailed(historyQuery.data),
    refetchTag: tagQuery.refetch,
    reload: () => void reload(),
  };
}

export type TagDetail = ReturnType<typeof useTagDetail>;
