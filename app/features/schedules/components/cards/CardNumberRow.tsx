/*
 * Shows the operator's logo and the operating number, and beside them the code-share numbers for
 * flights and ferries. The transport type decides the layout: a flight stacks logo and number and
 * sets the code shares to the right, the others put logo and number side by side. Long lists of
 * code shares are shortened before they are drawn.
 */
import { normalizeImageURL } from '@tarvo/core/text/urls';
import { ImageWithFallback } from '@tarvo/ui/atoms/ImageWithFallback';
import { Typography } from '@tarvo/ui/atoms/Typography';
import { TEST_IDS } from '@tarvo/ui/testIds';
import { COLORS } from '@tarvo/ui/tokens/colors';
import { SAFE_HAIRLINE_WIDTH } from '@tarvo/ui/tokens/hairline';
import { SPACINGS } from '@tarvo/ui/tokens/spacings';
import { StyleSheet, View } from 'react-native';
import type { TransportListCardProps } from './cardProps';
import { cardStyles } from './cardStyles';

const IDS = TEST_IDS.transportListViewPage.transportCard;

/** What two lines hold on a narrow phone. */
const MOST_CODE_SHARES = 8;

/**
 * Up to 8 numbers are shown in full. Beyond that the last place goes to the count of the rest: 9
 * numbers give 7 and `+2`, 12 give 7 and `+5`. So `+1` never appears, as that number would have
 * fitted itself.
 */
function codeShareText(numbers: string[]) {
  if (numbers.length <= MOST_CODE_SHARES) return numbers.join(' ');
  const shown = numbers.slice(0, MOST_CODE_SHARES - 1);
  return [...shown, `+${numbers.length - shown.length}`].join(' ');
}

export function CardNumberRow(props: TransportListCardProps) {
  const { type, operatorIconUrl, operatingNumber, codeShareNumbers, isVOTAMode } = props;
  const isFlight = type === 'flight';
  // Goes by the type and not by the numbers, so a flight or ferry without code shares keeps the
  // dividing line and the minimum width, and the rows of different cards line up.
  const hasCodeShares = type !== 'coach';

  return (
    <View style={[cardStyles.row, cardStyles.ruledRow]}>
      <View style={[isFlight ? cardStyles.stacked : cardStyles.beside, hasCodeShares && styles.divided]}>
        {!isVOTAMode && <OperatorLogo url={operatorIconUrl} size={type === 'ship' ? 20 : 24} />}
        <Typography variant="small3Bold" numberOfLines={2} testID={IDS.OPERATING_NUMBER}>
          {operatingNumber}
        </Typography>
      </View>
      {hasCodeShares && codeShareNumbers && (
        <Typography
          variant="small3"
          numberOfLines={2}
          style={[styles.codeShares, isFlight && styles.flightCodeShares]}
          testID={IDS.CODE_SHARE_NUMBERS}
        >
          {codeShareText(codeShareNumbers)}
        </Typography>
      )}
    </View>
  );
}

/**
 * Without a URL an empty box of the same size holds the place, so the operating number does not
 * shift. In fallback mode the logo is not rendered at all and takes no room.
 */
function OperatorLogo({ url, size }: { url?: string | null; size: number }) {
  if (!url) return <View style={{ width: size, height: size }} testID={IDS.OPERATOR_ICON} />;
  return (
    <ImageWithFallback
      source={{ uri: normalizeImageURL(url) }}
      size={size}
      resizeMode="contain"
      isShowFallback={false}
    />
  );
}

const styles = StyleSheet.create({
  divided: {
    minWidth: 70,
    paddingRight: SPACINGS.c10,
    borderRightWidth: SAFE_HAIRLINE_WIDTH,
    borderColor: COLORS.separatorGray,
  },
  codeShares: { flex: 1 },
  flightCodeShares: { textAlign: 'right', alignSelf: 'flex-end' },
});
