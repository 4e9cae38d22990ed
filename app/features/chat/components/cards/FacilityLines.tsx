/*
 * Lists a facility's address, opening hours and phone number, each as an icon beside its text.
 * `FacilityLines` decides how many lines of text an entry may take and which entries can be
 * pressed. `Line` then draws the entry as a link, as a plain row, or not at all.
 */
import type { FacilityCardRow } from '@tarvo/core/domains/chat/cards/facilityCardRow';
import type { ImageKey } from '@tarvo/ui/assets/images';
import { Picture } from '@tarvo/ui/atoms/Picture';
import { Touchable } from '@tarvo/ui/atoms/Touchable';
import { Typography } from '@tarvo/ui/atoms/Typography';
import { SPACINGS } from '@tarvo/ui/tokens/spacings';
import { StyleSheet, View } from 'react-native';

interface LineProps {
  icon: ImageKey;
  text?: string;
  numberOfLines: number;
  onPress?(): void;
}

function Line({ icon, text, numberOfLines, onPress }: LineProps) {
  // Covers an empty text as well as a missing one, so the caller can pass its fields unchecked. An
  // entry left out this way adds no gap to the column either.
  if (!text) return null;
  const content = (
    <>
      <Picture name={icon} size={28} />
      <Typography
        variant={onPress ? 'button6' : 'body4'}
        numberOfLines={numberOfLines}
        style={[styles.text, onPress && styles.link]}
      >
        {text}
      </Typography>
    </>
  );
  // Without a handler the row is no touchable of its own, so a tap on it goes to the pressable
  // around the list, if there is one.
  if (!onPress) return <View style={styles.line}>{content}</View>;
  return (
    <Touchable role="link" style={styles.line} onPress={onPress}>
      {content}
    </Touchable>
  );
}

interface FacilityLinesProps {
  row: FacilityCardRow;
  onAddressPress(): void;
  onPhonePress(): void;
}

/** The fewer lines a card has, the longer each may be. */
export function FacilityLines({
  row: { location, openingHours, phone, category },
  onAddressPress,
  onPhonePress,
}: FacilityLinesProps) {
  // With both phone and hours the address may take 2 lines, the hours 1 and the phone 1. Without a
  // phone, address and hours get 3 each. The category `art` overrides this and gives the hours 2
  // in either case.
  const hoursLines = phone ? 1 : 3;
  return (
    <View style={styles.lines}>
      <Line
        icon="icAddress/icAddress"
        text={location}
        numberOfLines={phone && openingHours ? 2 : 3}
        onPress={onAddressPress}
      />
      <Line
        icon="icTime30/icTime30"
        text={openingHours}
        numberOfLines={category === 'art' ? 2 : hoursLines}
      />
      <Line icon="icTelephone30/icTelephone30" text={phone} numberOfLines={1} onPress={onPhonePress} />
    </View>
  );
}

const styles = StyleSheet.create({
  lines: { gap: SPACINGS.c06, padding: SPACINGS.c12 },
  line: { flexDirection: 'row', alignItems: 'flex-start', gap: SPACINGS.c08 },
  text: { flex: 1, paddingTop: SPACINGS.c05 },
  link: { textDecorationLine: 'underline' },
});
