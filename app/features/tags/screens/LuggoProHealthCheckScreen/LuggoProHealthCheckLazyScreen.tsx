import { isLuggoPro } from '@tarvo/core/domains/tags/tagModel';
import { useLuggoGetTagByTagIdQuery } from '@tarvo/core/domains/tags/tagQueries';
import { useSprintfTranslation } from '@tarvo/core/language/useSprintfTranslation';
import type { ScreenProps } from '@tarvo/core/navigation/routes';
import { useTypedNavigation } from '@tarvo/core/navigation/useTypedNavigation';
import { useHeaderNavigationV2 } from '@tarvo/ui/hooks/useHeaderNavigationV2';
import { LoadingContainer } from '@tarvo/ui/molecules/LoadingContainer';
import { useSnackbar } from '@tarvo/ui/providers/snackbar/snackbarContext';
import { PageContainer } from '@tarvo/ui/templates/PageContainer';
import { useEffect, useEffectEvent, useRef } from 'react';

/** Opens the health check from a link, which carries only the tag's id. */
export function LuggoProHealthCheckLazyScreen({ route }: ScreenProps<'LuggoProHealthCheckLazyModalScreen'>) {
  const navigation = useTypedNavigation();
  const { t } = useSprintfTranslation();
  const { showSnackbar } = useSnackbar();
  const [payload, query] = useLuggoGetTagByTagIdQuery(route.params.id);
  const hasMovedOn = useRef(false);
  useHeaderNavigationV2();

  const moveOn = useEffectEvent(() => {
    if (hasMovedOn.current) return;
    hasMovedOn.current = true;
    const tag = payload?.tag;
    if (tag && isLuggoPro(tag))
      return navigation.replace('LuggoProHealthCheckScreen', { targetedLuggo: tag });

    // The bar belongs to the screen in front, so this one must be gone first.
    navigation.goBack();
    const message = t(tag ? 'luggo_pro_generic_error_contact_support' : 'luggo_pro_health_check_error_body');
    showSnackbar({ message, type: 'error' });
  });
  useEffect(() => {
    if (!query.isFetching) moveOn();
  }, [query.isFetching]);

  return (
    <PageContainer>
      <LoadingContainer isLoading />
    </PageContainer>
  );
}
