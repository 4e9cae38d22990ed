/*
 * Lays out the inside of a list card in four rows: type, numbers, place with gate, and time with
 * status. The card's props are handed on whole to the type row, the number row and `CardTime`, and
 * each picks what it needs. Only the time depends on the mode here: the fallback source gets a
 * date and time in one text, other sources a text that can show a changed value.
 */
import { formatDate } from '@tarvo/core/dates/namedFormats';
import { useLanguage } from '@tarvo/core/language/useLanguage';
import { BlinkingText } from '@tarvo/ui/atoms/BlinkingText';
import { Typography } from '@tarvo/ui/atoms/Typography';
import { ChangeableText, hasValueChanged } from '@tarvo/ui/molecules/ChangeableText';
import { TEST_IDS } from '@tarvo/ui/testIds';
import { COLORS } from '@tarvo/ui/tokens/colors';
import { StyleSheet, View } from 'react-native';
import { CardNumberRow } from './CardNumberRow';
import { CardTypeRow } from './CardTypeRow';
import type { TransportListCardProps } from './cardProps';
import { cardStyles } from './cardStyles';

const IDS = TEST_IDS.transportListViewPage.transportCard;

export function CardContent(props: TransportListCardProps) {
  const { type, location, gate, status } = props;
  // The status stands on flight cards only. Its colour falls back to soft black with `||`, so an
  // empty string counts as no colour too.
  return (
    <View style={cardStyles.content}>
      <CardTypeRow {...props} />
      <CardNumberRow {...props} />
      <View style={cardStyles.row}>
        <Typography variant="header3closeTo4" numberOfLines={2} style={styles.location} testID={IDS.LOCATION}>
          {location}
        </Typography>
        <Typography variant="button2" style={styles.gate} testID={IDS.GATE}>
          {gate}
        </Typography>
      </View>
      <View style={[cardStyles.row, styles.lastRow]}>
        <CardTime {...props} />
        {type === 'flight' && status && (
          <BlinkingText
            variant="body9"
            numberOfLines={2}
            color={status.color || COLORS.softBlack}
            shouldBlink={status.isBlink}
            style={styles.status}
            testID={IDS.STATUS}
          >
            {status.value}
          </BlinkingText>
        )}
      </View>
    </View>
  );
}

/**
 * Without an item the fallback mode has no date to format, so the card then takes the ordinary
 * path below.
 */
function CardTime({ item, time, subValue, isTimeVertical, isVOTAMode }: TransportListCardProps) {
  const language = useLanguage();
  if (isVOTAMode && item) {
    return (
      <Typography variant="button2" testID={IDS.TIME}>
        {`${formatDate(item.displayDate, 'votaFlightDate', language)}, ${time?.value ?? ''}`}
      </Typography>
    );
  }
  // Spreading a missing `time` adds no props. The soft black is set only while neither `time` nor
  // `subValue` amounts to a change; otherwise no style is passed, and the colour is left to
  // `ChangeableText`. Both must go into `hasValueChanged`, or the colour could disagree with the
  // text shown.
  return (
    <ChangeableText
      {...time}
      subValue={subValue}
      isSameSize
      isVertical={isTimeVertical}
      currentValueStyle={!hasValueChanged({ ...time, subValue }) && styles.unchangedTime}
      testID={IDS.TIME}
    />
  );
}

const styles = StyleSheet.create({
  location: { flex: 1, lineHeight: 22, color: COLORS.softBlack },
  gate: { textAlign: 'right' },
  lastRow: { alignItems: 'flex-end' },
  unchangedTime: { color: COLORS.softBlack },
  status: { flex: 1, textAlign: 'right' },
});
