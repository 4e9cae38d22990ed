/*
 * Shows one terms text as Markdown, with the action that belongs to its id at the foot. The id
 * from the route drives the query, the fallback title and the foot, and the text is fetched again
 * when the screen gains focus.
 */
import { lookUp } from '@tarvo/core/analytics/lookUp';
import { TNC_TITLES } from '@tarvo/core/domains/content/ids/terms';
import { useMetaContentfulTncQuery } from '@tarvo/core/domains/content/queries/terms';
import { useSprintfTranslation } from '@tarvo/core/language/useSprintfTranslation';
import type { ScreenProps } from '@tarvo/core/navigation/routes';
import { useRefetchOnFocus } from '@tarvo/core/navigation/useRefetchOnFocus';
import { useHeaderNavigationV2 } from '@tarvo/ui/hooks/useHeaderNavigationV2';
import { Answered } from '@tarvo/ui/molecules/Answered';
import { Markdown } from '@tarvo/ui/organisms/Markdown/Markdown';
import { ActionPage } from '@tarvo/ui/templates/ActionPage';
import { SPACINGS } from '@tarvo/ui/tokens/spacings';
import { StyleSheet } from 'react-native';
import { ContentfulTncButtonView } from './ContentfulTncButtonView';

export function ContentfulTncScreen({ route }: ScreenProps<'ContentfulTncScreen'>) {
  const { id, title } = route.params;
  const { tFromData } = useSprintfTranslation();
  const [terms, query] = useMetaContentfulTncQuery(id);

  // A title from the route comes first; otherwise the id is looked up in TNC_TITLES and
  // translated, with an unknown id ending up as an empty key.
  useHeaderNavigationV2({
    headerTitle: title ?? tFromData(lookUp(TNC_TITLES, id) ?? ''),
    headerTitleStyle: styles.title,
  });
  // At the first focus this joins the query's own request.
  useRefetchOnFocus(query.refetch);

  // The foot depends on the id alone, so it doesn't wait for the terms to arrive.
  return (
    <ActionPage foot={<ContentfulTncButtonView id={id} />}>
      <Answered by={[query]}>{terms && <Markdown>{terms.body}</Markdown>}</Answered>
    </ActionPage>
  );
}

const styles = StyleSheet.create({ title: { paddingHorizontal: SPACINGS.c20 } });
