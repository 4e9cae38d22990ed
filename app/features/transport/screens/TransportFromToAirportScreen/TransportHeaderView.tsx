/*
 * Draws the tab row as a grid of tiles, two to a line, from the shared TABS table. It holds no
 * state: the parent says which tab is active, and a press reports the tile's id back through
 * onTabPress. The valet tile is left out during its maintenance, and the active tile swaps its
 * colours.
 */
import { TRANSPORT_FROM_TO_TABS, type TransportTab } from '@tarvo/core/domains/transport/tabs';
import { useSprintfTranslation } from '@tarvo/core/language/useSprintfTranslation';
import { Picture } from '@tarvo/ui/atoms/Picture';
import { ShadowView } from '@tarvo/ui/atoms/ShadowView';
import { Touchable } from '@tarvo/ui/atoms/Touchable';
import { Typography } from '@tarvo/ui/atoms/Typography';
import { TEST_IDS } from '@tarvo/ui/testIds';
import { COLORS } from '@tarvo/ui/tokens/colors';
import { SPACINGS } from '@tarvo/ui/tokens/spacings';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { TABS } from './tabTable';

interface TransportHeaderViewProps {
  /**
   * Compared with the ids in TABS. A value that matches none of them leaves every tile unselected.
   */
  activeTab: string;
  isValetParkingMaintenanceEnabled: boolean;
  onTabPress(tab: TransportTab): void;
  style?: StyleProp<ViewStyle>;
}

export function TransportHeaderView(props: TransportHeaderViewProps) {
  const { t } = useSprintfTranslation();
  // The valet tab stays unless maintenance is on; the other tabs pass the first test and are kept
  // in either case. The order is that of TABS.
  const tabs = TABS.filter(
    ({ id }) => id !== TRANSPORT_FROM_TO_TABS.VALET || !props.isValetParkingMaintenanceEnabled,
  );

  return (
    <View role="tablist" style={[styles.grid, props.style]}>
      {tabs.map(({ id, label, icon, iconSize }) => {
        // One flag drives the accessibility state, the tile background, the icon tint and the
        // label colour, so these cannot disagree.
        const isActive = id === props.activeTab;
        return (
          <View key={id} style={styles.cell}>
            <ShadowView opacity={0.1} radius={5} offset={[0, 0]} style={styles.card}>
              <Touchable
                role="tab"
                aria-selected={isActive}
                isActiveOpacityDisabled
                testID={TEST_IDS.toFromAirportPage.filterBar[id]}
                style={[styles.tile, isActive && styles.activeTile]}
                onPress={() => props.onTabPress(id)}
              >
                <View style={styles.icon}>
                  <Picture name={icon} size={iconSize} tint={isActive ? COLORS.yellow : COLORS.darkBlue} />
                </View>
                <Typography variant="small3Bold" style={[styles.label, isActive && styles.activeLabel]}>
                  {t(label)}
                </Typography>
              </Touchable>
            </ShadowView>
          </View>
        );
      })}
    </View>
  );
}

/**
 * Cells of 50% wrap after every second one: four tabs fill two lines, and without valet the third
 * tile stands alone at half width. The card and the tile both grow, so neighbours on a line keep
 * the same height even when one label wraps. The gaps come from the cell padding, because a margin
 * or gap would push two halves past 100% and break the pairs.
 */
const styles = StyleSheet.create({
  grid: { flexDirection: 'row', flexWrap: 'wrap' },
  cell: { width: '50%', padding: SPACINGS.c04 },
  card: { flexGrow: 1, borderRadius: 8 },
  tile: {
    flexGrow: 1,
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: 60,
    borderRadius: 8,
    padding: SPACINGS.c04,
  },
  activeTile: { backgroundColor: COLORS.darkBlue },
  icon: { width: '30%', alignItems: 'center' },
  label: { flex: 1, marginLeft: SPACINGS.c04 },
  activeLabel: { color: COLORS.white },
});
