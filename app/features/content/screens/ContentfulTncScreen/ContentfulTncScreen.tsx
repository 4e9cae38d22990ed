import { lookUp } from '@tarvo/core/analytics/lookUp';
import { TNC_TITLES } from '@tarvo/core/domains/content/ids/terms';
import { useMetaContentfulTncQuery } from '@tarvo/core/domains/content/queries/terms';
import { useSprintfTranslation } from '@tarvo/core/language/useSprintfTranslation';
import type { ScreenProps } from '@tarvo/core/navigation/routes';
import { useRefetchOnFocus } from '@tarvo/core/navigation/useRefetchOnFocus';
import { useHeaderNavigationV2 } from '@tarvo/ui/hooks/useHeaderNavigationV2';
import { Markdown } from '@tarvo/ui/organisms/Markdown/Markdown';
import { ActionPage } from '@tarvo/ui/templates/ActionPage';
import { SPACINGS } from '@tarvo/ui/tokens/spacings';
import { StyleSheet } from 'react-native';
import { ContentfulTncButtonView } from './ContentfulTncButtonView';

export function ContentfulTncScreen({ route }: ScreenProps<'ContentfulTncScreen'>) {
  const { id, title } = route.params;
  const { tFromData } = useSprintfTranslation();
  const [terms, { isError, refetch }] = useMetaContentfulTncQuery(id);

  useHeaderNavigationV2({
    headerTitle: title ?? tFromData(lookUp(TNC_TITLES, id) ?? ''),
    headerTitleStyle: styles.title,
  });
  // At the first focus this joins the query's own request.
  useRefetchOnFocus(refetch);

  return (
    <ActionPage foot={<ContentfulTncButtonView id={id} />}>
      {terms && !isError && <Markdown>{terms.body}</Markdown>}
    </ActionPage>
  );
}

const styles = StyleSheet.create({ title: { paddingHorizontal: SPACINGS.c20 } });
