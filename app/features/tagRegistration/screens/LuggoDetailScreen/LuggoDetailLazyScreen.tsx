import { useLuggoGetTagByTagIdQuery } from '@tarvo/core/domains/tags/tagQueries';
import type { ScreenProps } from '@tarvo/core/navigation/routes';
import { useTypedNavigation } from '@tarvo/core/navigation/useTypedNavigation';
import { useHeaderNavigationV2 } from '@tarvo/ui/hooks/useHeaderNavigationV2';
import { LoadingContainer } from '@tarvo/ui/molecules/LoadingContainer';
import { PageContainer } from '@tarvo/ui/templates/PageContainer';
import { useEffect, useEffectEvent, useRef } from 'react';

/** Opens a tag from a link, which carries only its id. */
export function LuggoDetailLazyScreen({ route }: ScreenProps<'LuggoDetailLazyModalScreen'>) {
  const navigation = useTypedNavigation();
  const [payload, { isFetching }] = useLuggoGetTagByTagIdQuery(route.params.id);
  const hasMovedOn = useRef(false);
  useHeaderNavigationV2();

  const moveOn = useEffectEvent(() => {
    if (hasMovedOn.current) return;
    hasMovedOn.current = true;
    if (payload?.tag) navigation.replace('LuggoDetailModalScreen', { luggo: payload.tag });
    else navigation.goBack();
  });
  useEffect(() => {
    if (!isFetching) moveOn();
  }, [isFetching]);

  return (
    <PageContainer>
      <LoadingContainer isLoading />
    </PageContainer>
  );
}
