import { useEffect, useEffectEvent } from 'react';
import { contentHash } from './contentHash';
import type { EventType } from './eventNames';
import { PAGE_PARTS, type PageTagging } from './pages/pageTable';
import type { EventParams } from './requests';
import { logPageTagging } from './senders';

/** Sends a page view when it first applies, and again whenever its contents change. */
export function usePageTagging(
  tagging: PageTagging,
  eventType: EventType | undefined,
  memberId: string,
  params: EventParams | undefined,
) {
  const parts = PAGE_PARTS.map((part) => tagging[part] ?? '');
  // A parameter that is still loading holds the event back; null and the empty text are values.
  const isComplete = eventType && parts.some(Boolean) && !Object.values(params ?? {}).includes(undefined);
  const viewHash = isComplete ? contentHash({ parts, eventType, memberId, params }) : undefined;

  const send = useEffectEvent(() => eventType && logPageTagging(parts, eventType, params, memberId));

  useEffect(() => {
    if (viewHash) send();
  }, [viewHash]);
}
