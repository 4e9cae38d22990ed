/*
 * Picks the history records for the selected tab and shows them as a list of flights, or a notice
 * when there is an error or nothing to list. The raw history is split into current and past by the
 * linked flight's id on each render, so no copy is kept in state. A press on a flight, passed up
 * from its item, leads to the flight info screen.
 */
import type { LuggoBaggageHistory, OperatingFlightSegment } from '@tarvo/api/records';
import { FIREBASE_SCREEN_NAME_MAPPING } from '@tarvo/core/analytics/labels/tags';
import { useLogPageEvent } from '@tarvo/core/analytics/useTrackingHelper';
import { splitHistory } from '@tarvo/core/domains/tags/historyRecords';
import { useLanguage } from '@tarvo/core/language/useLanguage';
import { useSprintfTranslation } from '@tarvo/core/language/useSprintfTranslation';
import { useTypedNavigation } from '@tarvo/core/navigation/useTypedNavigation';
import { Picture } from '@tarvo/ui/atoms/Picture';
import { PillButton } from '@tarvo/ui/atoms/PillButton';
import { Typography } from '@tarvo/ui/atoms/Typography';
import { COLORS } from '@tarvo/ui/tokens/colors';
import { SPACINGS } from '@tarvo/ui/tokens/spacings';
import { StyleSheet, View } from 'react-native';
import { FlightHistoryItem } from './FlightHistoryItem';

interface LuggoTrackingStatusSectionProps {
  /**
   * Undefined data or a missing history is treated as an empty list, which ends in the empty
   * notice.
   */
  baggageHistoryData?: { history?: LuggoBaggageHistory[] };
  isError: boolean;
  isShowCurrentRecord: boolean;
  /** Empty for a tag that is not linked. */
  currentLinkedFlightId: string;
  /**
   * Used here for the page event alone; the rows get their flights through their own queries.
   */
  currentFlightInfo?: OperatingFlightSegment;
  onRefresh(): void;
}

export function LuggoTrackingStatusSection(props: LuggoTrackingStatusSectionProps) {
  const { baggageHistoryData, isShowCurrentRecord, currentLinkedFlightId, currentFlightInfo } = props;
  const { t } = useSprintfTranslation();
  const navigation = useTypedNavigation();
  const language = useLanguage();
  const { current, past } = splitHistory(baggageHistoryData?.history ?? [], currentLinkedFlightId, language);
  const records = isShowCurrentRecord ? current : past;

  // Stands above the early returns because it is a hook, so it also runs when the error or empty
  // notice is shown. Flight and date are sent as empty strings while there is no flight info.
  useLogPageEvent({
    pageName: 'baggageArrivalStatusScreen',
    firebase: {
      eventType: 'screen',
      eventParams: {
        screen_name: FIREBASE_SCREEN_NAME_MAPPING.baggageArrivalStatus,
        flight: currentFlightInfo?.operatingAirlineFlightNumber ?? '',
        date: currentFlightInfo?.scheduledDate ?? '',
      },
    },
  });

  // Tested before the empty case, since a failed load without data would otherwise read as a tag
  // with no history. Records that are still held are hidden too while the error lasts.
  if (props.isError) {
    return (
      <View style={styles.notice}>
        <Typography role="alert" variant="small1" style={styles.text}>
          {t('baggage_history_error_message')}
        </Typography>
        <PillButton
          variant="secondaryBlue"
          rightIcon="refresh/refresh"
          rightIconTint={COLORS.darkBlue}
          onPress={props.onRefresh}
        >
          {t('baggage_history_refresh_button')}
        </PillButton>
      </View>
    );
  }
  // Judged per tab: the past tab can show this notice while the current one has records.
  if (records.length === 0) {
    return (
      <View style={styles.notice}>
        <Picture name="luggoEmptyBaggageHistory/luggoEmptyBaggageHistory" width={81} height={135} />
        <Typography variant="button2" style={styles.text}>
          {t('baggage_history_empty_message')}
        </Typography>
      </View>
    );
  }
  // The identifier serves as the key, so it must be unique within the list. Navigation uses the id
  // of the fetched flight, not the record's identifier.
  return records.map((record) => (
    <FlightHistoryItem
      key={record.flightIdentifier}
      record={record}
      isShowCurrentRecord={isShowCurrentRecord}
      onFlightCardPress={({ id }) => navigation.navigate('FlightInfoScreen', { flightId: id })}
    />
  ));
}

const styles = StyleSheet.create({
  notice: { alignItems: 'center', gap: SPACINGS.c16, padding: SPACINGS.c24 },
  text: { textAlign: 'center' },
});
