import { useFrontCheck } from '@tarvo/core/navigation/front';
import { screenReader } from '@tarvo/platform/screenReader';
import { useEffect, useRef } from 'react';

/** Lists that fail together and banners over one another have the same news, and the first to come up tells it. */
const ECHO_MS = 1000;
const justTold = new Set<string>();

/** Has a text read out when it comes up or changes, unless its page is covered. What is there from the start is not. */
export function useAnnouncement(text: string | undefined, isNewsAtStart = false) {
  const isInFront = useFrontCheck();
  const lastText = useRef(isNewsAtStart ? undefined : text);
  useEffect(() => {
    const isNews = text !== lastText.current && isInFront();
    lastText.current = text;
    if (!text || !isNews || justTold.has(text)) return;
    screenReader.announce(text);
    justTold.add(text);
    const forget = () => void justTold.delete(text);
    const timer = setTimeout(forget, ECHO_MS);
    return () => {
      clearTimeout(timer);
      forget();
    };
  }, [text, isInFront]);
}
