/*
 * Draws the card at the top of the coach page: operator, date, port, departure time and duration.
 * The coach may still be missing, so the values fall back to empty ones and the card can render
 * without it. The arrival flag chooses between two forms, since it sets the port's label and
 * decides whether the service desk is shown. The operator's name and logo are not taken from the
 * coach directly but looked up through its operating agent.
 */
import type { OperatingCoach } from '@tarvo/api/records';
import { convertTimestampToLocaleDate } from '@tarvo/core/dates/displayTexts';
import { isAndroid } from '@tarvo/core/device/platform';
import { useCoachMetaUtil } from '@tarvo/core/domains/schedules/coaches/useCoachMetaUtil';
import { useLanguage } from '@tarvo/core/language/useLanguage';
import { useSprintfTranslation } from '@tarvo/core/language/useSprintfTranslation';
import { ImageWithFallback } from '@tarvo/ui/atoms/ImageWithFallback';
import { Typography } from '@tarvo/ui/atoms/Typography';
import { LocationDisplay } from '@tarvo/ui/molecules/LocationDisplay';
import { TimeDisplay } from '@tarvo/ui/molecules/TimeDisplay';
import { TransportDetailCard } from '@tarvo/ui/organisms/TransportDetailCard/TransportDetailCard';
import { TEST_IDS } from '@tarvo/ui/testIds';
import { COLORS } from '@tarvo/ui/tokens/colors';
import { SPACINGS } from '@tarvo/ui/tokens/spacings';
import { StyleSheet, View } from 'react-native';
import { transportStyles } from '../../components/transportStyles';
import { DurationView } from './DurationView';

const IDS = TEST_IDS.transportListViewPage.transportDetailCard;

/**
 * Shows the name twice, as a small label and as the heading beside the logo. The logo's address is
 * expected to begin with two slashes, as the scheme is put in front of it here. Without a logo the
 * heading takes the whole row.
 */
function Operator({ name, logoUrl }: { name: string; logoUrl?: string }) {
  return (
    <>
      <Typography variant="small1DarkBlue" style={styles.operatorLabel}>
        {name}
      </Typography>
      <View style={styles.operator}>
        {logoUrl ? (
          <ImageWithFallback source={{ uri: `https:${logoUrl}` }} size={24} resizeMode="contain" />
        ) : null}
        <Typography variant="header2" style={[transportStyles.fill, isAndroid() && styles.heavy]}>
          {name}
        </Typography>
      </View>
    </>
  );
}

export function CoachCard({
  coachInfo,
  onLocationPress,
}: {
  coachInfo?: OperatingCoach;
  /**
   * Reached only from the service desk's location button, so it is never called for an arrival.
   */
  onLocationPress(): void;
}) {
  const { t } = useSprintfTranslation();
  const language = useLanguage();
  const { getCoachAgent, port } = useCoachMetaUtil(coachInfo);
  const agent = getCoachAgent(coachInfo?.operatingAgent);
  // The empty object lets the destructuring work without a coach. Arrival is then undefined, which
  // counts as a departure: the label reads as departure to, and the service desk appears.
  const { arrival, displayDate, displayTime = '', durationMinutes } = coachInfo ?? {};

  // Without a known agent there is no operator block at all. The date is converted only if there
  // is one, so a missing date leaves the field empty. The duration text gets a single space for
  // its placeholder, because the real value follows as a nested component and not as a string.
  return (
    <TransportDetailCard
      isFlightTicket={false}
      date={{ value: displayDate ? convertTimestampToLocaleDate(displayDate, language) : '' }}
      backgroundImage="coach/coach"
      backgroundImageStyle={styles.watermark}
      carousel={agent && <Operator name={agent.name} logoUrl={agent.logo?.url} />}
      port={{
        label: t(arrival ? 'coach_details_arrival_from' : 'coach_details_departure_to'),
        value: port ?? '',
      }}
      mainContent={
        <>
          <View style={transportStyles.columns}>
            <View style={transportStyles.fill}>
              <TimeDisplay label={t('coach_details_departure_time')} value={displayTime} />
            </View>
            {!arrival && (
              <LocationDisplay
                label={t('coach_details_service_desk')}
                value={t('coach_details_service_desk_value')}
                isShowLocationButton
                locationTestID={IDS.COACH_SERVICE_DESK_MAP_ICON}
                onLocationPress={onLocationPress}
              />
            )}
          </View>
          <Typography variant="body5" style={styles.duration}>
            {t('coach_details_duration', ' ')}
            <DurationView minutes={durationMinutes} />
          </Typography>
        </>
      }
    />
  );
}

/**
 * The heavy weight is added on Android alone; elsewhere the condition yields false, which React
 * Native ignores in a style list. The watermark is sized in percent of the card but placed by
 * fixed offsets.
 */
const styles = StyleSheet.create({
  watermark: { width: '70%', height: '80%', right: 30, top: 70 },
  operatorLabel: { color: COLORS.twilightBlue },
  operator: { flexDirection: 'row', alignItems: 'center', gap: SPACINGS.c08 },
  heavy: { fontWeight: '800' },
  duration: { marginTop: SPACINGS.c10, color: COLORS.darkBlue },
});
