import { useFrontCheck } from '@tarvo/core/navigation/front';
import { screenReader } from '@tarvo/platform/screenReader';
import { useEffect, useRef } from 'react';

/** Has a text read out when it comes up or changes, unless its page is covered. What is there from the start is not. */
export function useAnnouncement(text: string | undefined, isNewsAtStart = false) {
  const isInFront = useFrontCheck();
  const lastText = useRef(isNewsAtStart ? undefined : text);
  useEffect(() => {
    if (text && text !== lastText.current && isInFront()) screenReader.announce(text);
    lastText.current = text;
  }, [text, isInFront]);
}
