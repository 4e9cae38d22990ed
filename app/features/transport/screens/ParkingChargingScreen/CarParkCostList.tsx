/*
 * Lays out car parks one below the other, each with a name row and map button, an optional
 * announcement, and a row for every cost with its prices. The entries arrive ready to show. Names
 * and cost labels are translated here, whereas the label key of a price goes to PriceRow as it is.
 */
import { useSprintfTranslation } from '@tarvo/core/language/useSprintfTranslation';
import { Typography } from '@tarvo/ui/atoms/Typography';
import { COLORS } from '@tarvo/ui/tokens/colors';
import { SAFE_HAIRLINE_WIDTH } from '@tarvo/ui/tokens/hairline';
import { SPACINGS } from '@tarvo/ui/tokens/spacings';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { CarParkNameWithMap } from './CarParkNameWithMap';
import type { CarParkCostEntry } from './costEntries';
import { PriceRow } from './PriceRow';

interface CarParkCostListProps {
  carParks: CarParkCostEntry[];
  /**
   * Receives the mapId of the entry whose button was pressed.
   */
  onMapButtonPress(mapId: string): void;
  /**
   * Its result is placed between the name and the costs, outside the styled rows, so it brings its
   * own spacing.
   */
  renderAnnouncement?(entry: CarParkCostEntry): ReactNode;
}

export function CarParkCostList({ carParks, onMapButtonPress, renderAnnouncement }: CarParkCostListProps) {
  const { t } = useSprintfTranslation();
  // Keys must be unique at three levels: rowId among the car parks, costLabelKey within one car
  // park, and field within one cost.
  return carParks.map((entry) => (
    <View key={entry.rowId}>
      <View style={styles.row}>
        <CarParkNameWithMap
          carParkName={t(entry.carParkNameKey)}
          areaText={entry.areaText}
          testID={entry.testID}
          onMapButtonPress={() => onMapButtonPress(entry.mapId)}
        />
      </View>
      {renderAnnouncement?.(entry)}
      {entry.costs.map(({ costLabelKey, priceRows }) => (
        <View key={costLabelKey} style={styles.row}>
          <Typography variant="button5">{t(costLabelKey)}</Typography>
          <View style={styles.prices}>
            {priceRows.map(({ field, labelKey, price }) => (
              <PriceRow key={field} label={labelKey} price={price} />
            ))}
          </View>
        </View>
      ))}
    </View>
  ));
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: SPACINGS.c10,
    paddingVertical: SPACINGS.c15,
    borderBottomWidth: SAFE_HAIRLINE_WIDTH,
    borderBottomColor: COLORS.separatorGray,
  },
  prices: { flex: 1, gap: SPACINGS.c05 },
});
