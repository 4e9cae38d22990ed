/*
 * Draws one bus route as a card with three separate press areas: the upper part, the map button
 * and a footer that unfolds remark and stops. What the first two do is left to the parent through
 * callbacks, while the pressed and expanded states live in the card. The texts that depend on the
 * travel direction come from journeyOf, so a change of tab alters them without remounting the
 * card.
 */
import type { BusRoute } from '@tarvo/api/records';
import { useLogTap } from '@tarvo/core/analytics/useLogTap';
import { journeyOf } from '@tarvo/core/domains/transport/busRoutes';
import { useSprintfTranslation } from '@tarvo/core/language/useSprintfTranslation';
import { ImageButton } from '@tarvo/ui/atoms/ImageButton';
import { Picture } from '@tarvo/ui/atoms/Picture';
import { ShadowCard } from '@tarvo/ui/atoms/ShadowCard';
import { Touchable } from '@tarvo/ui/atoms/Touchable';
import { Typography } from '@tarvo/ui/atoms/Typography';
import { TEST_IDS } from '@tarvo/ui/testIds';
import { COLORS } from '@tarvo/ui/tokens/colors';
import { SAFE_HAIRLINE_WIDTH } from '@tarvo/ui/tokens/hairline';
import { SPACINGS } from '@tarvo/ui/tokens/spacings';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { BusRouteHeader } from './BusRouteHeader';

const IDS = TEST_IDS.publicBusCellPage.cell;

/**
 * The callbacks take no arguments because the parent binds the route when it renders the item.
 */
interface BusRouteCellProps {
  route: BusRoute;
  selectedTab: string;
  onCellPress(): void;
  onMapPress(): void;
}

export function BusRouteCell({ route, selectedTab, onCellPress, onMapPress }: BusRouteCellProps) {
  const { t } = useSprintfTranslation();
  const logTap = useLogTap();
  // Set by the upper touchable alone but applied to the whole card, so the shading replaces the
  // opacity effect that is switched off there.
  const [isPressed, setIsPressed] = useState(false);
  // Kept per card and lost when it unmounts, which a FlatList may do to rows scrolled far away. A
  // card that stays mounted through a change of direction remains open and shows the stops of the
  // other direction.
  const [isExpanded, setIsExpanded] = useState(false);
  const { terminus, fare, timeRange, remark, stops } = journeyOf(route, selectedTab);

  // Logs on closing as well as on opening, so opening and closing a card once counts as two
  // events.
  function toggle() {
    setIsExpanded(!isExpanded);
    logTap('publicBusRouteDetail', { number: route.routeNumber });
  }

  // The map button is a sibling of the upper touchable, not a child, so pressing it does not
  // trigger onCellPress. It comes later in the tree and is therefore painted above the header. An
  // empty remark leaves out its whole line, whereas the stops line is present whenever the card is
  // open.
  return (
    <ShadowCard testID={IDS.CONTAINER} style={[styles.card, isPressed && styles.pressed]}>
      <Touchable
        isActiveOpacityDisabled
        testID={IDS.ROUTE_DETAILS_BUTTON}
        onPress={onCellPress}
        onPressIn={() => setIsPressed(true)}
        onPressOut={() => setIsPressed(false)}
      >
        <BusRouteHeader route={route} timeRange={timeRange} />
        <View testID={IDS.DETAILS} style={styles.row}>
          <Typography variant="header3" testID={IDS.TERMINUS} style={styles.terminus}>
            {terminus}
          </Typography>
          <Typography variant="button2" testID={IDS.FARE} style={styles.fare}>
            {fare}
          </Typography>
        </View>
      </Touchable>
      <ImageButton
        source="icMap/icMap"
        width={40}
        height={40}
        aria-label={t('transport_show_on_map', route.routeNumber)}
        testID={IDS.MAP_ICON}
        style={styles.map}
        onPress={onMapPress}
      />
      <Touchable
        aria-expanded={isExpanded}
        testID={IDS.FOOTER}
        style={[styles.row, styles.footer]}
        onPress={toggle}
      >
        <Typography variant="small1">{t('bus_route_list_route_details')}</Typography>
        <Picture
          name="icChevronDown/icChevronDown"
          testID={IDS.CHEVRON_ICON}
          style={isExpanded && styles.turned}
        />
      </Touchable>
      {isExpanded && (
        <View testID={IDS.REMARK_CONTAINER} style={styles.remarks}>
          {remark ? (
            <Typography variant="small1" testID={IDS.REMARK_TEXT}>
              {t('bus_route_list_route_details_remark')} {remark}
            </Typography>
          ) : null}
          <Typography variant="small1" testID={IDS.STOPS_TEXT}>
            {t('bus_route_list_route_details_stops')} {stops}
          </Typography>
        </View>
      )}
    </ShadowCard>
  );
}

/**
 * The map button is taken out of the flow, so the header has to keep its place free: the button
 * reaches 45 from the card's start edge (5 plus a width of 40), and BusRouteHeader pads its start
 * to match. Change these values together. Using start instead of left lets the button follow
 * right-to-left layouts.
 */
const styles = StyleSheet.create({
  card: { marginBottom: SPACINGS.c12, paddingHorizontal: SPACINGS.c15 },
  pressed: { backgroundColor: COLORS.lightGray },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingBottom: SPACINGS.c12,
  },
  map: { position: 'absolute', top: SPACINGS.c04, start: 5 },
  terminus: { flex: 7 },
  fare: { flex: 5, textAlign: 'right' },
  footer: {
    paddingTop: SPACINGS.c12,
    borderTopWidth: SAFE_HAIRLINE_WIDTH,
    borderTopColor: COLORS.separatorGray,
  },
  turned: { transform: [{ rotate: '180deg' }] },
  remarks: { gap: SPACINGS.c08, paddingBottom: SPACINGS.c15 },
});
