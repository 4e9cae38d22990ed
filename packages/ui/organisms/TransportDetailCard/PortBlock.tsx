/*
 * Stacks a port's label, its value and an optional via text. Label and value may each take two
 * lines before they are cut.
 */
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { ScrollingTextLine } from '../../atoms/ScrollingTextLine';
import { Typography } from '../../atoms/Typography';
import { TEST_IDS } from '../../testIds';
import type { TextVariant } from '../../tokens/textStyles';
import type { JourneyPort } from './cardProps';

const IDS = TEST_IDS.transportListViewPage.transportDetailCard;
/**
 * Shared by both forms of the via text, so its look and test ID stay the same whether it scrolls
 * or wraps.
 */
const VIA_TEXT = { variant: 'small1DarkBlue', testID: IDS.PORT_VIA_TEXT } as const;

interface PortBlockProps extends JourneyPort {
  valueVariant?: TextVariant;
  /** Keeps a long via text on one line that scrolls. */
  isViaScrolling?: boolean;
  style?: StyleProp<ViewStyle>;
}

/**
 * The line height of 40 is fixed, so the value's lines keep their spacing whichever variant is
 * passed. An empty via text draws nothing.
 */
export function PortBlock(props: PortBlockProps) {
  const { label, value, viaText, valueVariant = 'header2', isViaScrolling, style } = props;
  return (
    <View style={style}>
      <Typography variant="small1DarkBlue" numberOfLines={2} testID={IDS.PORT_LABEL}>
        {label}
      </Typography>
      <Typography variant={valueVariant} numberOfLines={2} style={{ lineHeight: 40 }} testID={IDS.PORT_VALUE}>
        {value}
      </Typography>
      {!!viaText &&
        (isViaScrolling ? (
          <ScrollingTextLine textComponentProps={VIA_TEXT}>{viaText}</ScrollingTextLine>
        ) : (
          <Typography {...VIA_TEXT} numberOfLines={2}>
            {viaText}
          </Typography>
        ))}
    </View>
  );
}
