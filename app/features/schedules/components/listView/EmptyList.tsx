import { useLogTap } from '@tarvo/core/analytics/useLogTap';
import type { TransportType } from '@tarvo/core/domains/timetables/scheduleStore';
import { useSprintfTranslation } from '@tarvo/core/language/useSprintfTranslation';
import { useTypedNavigation } from '@tarvo/core/navigation/useTypedNavigation';
import { useTypedRoute } from '@tarvo/core/navigation/useTypedRoute';
import { ChatbotButton } from '@tarvo/ui/atoms/ChatbotButton';
import { Picture } from '@tarvo/ui/atoms/Picture';
import { Typography } from '@tarvo/ui/atoms/Typography';
import { TEST_IDS } from '@tarvo/ui/testIds';
import { COLORS } from '@tarvo/ui/tokens/colors';
import { SPACINGS } from '@tarvo/ui/tokens/spacings';
import { StyleSheet, View } from 'react-native';
import { useBottomSpace } from '../../hooks/useBottomSpace';

interface EmptyListProps {
  type: TransportType;
  headerHeight: number;
  isChatbotEnabled?: boolean;
}

const FLIGHTS = {
  picture: 'noResultFlightGraphic/noResultFlightGraphic',
  title: 'flight_list_empty_header',
} as const;
const OTHERS = {
  picture: 'icnTransportNoResult/icnTransportNoResult',
  title: 'coach_list_empty_header',
} as const;

export function EmptyList({ type, headerHeight, isChatbotEnabled }: EmptyListProps) {
  const { t } = useSprintfTranslation();
  const logTap = useLogTap();
  const navigation = useTypedNavigation();
  const screen = useTypedRoute().name;
  const bottomSpace = useBottomSpace();
  const { picture, title } = type === 'flight' ? FLIGHTS : OTHERS;

  function openChat() {
    logTap('noResultChatbotTap', { screen });
    navigation.navigate('GeneralStack', { screen: 'ChatRoomScreen' });
  }

  return (
    <View style={[styles.layer, { top: headerHeight, bottom: bottomSpace }]}>
      <Picture name={picture} style={styles.picture} />
      <Typography
        variant="body7"
        numberOfLines={2}
        style={styles.text}
        testID={TEST_IDS.transportListViewPage.listingPage.NO_RESULT_FOUND_TIPS}
      >
        {t(title)}
      </Typography>
      <Typography variant="small2" style={styles.text}>
        {t('coach_list_empty_body')}
      </Typography>
      {isChatbotEnabled && <ChatbotButton textStyle="header4Heavy" buttonHeight={50} onPress={openChat} />}
    </View>
  );
}

const styles = StyleSheet.create({
  layer: {
    position: 'absolute',
    right: SPACINGS.c20,
    left: SPACINGS.c20,
    alignItems: 'center',
    justifyContent: 'center',
    gap: SPACINGS.c10,
  },
  picture: { maxWidth: '70%', maxHeight: '50%' },
  text: { textAlign: 'center', color: COLORS.white },
});
