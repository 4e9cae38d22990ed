import { useQueryClient } from '@tanstack/react-query';
import { useEffect } from 'react';
import { useAppState } from '../../device/useAppState';
import { isAnyLuggoFlightLinkStatusPending, isTagLinked } from './linkStatus';
import { renewTags } from './tagCache';
import { useLuggoGetTagsQuery } from './useLuggoGetTagsQuery';

const SETTLING_MS = 5_000;
const TRAVELLING_MS = 120_000;

/**
 * The backend settles a change of a link within moments, and a linked bag travels on. Neither always comes with a push.
 * A link that stays unsettled is asked for ever less often.
 */
export function useTagUpkeep() {
  const queryClient = useQueryClient();
  const [tagList] = useLuggoGetTagsQuery({ enabled: false });
  const tags = tagList?.tags ?? [];
  const settling = tags
    .filter((tag) => isAnyLuggoFlightLinkStatusPending([tag]))
    .map(({ id }) => id)
    .join();
  const isWanted = useAppState() === 'active' && (settling !== '' || tags.some(isTagLinked));

  useEffect(() => {
    if (!isWanted) return;
    let timer: ReturnType<typeof setTimeout>;
    function renewAfter(pauseMs: number) {
      timer = setTimeout(() => {
        renewTags(queryClient);
        renewAfter(Math.min(2 * pauseMs, TRAVELLING_MS));
      }, pauseMs);
    }
    renewAfter(settling ? SETTLING_MS : TRAVELLING_MS);
    return () => clearTimeout(timer);
  }, [isWanted, settling, queryClient]);
}
