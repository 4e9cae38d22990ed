/*
 * Hosts the bus route list: it reads the route data for the current locale, sets up the header,
 * logs the page view and leaves the waiting and failure states to Answered. The same atom feeds
 * both the data and the question, so the two must stay in step.
 */
import { useLogPageEvent } from '@tarvo/core/analytics/useTrackingHelper';
import { useLocaleAtomValue } from '@tarvo/core/domains/content/useLocaleAtomValue';
import { publicBusAtom } from '@tarvo/core/domains/transport/publicBus';
import { useSprintfTranslation } from '@tarvo/core/language/useSprintfTranslation';
import type { ScreenProps } from '@tarvo/core/navigation/routes';
import { useReferenceQuestion } from '@tarvo/core/startup/useReferenceQuestion';
import { useHeaderNavigationV2 } from '@tarvo/ui/hooks/useHeaderNavigationV2';
import { Answered } from '@tarvo/ui/molecules/Answered';
import { TEST_IDS } from '@tarvo/ui/testIds';
import { COLORS } from '@tarvo/ui/tokens/colors';
import { StyleSheet, View } from 'react-native';
import { BusRoutes } from './BusRoutes';

export function PublicBusScreen({ route }: ScreenProps<'PublicBusScreen'>) {
  const { t } = useSprintfTranslation();
  const data = useLocaleAtomValue(publicBusAtom);
  const question = useReferenceQuestion(publicBusAtom);
  useLogPageEvent({ pageName: 'bus', firebase: { eventType: 'screen' } });
  useHeaderNavigationV2({
    headerTitle: t('bus_route_list_title'),
    headerLeftButtonTestID: TEST_IDS.publicBusCellPage.headerLeftButtonTestID,
  });

  // BusRoutes mounts only once data exists, which its filter relies on for its first selection.
  // The route may be opened without parameters, and then no starting tab is passed.
  return (
    <View style={styles.screen}>
      <Answered by={[question]}>{data && <BusRoutes data={data} firstTab={route.params?.tab} />}</Answered>
    </View>
  );
}

const styles = StyleSheet.create({ screen: { flex: 1, backgroundColor: COLORS.qvxBackgroundGray } });
