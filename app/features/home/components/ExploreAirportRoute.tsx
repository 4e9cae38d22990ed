/*
 * Shows a titled section with a single card that leads to the airport transport screen. It takes
 * no props and keeps no state: a press logs the tap and then navigates.
 */
import { useLogTap } from '@tarvo/core/analytics/useLogTap';
import { TRANSPORT_FROM_TO_TABS } from '@tarvo/core/domains/transport/tabs';
import { useSprintfTranslation } from '@tarvo/core/language/useSprintfTranslation';
import { useTypedNavigation } from '@tarvo/core/navigation/useTypedNavigation';
import { Picture } from '@tarvo/ui/atoms/Picture';
import { Touchable } from '@tarvo/ui/atoms/Touchable';
import { Typography } from '@tarvo/ui/atoms/Typography';
import { COLORS } from '@tarvo/ui/tokens/colors';
import { shadow } from '@tarvo/ui/tokens/shadow';
import { SPACINGS } from '@tarvo/ui/tokens/spacings';
import { StyleSheet, View } from 'react-native';

export function ExploreAirportRoute() {
  const { t } = useSprintfTranslation();
  const navigation = useTypedNavigation();
  const logTap = useLogTap();

  // The screen lies inside a nested navigator, so the stack is the target and the screen is named
  // in its params. The inner params preselect the airport transport tab, which the screen receives
  // as activeTab.
  function open() {
    logTap('findYourWayCardTap');
    navigation.navigate('GeneralStack', {
      screen: 'TransportFromToAirportScreen',
      params: { activeTab: TRANSPORT_FROM_TO_TABS.AIRPORT_TRANSPORT },
    });
  }

  return (
    <View style={styles.section}>
      <Typography role="heading" variant="header3White">
        {t('find_your_way_to_QVX_title')}
      </Typography>
      <Touchable activeOpacity={0.88} onPress={open} style={styles.card}>
        <Picture name="icToOrFromAirport/icToOrFromAirport" size={40} tint={COLORS.darkBlue} />
        <Typography variant="button2" style={styles.text}>
          {t('find_your_way_to_QVX_explore_different_ways')}
        </Typography>
      </Touchable>
    </View>
  );
}

/**
 * The icon has a fixed size, and the text takes the remaining width. Without the flex a long
 * translation could run past the card's edge instead of wrapping.
 */
const styles = StyleSheet.create({
  section: { gap: SPACINGS.c15, paddingHorizontal: SPACINGS.c20, paddingBottom: SPACINGS.c30 },
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: SPACINGS.c15,
    padding: SPACINGS.c15,
    borderRadius: 8,
    backgroundColor: COLORS.white,
    boxShadow: shadow({ offset: [2, 0], opacity: 0.15 }),
  },
  text: { flex: 1 },
});
