import { useIsFocused } from '@react-navigation/native';
import type { LuggoTag } from '@tarvo/api/records';
import { isRegistered } from '@tarvo/core/domains/tags/tagModel';
import { useLuggoGetTagByTagIdQuery } from '@tarvo/core/domains/tags/tagQueries';
import { isUnanswered } from '@tarvo/core/http/question';
import { useHeaderNavigationV2 } from '@tarvo/ui/hooks/useHeaderNavigationV2';
import { Answered } from '@tarvo/ui/molecules/Answered';
import { LoadingContainer } from '@tarvo/ui/molecules/LoadingContainer';
import { PageContainer } from '@tarvo/ui/templates/PageContainer';
import { useEffect, useEffectEvent, useRef } from 'react';

interface LinkedTagLoaderProps {
  id: string;
  /** Called once, while the page is in front. Without a tag when the member has none with this id. */
  onLoaded(tag?: LuggoTag): void;
}

/** Stands in for a tag's page that a link opens, since a link carries only the id. */
export function LinkedTagLoader({ id, onLoaded }: LinkedTagLoaderProps) {
  const isFocused = useIsFocused();
  const [payload, query] = useLuggoGetTagByTagIdQuery(id);
  const hasMovedOn = useRef(false);
  useHeaderNavigationV2();

  const moveOn = useEffectEvent(() => {
    if (hasMovedOn.current) return;
    hasMovedOn.current = true;
    const tag = payload?.tag;
    onLoaded(tag && isRegistered(tag) ? tag : undefined);
  });
  const isReady = isFocused && !query.isFetching && !isUnanswered(query);
  useEffect(() => {
    if (isReady) moveOn();
  }, [isReady]);

  return (
    <PageContainer>
      <Answered by={[query]}>
        <LoadingContainer isLoading />
      </Answered>
    </PageContainer>
  );
}
