/*
 * Renders the body sections of a coach's detail page: a terminus row with a map button, rows of
 * label and value, and the stops along the way. The components keep no state of their own. They
 * translate their labels and turn the codes in the record into names through the coach meta hook,
 * and a name that comes out empty gives way to a placeholder.
 */
import type { OperatingCoach } from '@tarvo/api/records';
import { useCoachMetaUtil } from '@tarvo/core/domains/schedules/coaches/useCoachMetaUtil';
import { useSprintfTranslation } from '@tarvo/core/language/useSprintfTranslation';
import { IconButton } from '@tarvo/ui/atoms/IconButton';
import { Picture } from '@tarvo/ui/atoms/Picture';
import { Typography } from '@tarvo/ui/atoms/Typography';
import { SPACINGS } from '@tarvo/ui/tokens/spacings';
import { StyleSheet, View } from 'react-native';
import { transportStyles } from '../../components/transportStyles';

/**
 * The stop that MidwayStations leaves out of its list.
 */
const coachMidwayStations = { ZUMO: 'VELMORA_INTERNATIONAL_AIRPORT' };

export function CoachTerminus({ onMapPress }: { onMapPress(): void }) {
  const { t } = useSprintfTranslation();
  return (
    <View style={transportStyles.listButton}>
      <Picture name="icStation/icStation" />
      <View style={transportStyles.fill}>
        <Typography variant="small3Gray">{t('coach_details_terminus_title')}</Typography>
        <Typography variant="button2">{t('coach_details_terminus_value')}</Typography>
      </View>
      <IconButton
        source="icLocationSquare/icLocationSquare"
        size={30}
        isActiveOpacityDisabled
        aria-label={t('transport_show_on_map', t('coach_details_terminus_title'))}
        onPress={onMapPress}
      />
    </View>
  );
}

export function CoachFacts({ coach }: { coach?: OperatingCoach }) {
  const { t } = useSprintfTranslation();
  const { getBorderGatewayName, getCoachCityName, getCoachStationName } = useCoachMetaUtil();
  // An arriving coach shows the city it left, and any other coach the city it goes to. Without a
  // coach the second branch is taken and the lookup is given undefined.
  const facts = [
    ['coach_details_border_gateway', getBorderGatewayName(coach?.borderControlPort)],
    ['coach_details_city', getCoachCityName(coach?.arrival ? coach.departureCity : coach?.arrivalCity)],
    ['coach_details_region', getCoachStationName(coach?.stations?.district)],
  ] as const;

  // The label doubles as the React key, so a label may occur just once in the facts.
  return facts.map(([label, value]) => (
    <View key={label} style={transportStyles.listButton}>
      <Typography variant="button5">{t(label)}</Typography>
      <Typography variant="button2" style={styles.value}>
        {value || t('generic_empty_value_placeholder')}
      </Typography>
    </View>
  ));
}

export function MidwayStations({ stops = [] }: { stops?: string[] }) {
  const { t } = useSprintfTranslation();
  const { getCoachStationName } = useCoachMetaUtil();
  // The filter below would remove this one stop and leave a heading with nothing under it, so the
  // whole section is dropped.
  if (stops.length === 1 && stops[0] === coachMidwayStations.ZUMO) return null;

  // Rows are keyed by their position after filtering, so a stop that is listed twice still gets
  // two distinct keys.
  return (
    <View style={transportStyles.infoBody}>
      <Typography role="heading" variant="header4">
        {t('coach_details_midway_station')}
      </Typography>
      {stops
        .filter((stop) => stop !== coachMidwayStations.ZUMO)
        .map((stop, position) => (
          <View key={position} style={styles.station}>
            <Typography aria-hidden>•</Typography>
            <Typography style={transportStyles.fill}>{getCoachStationName(stop)}</Typography>
          </View>
        ))}
    </View>
  );
}

const styles = StyleSheet.create({
  value: { flex: 1, textAlign: 'right' },
  station: { flexDirection: 'row', gap: SPACINGS.c16 },
});
