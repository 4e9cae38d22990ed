/*
 * Draws one card per tag, in the order that sortTagOptions gives, and keeps no state: presses and
 * changes of a tag's enabled status go back to the caller. Two judgements of support meet in each
 * card. The list handed in decides whether the card is disabled, while the one worked out here,
 * for the selected airport alone, tells it whether the tag is allowed there.
 */
import type { Airport, LuggoTag, OperatingFlightSegment } from '@tarvo/api/records';
import { getSupportedTags, sortTagOptions } from '@tarvo/core/domains/tags/flightSupport';
import { isLuggoPro } from '@tarvo/core/domains/tags/tagModel';
import { SPACINGS } from '@tarvo/ui/tokens/spacings';
import { ScrollView, StyleSheet } from 'react-native';
import { LuggoOptionItem } from './LuggoOptionItem';

interface LuggoOptionListProps {
  luggos: LuggoTag[];
  /**
   * Cards are matched with `includes`, so these and the selected tags must be the very objects in
   * `luggos`; an equal copy would leave a card disabled or unchecked.
   */
  supportedLuggos: LuggoTag[];
  selectedLuggos: LuggoTag[];
  isLuggoMaintenanceEnabled: boolean;
  isLuggoProMaintenanceEnabled: boolean;
  operatingFlightSegment: OperatingFlightSegment;
  selectedAirport?: Airport;
  onItemPress(tag: LuggoTag): void;
  onItemEnabledStatusChange(tag: LuggoTag, isEnabled: boolean): void;
}

export function LuggoOptionList(props: LuggoOptionListProps) {
  const { luggos, supportedLuggos, selectedLuggos, operatingFlightSegment, selectedAirport } = props;
  const allowedHere = getSupportedTags(
    luggos,
    operatingFlightSegment,
    selectedAirport ? [selectedAirport] : [],
  );

  return (
    <ScrollView style={styles.list} contentContainerStyle={styles.column}>
      {sortTagOptions(luggos, supportedLuggos).map((luggo, index) => (
        <LuggoOptionItem
          key={luggo.id}
          luggo={luggo}
          index={index}
          checked={selectedLuggos.includes(luggo)}
          disabled={!supportedLuggos.includes(luggo)}
          isAllowedHere={allowedHere.includes(luggo)}
          isMaintenanceEnabled={
            isLuggoPro(luggo) ? props.isLuggoProMaintenanceEnabled : props.isLuggoMaintenanceEnabled
          }
          onPress={props.onItemPress}
          onEnabledStatusChange={props.onItemEnabledStatusChange}
        />
      ))}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  // Reaches past the page's margins, which would cut off the cards' shadows.
  list: { marginHorizontal: -SPACINGS.c20 },
  column: { gap: SPACINGS.c20, paddingHorizontal: SPACINGS.c20, paddingVertical: SPACINGS.c08 },
});
