/*
 * Shows the main terms and lets the user accept them only once a text has arrived and been read to
 * its end. The query supplies the text, while useReadToEnd watches the page's scrolling and the
 * text's own box and answers whether the end was seen. Accepting logs the tap, stores the date of
 * the accepted version and then leaves the screen.
 */
import { useLogTap } from '@tarvo/core/analytics/useLogTap';
import { useLogPageEvent } from '@tarvo/core/analytics/useTrackingHelper';
import { parseStringToDate } from '@tarvo/core/dates/parsing';
import { TNC_IDS } from '@tarvo/core/domains/content/ids/terms';
import { useMetaContentfulTncQuery } from '@tarvo/core/domains/content/queries/terms';
import { saveAcceptedTncDate } from '@tarvo/core/domains/content/terms/acceptedTncDates';
import { useSprintfTranslation } from '@tarvo/core/language/useSprintfTranslation';
import type { ScreenProps } from '@tarvo/core/navigation/routes';
import { useTypedNavigation } from '@tarvo/core/navigation/useTypedNavigation';
import { useHeaderNavigationV2 } from '@tarvo/ui/hooks/useHeaderNavigationV2';
import { Answered } from '@tarvo/ui/molecules/Answered';
import { Markdown } from '@tarvo/ui/organisms/Markdown/Markdown';
import { ActionPage } from '@tarvo/ui/templates/ActionPage';
import { TEST_IDS } from '@tarvo/ui/testIds';
import { View } from 'react-native';
import { useReadToEnd } from './useReadToEnd';

export function PersonaliseJourneyScreen({ route }: ScreenProps<'PersonaliseJourneyScreen'>) {
  const navigation = useTypedNavigation();
  const { t } = useSprintfTranslation();
  const logTap = useLogTap();
  const [terms, query] = useMetaContentfulTncQuery(TNC_IDS.MAIN);
  const [isRead, scrollProps, onTextLayout] = useReadToEnd();
  useHeaderNavigationV2({
    headerTitle: t('terms_and_conditions_screen_title'),
    headerLeftButtonType: 'none',
  });
  useLogPageEvent({ pageName: 'firstTimeTnC', firebase: { eventType: 'screen' } });

  // The date is stored before onAccept runs, so whatever the caller does next already finds it. A
  // missing or unparsable activeSince skips the save and leaves an earlier date in place.
  function accept() {
    logTap('ternAndConditionsAcceptTap', { version: terms?.activeSince });
    const activeDay = parseStringToDate(terms?.activeSince);
    if (activeDay) saveAcceptedTncDate(TNC_IDS.MAIN, activeDay);
    // Without onAccept, or when it answers false, the app goes Home; replace keeps the terms out
    // of the back history.
    if (!route.params?.onAccept?.()) navigation.replace('BottomTab', { screen: 'Home' });
  }

  // The inner View measures the text alone, without the room that the page adds for its button.
  return (
    <ActionPage
      testID={TEST_IDS.tncPage.TC_SCROLL_VIEW}
      tabIndex={0}
      action={{
        children: t('generic_accept'),
        disabled: !terms?.body || !isRead,
        onPress: accept,
        testID: TEST_IDS.tncPage.TC_ACCEPT_BUTTON,
      }}
      {...scrollProps}
    >
      <Answered by={[query]}>
        <View onLayout={onTextLayout}>
          <Markdown>{terms?.body ?? ''}</Markdown>
        </View>
      </Answered>
    </ActionPage>
  );
}
