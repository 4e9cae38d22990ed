/*
 * Draws the journey as a plain rounded panel without the cutting-line card: an optional background
 * picture, a coloured strip with the date, then the carousel, port and main content. It has no
 * footer, press handling or loading state.
 */
import { StyleSheet, View } from 'react-native';
import { Picture } from '../../atoms/Picture';
import { ChangeableText } from '../../molecules/ChangeableText';
import { TEST_IDS } from '../../testIds';
import { COLORS } from '../../tokens/colors';
import { SPACINGS } from '../../tokens/spacings';
import type { TransportDetailCardProps } from './cardProps';
import { PortBlock } from './PortBlock';
import { headerColor, watermarks } from './ticketLooks';

const IDS = TEST_IDS.transportListViewPage.transportDetailCard;

/**
 * The picture comes first among the children, so the header and body are painted over it unless a
 * style sets a z-index. PortBlock gets the label and value by name and not by spread, which leaves
 * the via text out.
 */
export function PlainPanel({ date, port, hasTag, backgroundImage, ...props }: TransportDetailCardProps) {
  return (
    <View style={styles.panel}>
      {backgroundImage && (
        <Picture
          name={backgroundImage}
          style={[hasTag ? watermarks.tag : watermarks.corner, props.backgroundImageStyle]}
        />
      )}
      <View style={[styles.header, { backgroundColor: headerColor(hasTag) }]}>
        <ChangeableText
          isDate
          value={date?.value ?? ''}
          previousValue={date?.previousValue}
          testID={IDS.DATE}
        />
      </View>
      <View style={styles.body}>
        {props.carousel && <View testID={IDS.CAROUSEL}>{props.carousel}</View>}
        {port && <PortBlock label={port.label} value={port.value} valueVariant="header1" />}
        <View testID={IDS.MAIN_CONTENT}>{props.mainContent}</View>
      </View>
    </View>
  );
}

/**
 * The hidden overflow cuts the header strip and picture to the rounded corners.
 */
const styles = StyleSheet.create({
  panel: { marginBottom: SPACINGS.c20, borderRadius: 10, overflow: 'hidden', backgroundColor: COLORS.white },
  header: { height: 28, justifyContent: 'center', paddingHorizontal: SPACINGS.c20 },
  body: { gap: SPACINGS.c12, paddingHorizontal: SPACINGS.c20, paddingVertical: SPACINGS.c16 },
});
