/*
 * Lays out the small ticket: date and tag in the header, a body of two rows, and a status line in
 * the footer. The upper row pairs the carousel with miniRightContent, the lower one the port with
 * the main content. Loading affects only the body, through LoadingFadeView, while the header and
 * footer stay outside it.
 */
import { isIOS } from '@tarvo/core/device/platform';
import { useIsTerminal2Enabled } from '@tarvo/core/domains/content/config/useIsTerminal2Enabled';
import { Pressable, StyleSheet, View } from 'react-native';
import { Typography } from '../../atoms/Typography';
import { useIsMonotone } from '../../hooks/useIsMonotone';
import { ChangeableText } from '../../molecules/ChangeableText';
import { CuttingLineSeparatedCardView } from '../../molecules/CuttingLineSeparatedCardView/CuttingLineSeparatedCardView';
import { LoadingFadeView } from '../../molecules/LoadingFadeView';
import { TEST_IDS } from '../../testIds';
import { COLORS } from '../../tokens/colors';
import { SPACINGS } from '../../tokens/spacings';
import type { TransportDetailCardProps } from './cardProps';
import { PortBlock } from './PortBlock';
import { StatusLine } from './StatusLine';
import { headerColor, watermarks } from './ticketLooks';

const IDS = TEST_IDS.transportListViewPage.transportDetailCard;

/**
 * The same onPress goes to the card and to the lower row's Pressable. The upper row is left out of
 * that Pressable, so the carousel and the right content are not nested in its button.
 */
export function MiniTicket(props: TransportDetailCardProps) {
  const { date, port, status, hasTag, tag } = props;
  // Passed to headerColor together with hasTag, so the header's colour depends on both.
  const isMonotone = useIsMonotone();
  const isTerminal2Enabled = useIsTerminal2Enabled();
  // A fixed height, whatever the content: 170 on iOS and 180 elsewhere, each 10 more when terminal
  // 2 is enabled.
  const bodyHeight = (isIOS() ? 170 : 180) + (isTerminal2Enabled ? 10 : 0);

  // The date falls back to an empty text, so ChangeableText is drawn even without a date. The
  // footer is also drawn without a status, and its minimum height of 40 keeps the space.
  return (
    <CuttingLineSeparatedCardView
      cornerRadius={10}
      disableShadow
      headerBackgroundColor={headerColor(hasTag, isMonotone)}
      headerStyle={styles.header}
      headerTitle={
        <>
          <ChangeableText
            isDate
            value={date?.value ?? ''}
            previousValue={date?.previousValue}
            testID={IDS.DATE}
          />
          {hasTag && (
            <Typography variant="small1Bold" numberOfLines={1} style={styles.tagName} testID={IDS.TAG_NAME}>
              {tag?.name}
            </Typography>
          )}
        </>
      }
      backgroundImage={props.backgroundImage}
      backgroundImageStyle={[hasTag ? watermarks.miniTag : watermarks.mini, props.backgroundImageStyle]}
      contentContainerStyle={{ height: bodyHeight }}
      footer={<View style={styles.footer}>{status && <StatusLine {...status} isMini />}</View>}
      onPress={props.onPress}
      holdsButtons
    >
      <LoadingFadeView isLoading={props.isLoading} style={styles.body}>
        <View style={styles.row}>
          <View style={[styles.half, styles.clipped]} testID={IDS.CAROUSEL}>
            {props.carousel}
          </View>
          <View style={styles.half}>{props.miniRightContent}</View>
        </View>
        <Pressable
          role="button"
          onPress={props.onPress}
          style={[styles.row, styles.details]}
          testID={IDS.MAIN_CONTENT}
        >
          {port && <PortBlock {...port} isViaScrolling style={styles.half} />}
          <View style={styles.half}>{props.mainContent}</View>
        </Pressable>
      </LoadingFadeView>
    </CuttingLineSeparatedCardView>
  );
}

/**
 * Both rows share the half style, so the port lines up under the carousel and the main content
 * under the right content. Without a port the main content takes the whole lower row. The
 * automatic top margin pushes that row to the bottom of the body, and the clipping keeps a wide
 * carousel inside its half.
 */
const styles = StyleSheet.create({
  header: { flexDirection: 'row', alignItems: 'center', gap: SPACINGS.c10, paddingHorizontal: SPACINGS.c16 },
  tagName: { flex: 1, textAlign: 'right' },
  body: { paddingHorizontal: SPACINGS.c16, paddingTop: SPACINGS.c10, backgroundColor: COLORS.transparent },
  row: { flexDirection: 'row', gap: SPACINGS.c08 },
  details: { marginTop: 'auto', paddingBottom: SPACINGS.c10 },
  half: { flex: 1 },
  clipped: { overflow: 'hidden' },
  footer: {
    minHeight: 40,
    justifyContent: 'center',
    paddingHorizontal: SPACINGS.c16,
    paddingBottom: SPACINGS.c06,
  },
});
