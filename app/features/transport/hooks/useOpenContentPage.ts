/*
 * Returns a function that opens the content page inside GeneralStack, with parameters typed by
 * that screen's route.
 */
import type { RouteParams } from '@tarvo/core/navigation/routes';
import { useTypedNavigation } from '@tarvo/core/navigation/useTypedNavigation';

export function useOpenContentPage() {
  const navigation = useTypedNavigation();
  return (params: RouteParams['ContentfulPageScreen']) =>
    navigation.navigate('GeneralStack', { screen: 'ContentfulPageScreen', params });
}
