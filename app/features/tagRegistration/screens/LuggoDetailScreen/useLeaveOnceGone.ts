import { useIsFocused } from '@react-navigation/native';
import type { LuggoTag } from '@tarvo/api/records';
import { letGoOfTag } from '@tarvo/core/domains/tags/pro/connections';
import { useSprintfTranslation } from '@tarvo/core/language/useSprintfTranslation';
import { useSnackbar } from '@tarvo/ui/providers/snackbar/snackbarContext';
import { useEffect, useEffectEvent } from 'react';
import { useFlowExits } from '../../hooks/useFlowExits';

/** A tag can be unregistered on another phone while its page is open here, or before the list has heard of it. */
export function useLeaveOnceGone(tag: LuggoTag, isGone: boolean) {
  const { t } = useSprintfTranslation();
  const { showSnackbar } = useSnackbar();
  const exits = useFlowExits();
  const isFocused = useIsFocused();

  const leave = useEffectEvent(() => {
    letGoOfTag(tag);
    showSnackbar({ type: 'info', message: t('luggo_list_luggo_unregistered', tag.name) });
    exits.toTagCentre();
  });
  useEffect(() => {
    if (isGone && isFocused) leave();
  }, [isGone, isFocused]);
}
