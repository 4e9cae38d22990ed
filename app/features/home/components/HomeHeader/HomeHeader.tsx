/*
 * Puts the greeting above a row of weather and three buttons, and decides when the unread count
 * may be seen. What a press does is left to the callbacks of the owner. The count passes through
 * useFreshCount first, and its result feeds both the badge and the spoken label, so the two agree.
 */
import { useSprintfTranslation } from '@tarvo/core/language/useSprintfTranslation';
import { useOnFocusChange } from '@tarvo/core/navigation/useOnFocusChange';
import { TEST_IDS } from '@tarvo/ui/testIds';
import { SPACINGS } from '@tarvo/ui/tokens/spacings';
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { GreetingView } from './GreetingView';
import { HeaderButton } from './HeaderButton';
import { WeatherView } from './WeatherView';

const IDS = TEST_IDS.homePage.homeHeaderButton;

interface HomeHeaderProps {
  mailCount: number;
  isRefreshingMessages?: boolean;
  onMapPress(): void;
  onMailPress(): void;
  onMenuPress(): void;
}

/** A count from before the screen was left may be wrong, so none shows until the next refresh has ended. */
function useFreshCount(count: number, isRefreshing: boolean) {
  // Starts as false, so the first visit shows its count at once unless a refresh is running.
  const [isHeldBack, setIsHeldBack] = useState(false);
  // Set on leaving and not on return, so the old number is already gone when the screen comes
  // back.
  useOnFocusChange({ onBlur: () => setIsHeldBack(true) });
  // Runs only when isRefreshing changes. A count of 3 turns to 0 on blur, stays 0 while the next
  // refresh runs, and a new count of 5 shows when it ends. The owner must therefore report a
  // refresh after a return, or the count stays at 0.
  useEffect(() => {
    if (!isRefreshing) setIsHeldBack(false);
  }, [isRefreshing]);
  return isRefreshing || isHeldBack ? 0 : count;
}

export function HomeHeader({
  mailCount,
  isRefreshingMessages = false,
  onMapPress,
  onMailPress,
  onMenuPress,
}: HomeHeaderProps) {
  const { t } = useSprintfTranslation();
  const unread = useFreshCount(mailCount, isRefreshingMessages);

  return (
    <View style={styles.header}>
      <GreetingView />
      <View style={styles.row}>
        <WeatherView />
        <HeaderButton
          icon="icMap/icMap"
          size={30}
          label={t('quick_action_map')}
          onPress={onMapPress}
          testID={IDS.MAP}
        />
        <HeaderButton
          icon="icInboxBlack/icInboxBlack"
          size={30}
          label={unread ? t('home_inbox_unread_label', String(unread)) : t('home_inbox_label')}
          badge={unread}
          onPress={onMailPress}
          testID={IDS.INBOX}
        />
        <HeaderButton
          icon="Home/more/more"
          size={40}
          label={t('home_more_label')}
          onPress={onMenuPress}
          testID={IDS.BURGER_MANUAL}
        />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  header: {
    paddingTop: SPACINGS.c12,
    paddingBottom: SPACINGS.c08,
    paddingLeft: SPACINGS.c20,
    paddingRight: SPACINGS.c12,
  },
  row: { flexDirection: 'row', alignItems: 'center' },
});
