/*
 * Draws the bottom of a card: the status line when there is a status, and below it a baggage link
 * when the journey is linkable. Whether it is linked already changes only the wording and test ID
 * of that link, as a press runs `onPressLink` either way. With neither part the padded strip still
 * keeps its minimum height.
 */
import { useSprintfTranslation } from '@tarvo/core/language/useSprintfTranslation';
import { StyleSheet, View } from 'react-native';
import { LinkText } from '../../atoms/LinkText';
import { TEST_IDS } from '../../testIds';
import { COLORS } from '../../tokens/colors';
import { SPACINGS } from '../../tokens/spacings';
import type { TransportDetailCardProps } from './cardProps';
import { StatusLine } from './StatusLine';

const IDS = TEST_IDS.flightDetailPage.flightCard;
const LINKS = {
  linked: {
    key: 'flight_baggage_arrival_status_view_baggage_arrival_status',
    testID: IDS.VIEW_BAGGAGE_STATUS_BUTTON,
  },
  unlinked: { key: 'flight_baggage_arrival_status_link_your_baggage', testID: IDS.LINK_BAGGAGE_BUTTON },
} as const;

export function TicketFooter({ status, isLinkable, isLinked, ...props }: TransportDetailCardProps) {
  const { t } = useSprintfTranslation();
  // An undefined `isLinked` counts as unlinked. Whether the link is drawn at all depends on
  // `isLinkable` alone.
  const link = LINKS[isLinked ? 'linked' : 'unlinked'];

  return (
    <View style={[styles.footer, props.flightCardBottomContainerStyle]}>
      {status && <StatusLine {...status} />}
      {isLinkable && (
        <LinkText
          variant="small1Bold"
          style={[styles.link, status && styles.underStatus]}
          testID={link.testID}
          onPress={props.onPressLink}
        >
          {t(link.key)}
        </LinkText>
      )}
    </View>
  );
}

/**
 * `underStatus` shifts the link 3 down after layout, on top of its margin, so the footer does not
 * grow for it.
 */
const styles = StyleSheet.create({
  footer: {
    minHeight: 60,
    justifyContent: 'center',
    paddingHorizontal: SPACINGS.c20,
    paddingTop: SPACINGS.c08,
    paddingBottom: SPACINGS.c16,
  },
  link: { alignSelf: 'flex-start', marginStart: 23, marginTop: SPACINGS.c10, color: COLORS.systemLinkBlue },
  underStatus: { top: 3 },
});
