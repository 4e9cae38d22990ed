/*
 * Draws a coloured square beside a status text that can blink, for both the mini and the full
 * ticket.
 */
import { isIOS } from '@tarvo/core/device/platform';
import { StyleSheet, View } from 'react-native';
import { BlinkingText } from '../../atoms/BlinkingText';
import { ScrollingTextLine } from '../../atoms/ScrollingTextLine';
import { SolidSquare } from '../../atoms/SolidSquare';
import { TEST_IDS } from '../../testIds';
import { SPACINGS } from '../../tokens/spacings';
import type { JourneyStatus } from './cardProps';

/**
 * The mini form keeps the text to one line and lets it scroll. The full form turns scrolling off
 * and allows two lines. The square shrinks to 12 only for the mini form on iOS.
 */
export function StatusLine({ text, color, isBlink, isMini }: JourneyStatus & { isMini?: boolean }) {
  const testID = isMini
    ? TEST_IDS.transportListViewPage.transportDetailCard.STATUS_TEXT
    : TEST_IDS.flightDetailPage.flightCard.STATUS_TEXT;

  return (
    <View style={styles.row}>
      <SolidSquare color={color} size={isMini && isIOS() ? 12 : 15} />
      <ScrollingTextLine
        TextComponent={BlinkingText}
        textComponentProps={{
          variant: isIOS() ? 'header5' : 'header3',
          color,
          shouldBlink: isBlink,
          numberOfLines: isMini ? 1 : 2,
          testID,
        }}
        isScrollDisabled={!isMini}
        style={styles.text}
      >
        {text}
      </ScrollingTextLine>
    </View>
  );
}

/**
 * The text takes the width left by the square.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: SPACINGS.c08 },
  text: { flex: 1 },
});
