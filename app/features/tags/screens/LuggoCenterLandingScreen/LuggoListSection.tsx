/*
 * Draws a titled list of tags, with the linked ones first, and an add button as its last row. The
 * rows are sorted on each render from a copy of the tags, and presses go to the handlers of the
 * parent. Maintenance disables the rows and the add button together, but leaves the list in sight.
 */
import type { LuggoTag } from '@tarvo/api/records';
import { isTagLinked } from '@tarvo/core/domains/tags/linkStatus';
import { compareTexts } from '@tarvo/core/lists/alphabeticalSorter';
import { Typography } from '@tarvo/ui/atoms/Typography';
import { SPACINGS } from '@tarvo/ui/tokens/spacings';
import type { ReactNode } from 'react';
import { StyleSheet, View, type ViewProps } from 'react-native';
import { LuggoItem, type LuggoItemProps } from '../../components/LuggoItem';
import { LuggoAddButton } from './LuggoAddButton';

/**
 * Takes the signatures from LuggoItem's props, so that useCentreActions is checked against what
 * the rows really call.
 */
export interface LuggoListHandlers {
  onAddButtonPress(): void;
  onItemPress: LuggoItemProps['onPress'];
  onItemFlightNumberActionButtonPress: LuggoItemProps['onFlightNumberActionButtonPress'];
  /**
   * Optional, as the landing screen passes none; the rows then get undefined.
   */
  onItemFlightCityActionButtonPress?: LuggoItemProps['onFlightCityActionButtonPress'];
  onItemTrackBaggageActionButtonPress: LuggoItemProps['onTrackBaggageActionButtonPress'];
  onItemBaggageInformationActionButtonPress: LuggoItemProps['onBaggageInformationActionButtonPress'];
}

interface LuggoListSectionProps extends LuggoListHandlers, ViewProps {
  title: string;
  titleRightElement?: ReactNode;
  luggos?: LuggoTag[];
  isMaintenanceEnabled?: boolean;
}

/**
 * True counts as 1: an unlinked a against a linked b gives 1 - 0 = 1, which puts b first. Two tags
 * of the same kind give 0, and || goes on to the names.
 */
const linkedFirstThenByName = (a: LuggoTag, b: LuggoTag) =>
  Number(isTagLinked(b)) - Number(isTagLinked(a)) || compareTexts(a.name, b.name);

export function LuggoListSection({
  title,
  titleRightElement,
  luggos = [],
  isMaintenanceEnabled = false,
  onAddButtonPress,
  onItemPress,
  onItemFlightNumberActionButtonPress,
  onItemFlightCityActionButtonPress,
  onItemTrackBaggageActionButtonPress,
  onItemBaggageInformationActionButtonPress,
  ...viewProps
}: LuggoListSectionProps) {
  // sort works in place, so it gets a copy and the parent's array keeps its order. index is the
  // position after sorting.
  return (
    <View {...viewProps}>
      <View style={styles.titleRow}>
        <Typography role="heading" variant="header3">
          {title}
        </Typography>
        {titleRightElement}
      </View>
      <View style={styles.rows}>
        {[...luggos].sort(linkedFirstThenByName).map((luggo, index) => (
          <LuggoItem
            key={luggo.id}
            luggo={luggo}
            index={index}
            disabled={isMaintenanceEnabled}
            onPress={onItemPress}
            onFlightNumberActionButtonPress={onItemFlightNumberActionButtonPress}
            onFlightCityActionButtonPress={onItemFlightCityActionButtonPress}
            onTrackBaggageActionButtonPress={onItemTrackBaggageActionButtonPress}
            onBaggageInformationActionButtonPress={onItemBaggageInformationActionButtonPress}
          />
        ))}
        <LuggoAddButton disabled={isMaintenanceEnabled} onPress={onAddButtonPress} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  titleRow: { flexDirection: 'row', alignItems: 'center', gap: SPACINGS.c08 },
  rows: { marginTop: SPACINGS.c24, gap: SPACINGS.c16 },
});
