/*
 * Fills the space between header and bottom bar when a list has nothing to show. It reads the
 * day's stored data and the query's state from the atoms of its transport type, and hands both to
 * the wrapper that holds the message. The scroll view is there so that pulling down still
 * refreshes without a list. The chatbot's text and button come and go together.
 */
import { useLogTap } from '@tarvo/core/analytics/useLogTap';
import { getTransportDataAtoms, getTransportFilterAtoms } from '@tarvo/core/domains/schedules/listAtoms';
import { transportDataAtomFamily } from '@tarvo/core/domains/schedules/transportStores';
import type { TransportType } from '@tarvo/core/domains/timetables/scheduleStore';
import { useSprintfTranslation } from '@tarvo/core/language/useSprintfTranslation';
import { useTypedNavigation } from '@tarvo/core/navigation/useTypedNavigation';
import { useTypedRoute } from '@tarvo/core/navigation/useTypedRoute';
import { PullToRefresh } from '@tarvo/platform/pullToRefresh';
import { ChatbotButton } from '@tarvo/ui/atoms/ChatbotButton';
import { Answered } from '@tarvo/ui/molecules/Answered';
import { ImageContentView } from '@tarvo/ui/molecules/ImageContentView';
import { TEST_IDS } from '@tarvo/ui/testIds';
import { COLORS } from '@tarvo/ui/tokens/colors';
import { SPACINGS } from '@tarvo/ui/tokens/spacings';
import { useAtomValue } from 'jotai';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useBottomSpace } from '../../hooks/useBottomSpace';

interface EmptyListProps {
  type: TransportType;
  headerHeight: number;
  isChatbotEnabled?: boolean;
  /**
   * Serves both the pull gesture and the wrapper's `refetch`.
   */
  onRefresh(): void;
}

const FLIGHTS = {
  image: 'noResultFlightGraphic/noResultFlightGraphic',
  title: 'flight_list_empty_header',
} as const;
/**
 * Coaches and ferries share this image and title.
 */
const OTHERS = {
  image: 'icnTransportNoResult/icnTransportNoResult',
  title: 'coach_list_empty_header',
} as const;

export function EmptyList({ type, headerHeight, isChatbotEnabled, onRefresh }: EmptyListProps) {
  const { t } = useSprintfTranslation();
  const logTap = useLogTap();
  const navigation = useTypedNavigation();
  const screen = useTypedRoute().name;
  const bottomSpace = useBottomSpace();
  const query = useAtomValue(getTransportDataAtoms(type).queryAtom);
  // The stored data is looked up under this date. An empty result for the day is not nullish, so
  // `??` keeps it; the query's data steps in just when the day has no entry at all.
  const date = useAtomValue(getTransportFilterAtoms(type).selectedDateAtom);
  // A search can find nothing in a day that is known.
  const data = useAtomValue(transportDataAtomFamily(type)).byDate?.[date] ?? query?.data;
  const { image, title } = type === 'flight' ? FLIGHTS : OTHERS;

  // The route's name is logged with the tap, which tells apart the screens that show this list.
  function openChat() {
    logTap('noResultChatbotTap', { screen });
    navigation.navigate('GeneralStack', { screen: 'ChatRoomScreen' });
  }

  // The layer is absolute and starts below the header, so it does not cover the header's controls.
  // `refreshing` stays false because this view keeps no loading state of its own.
  return (
    <View style={[styles.layer, { top: headerHeight, bottom: bottomSpace }]}>
      <ScrollView
        contentContainerStyle={styles.column}
        refreshControl={<PullToRefresh refreshing={false} onRefresh={onRefresh} />}
      >
        <Answered by={[{ data, error: query?.error, isLoading: false, refetch: onRefresh }]} isOnDark>
          <ImageContentView
            isCenterAligned
            image={image}
            title={t(title)}
            titleVariant="body7"
            titleStyle={styles.text}
            description={isChatbotEnabled ? t('coach_list_empty_body') : undefined}
            descriptionVariant="small2"
            descriptionStyle={styles.text}
            testID={TEST_IDS.transportListViewPage.listingPage.NO_RESULT_FOUND_TIPS}
          />
          {isChatbotEnabled && (
            <ChatbotButton textStyle="header4Heavy" buttonHeight={50} onPress={openChat} />
          )}
        </Answered>
      </ScrollView>
    </View>
  );
}

/**
 * `flexGrow` lets the column fill the scroll view, so the message is centred when it is short and
 * scrolls when it is taller than the space.
 */
const styles = StyleSheet.create({
  layer: { position: 'absolute', right: SPACINGS.c20, left: SPACINGS.c20 },
  column: {
    flexGrow: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: SPACINGS.c10,
  },
  text: { color: COLORS.white },
});
