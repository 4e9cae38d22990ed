/*
 * Shows the current time in the compared city and how far it differs from the standard city. The
 * clock follows useRealTime, while the wording comes from getTimeDifference, which supplies a
 * translation key and possibly an amount.
 */
import { formatDate } from '@tarvo/core/dates/namedFormats';
import { getTimeDifference } from '@tarvo/core/domains/flights/travelTips/timeDifference';
import { useRealTime } from '@tarvo/core/http/useRealTime';
import { useLanguage } from '@tarvo/core/language/useLanguage';
import { useSprintfTranslation } from '@tarvo/core/language/useSprintfTranslation';
import { Typography } from '@tarvo/ui/atoms/Typography';
import { StyleSheet } from 'react-native';
import { TravelTipsCard } from './TravelTipsCard';

/**
 * The standard city is the reference and is the one named in the sentence; the clock belongs to
 * the compared city.
 */
interface TimeDifferenceCardProps {
  standardCityName: string;
  standardCityTimezone: string;
  compareCityTimezone: string;
}

export function TimeDifferenceCard(props: TimeDifferenceCardProps) {
  const { standardCityName, standardCityTimezone, compareCityTimezone } = props;
  const { t } = useSprintfTranslation();
  const language = useLanguage();
  const time = useRealTime(compareCityTimezone);
  const difference = getTimeDifference(standardCityTimezone, compareCityTimezone);

  // Without a difference the card is still drawn, but empty. A missing or zero amount uses the key
  // with the city name alone, so the name takes the first place in the text.
  return (
    <TravelTipsCard leftIcon="icTimeBlue/icTimeBlue">
      {difference && (
        <>
          <Typography variant="header2" style={styles.clock}>
            {time && formatDate(time, 'hourTime24', language)}
          </Typography>
          <Typography variant="small3" numberOfLines={4}>
            {difference.amount
              ? t(difference.key, difference.amount, standardCityName)
              : t(difference.key, standardCityName)}
          </Typography>
        </>
      )}
    </TravelTipsCard>
  );
}

/**
 * Reserves the clock's height, so the text below does not jump when the time arrives.
 */
const styles = StyleSheet.create({ clock: { minHeight: 36 } });
