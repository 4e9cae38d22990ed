/*
 * Sets out the airline, the direction with its airport and, for arrivals, the reclaim belt of one
 * flight as columns side by side. Details that are not known give way to one translated
 * placeholder, so the columns keep their shape. A known belt also gets a button that opens the map
 * there.
 */
import type { OperatingFlightSegment } from '@tarvo/api/records';
import { useFlightMetaUtil } from '@tarvo/core/domains/flights/useFlightMetaUtil';
import { convertToKDXBaggageReclaimIds } from '@tarvo/core/domains/map/identifiers';
import { useOpenMap } from '@tarvo/core/domains/map/useOpenMap';
import { useSprintfTranslation } from '@tarvo/core/language/useSprintfTranslation';
import { IconButton } from '@tarvo/ui/atoms/IconButton';
import { Typography } from '@tarvo/ui/atoms/Typography';
import { SPACINGS } from '@tarvo/ui/tokens/spacings';
import type { PropsWithChildren } from 'react';
import { StyleSheet, View } from 'react-native';

const Caption = ({ children }: PropsWithChildren) => (
  <Typography variant="small1DarkBlue" numberOfLines={1}>
    {children}
  </Typography>
);

export function LuggoBaggageInfo({ flight }: { flight: OperatingFlightSegment }) {
  const { t } = useSprintfTranslation();
  const openMap = useOpenMap();
  const { airport, getAirline } = useFlightMetaUtil(flight);
  // Used with || and not ??, so an empty name or code is replaced as well as a missing one.
  const blank = t('generic_empty_value_placeholder');
  // Without a belt the column keeps its title and shows the placeholder, but has no map button, as
  // there is nothing to convert into a map identifier.
  const belt = flight.baggageBelt;

  // Of the city only the part before the first slash is shown: 'Tokyo/Narita' gives 'Tokyo', and a
  // name without a slash stays whole.
  return (
    <View style={styles.row}>
      <View style={styles.airline}>
        <Caption>{getAirline(flight.iataOperatingAirline)?.name || blank}</Caption>
        <Typography variant="header3DarkBlue">{flight.operatingAirlineFlightNumber}</Typography>
      </View>
      <View style={styles.port}>
        <Caption>
          {t(
            flight.arrival
              ? 'baggage_card_flight_direction_arrival'
              : 'baggage_card_flight_direction_departure',
          )}
        </Caption>
        <Typography variant="header3DarkBlue">{airport?.iata || blank}</Typography>
        <Caption>{airport?.city?.split('/')[0] || blank}</Caption>
      </View>
      {flight.arrival && (
        <View>
          <Caption>{t('baggage_card_reclaim_belt_title')}</Caption>
          <View style={styles.belt}>
            <Typography variant="header3DarkBlue">{belt || blank}</Typography>
            {belt ? (
              <IconButton
                source="icLocationSquare/icLocationSquare"
                size={20}
                aria-label={t('home_belt_on_map_label', belt)}
                onPress={() => openMap(convertToKDXBaggageReclaimIds(belt))}
              />
            ) : null}
          </View>
        </View>
      )}
    </View>
  );
}

/**
 * Spare width is split 1.4 to 1, so 24 points go out as 14 and 10. The belt column has no flex of
 * its own and keeps its natural width.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: SPACINGS.c08 },
  // By their texts' own widths: equal shares would cut a long airline beside a short city.
  airline: { flexGrow: 1.4, flexShrink: 1 },
  port: { flexGrow: 1, flexShrink: 1, minWidth: 50 },
  belt: { flexDirection: 'row', alignItems: 'center', gap: SPACINGS.c05 },
});
