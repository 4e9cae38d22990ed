/*
 * Draws one search suggestion as a touchable row, with a picture on the left and the text, the
 * typed words highlighted, on the right. The row hands the whole suggestion back when it is
 * pressed. SuggestionIcon picks the picture from the suggestion's type first, and from its own
 * logo or icon only when the type settles nothing.
 */
import type { FlightSuggestion } from '@tarvo/core/domains/schedules/suggestions';
import { normalizeImageURL } from '@tarvo/core/text/urls';
import type { ImageKey } from '@tarvo/ui/assets/images';
import { HighlightText } from '@tarvo/ui/atoms/HighlightText';
import { ImageWithFallback } from '@tarvo/ui/atoms/ImageWithFallback';
import { Picture } from '@tarvo/ui/atoms/Picture';
import { TerminalChip } from '@tarvo/ui/atoms/TerminalChip';
import { Touchable } from '@tarvo/ui/atoms/Touchable';
import { SPACINGS } from '@tarvo/ui/tokens/spacings';
import { StyleSheet, View } from 'react-native';

interface ResultItemProps {
  item: FlightSuggestion;
  searchKeyWords: string;
  onSelectResult(item: FlightSuggestion): void;
  testID?: string;
}

/**
 * Shared by the four kinds of place below; the name is used once more, at size 20, for suggestions
 * that ask for the location icon themselves.
 */
const PLACE = { name: 'icLocation/icLocation', size: 45 } as const;
const STATUS = { name: 'icFlightSearchStatus/icFlightSearchStatus', size: 20 } as const;

/** The other types show their operator's logo. */
const PICTURES: Partial<Record<FlightSuggestion['type'], { name: ImageKey; size: number }>> = {
  airport: PLACE,
  port: PLACE,
  station: PLACE,
  city: PLACE,
  status: STATUS,
  operationalStatus: STATUS,
  time: { name: 'icTime30/icTime30', size: 35 },
  route: { name: 'icSearch/icSearch', size: 20 },
};

/** One suggestion for flights, ferries or coaches. */
export function ResultItem({ item, searchKeyWords, onSelectResult, testID }: ResultItemProps) {
  return (
    <Touchable onPress={() => onSelectResult(item)} style={styles.row} testID={testID}>
      <View style={styles.iconBox}>
        <SuggestionIcon item={item} />
      </View>
      <HighlightText text={item.display} highlight={searchKeyWords} style={styles.text} />
    </Touchable>
  );
}

function SuggestionIcon({ item: { type, id, logo, icon } }: { item: FlightSuggestion }) {
  // The order of these checks decides what wins: an airport that carries a logo still gets the
  // place picture, because its type is found in the table before the logo is looked at.
  const picture = PICTURES[type];
  if (picture) return <Picture {...picture} />;
  if (type === 'terminal') return <TerminalChip terminalId={id} />;
  if (logo) {
    const source = { uri: normalizeImageURL(logo) };
    return <ImageWithFallback source={source} size={20} resizeMode="contain" isShowFallback={false} />;
  }
  // Any icon other than 'icLocation' ends up as the blue clock. Without an icon the box stays
  // empty but keeps its width.
  return icon ? (
    <Picture name={icon === 'icLocation' ? PLACE.name : 'icTimeBlue/icTimeBlue'} size={20} />
  ) : null;
}

/**
 * The icon box is 40 wide whatever is inside it, so the texts of all rows start at the same place
 * although the pictures differ in size.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: SPACINGS.c12, paddingVertical: 13 },
  iconBox: { width: 40, height: 20, alignItems: 'center', justifyContent: 'center' },
  text: { flex: 1 },
});
