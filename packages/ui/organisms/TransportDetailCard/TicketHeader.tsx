/*
 * Draws the top row of a card: the date, then the tag's name, then a mark for a linked tag. The
 * date keeps its place even when it is empty, while the other two appear only when the card is
 * given them. It holds no state and takes no presses.
 */
import { useSprintfTranslation } from '@tarvo/core/language/useSprintfTranslation';
import { StyleSheet, View } from 'react-native';
import { Picture } from '../../atoms/Picture';
import { Typography } from '../../atoms/Typography';
import { ChangeableText } from '../../molecules/ChangeableText';
import { TEST_IDS } from '../../testIds';
import { COLORS } from '../../tokens/colors';
import { SPACINGS } from '../../tokens/spacings';
import type { TransportDetailCardProps } from './cardProps';

const IDS = TEST_IDS.flightDetailPage.flightCard;

/**
 * Without a date the text gets an empty string. The tag and the mark are independent: either can
 * show without the other.
 */
export function TicketHeader({ date, tag, isLinked }: TransportDetailCardProps) {
  const { t } = useSprintfTranslation();
  return (
    <View style={styles.strip}>
      <ChangeableText
        isDate
        value={date?.value ?? ''}
        previousValue={date?.previousValue}
        currentValueStyle={styles.date}
        previousValueStyle={styles.date}
        testID={IDS.DATE}
      />
      {tag && (
        <Typography
          variant="small1Bold"
          numberOfLines={1}
          style={styles.tagName}
          testID={TEST_IDS.transportListViewPage.transportDetailCard.TAG_NAME}
        >
          {tag.name}
        </Typography>
      )}
      {isLinked && (
        <View style={styles.indicator} testID={IDS.LINKED_TAG_INDICATOR}>
          <Typography variant="small1Bold">{t('flight_linked_tag')}</Typography>
          <Picture
            name="LuggoPro/ic_luggopro_pair_button/ic_lgp_pair_button"
            size={16}
            tint={COLORS.darkBlue}
          />
        </View>
      )}
    </View>
  );
}

/**
 * `tagName` takes the width that is left and is cut to one line, so a long name cannot push the
 * mark out of the row. Without a name, the mark's automatic start margin moves it to the far end
 * by itself.
 */
const styles = StyleSheet.create({
  strip: { flexDirection: 'row', alignItems: 'center', gap: SPACINGS.c10, minHeight: 20 },
  date: { color: COLORS.darkBlue },
  tagName: { flex: 1, textAlign: 'right' },
  indicator: { flexDirection: 'row', alignItems: 'center', gap: SPACINGS.c04, marginStart: 'auto' },
});
