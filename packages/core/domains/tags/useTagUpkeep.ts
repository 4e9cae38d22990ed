import { useQueryClient } from '@tanstack/react-query';
import { useEffect } from 'react';
import { isAnyLuggoFlightLinkStatusPending, isTagLinked } from './linkStatus';
import { renewTags } from './tagCache';
import { useLuggoGetTagsQuery } from './useLuggoGetTagsQuery';

const SETTLING_MS = 5_000;
const TRAVELLING_MS = 120_000;

/** The backend settles a change of a link within moments, and a linked bag travels on. Neither always comes with a push. */
export function useTagUpkeep() {
  const queryClient = useQueryClient();
  const [tagList] = useLuggoGetTagsQuery({ enabled: false });
  const tags = tagList?.tags ?? [];
  const isSettling = isAnyLuggoFlightLinkStatusPending(tags);
  const periodMs = isSettling ? SETTLING_MS : TRAVELLING_MS;
  const isWanted = isSettling || tags.some(isTagLinked);

  useEffect(() => {
    if (!isWanted) return;
    const timer = setInterval(() => renewTags(queryClient), periodMs);
    return () => clearInterval(timer);
  }, [isWanted, periodMs, queryClient]);
}
