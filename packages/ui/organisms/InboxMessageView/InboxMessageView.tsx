/*
 * Lays out an inbox message: heading and delivery time beside an optional notice icon, then the
 * body and its links. The text is cleaned of special characters before `Markdown` gets it, and a
 * pressed link is handed to the caller, who decides where it leads.
 */
import type { InboxMessageLink } from '@tarvo/api/records';
import { isAnnouncementMessage } from '@tarvo/core/domains/inbox/inboxMessage';
import { convertSpecialCharacters, removeHTMLNonBreakingSpaces } from '@tarvo/core/text/markup';
import { StyleSheet, View, type ViewProps } from 'react-native';
import { ImportantNoticeIcon } from '../../atoms/ImportantNoticeIcon';
import { LinkText } from '../../atoms/LinkText';
import { Typography } from '../../atoms/Typography';
import { COLORS } from '../../tokens/colors';
import { SPACINGS } from '../../tokens/spacings';
import type { TextVariant } from '../../tokens/textStyles';
import { Markdown } from '../Markdown/Markdown';
import { DeliveryTime } from './DeliveryTime';

export interface InboxMessageViewProps extends ViewProps {
  /**
   * Counts as true when left out, so a caller has to pass false to hide the icon.
   */
  isImportantMessage?: boolean;
  /**
   * Undefined and an empty string both draw no heading; the `!!` in the markup matters because a
   * bare string inside a `View` is an error in React Native.
   */
  title?: string;
  titleVariant?: TextVariant;
  /** Markdown. */
  message: string;
  timestamp: number | Date;
  timestampVariant?: TextVariant;
  /**
   * Keyed by position, so links with equal titles do not clash.
   */
  links?: InboxMessageLink[];
  /**
   * Without it the links are still drawn, but a press does nothing.
   */
  onMessageLinkPress?(link: InboxMessageLink): void;
  /** Only an announcement's pictures can be enlarged. */
  messageType?: string;
}

export function InboxMessageView({
  isImportantMessage = true,
  title,
  titleVariant = 'header5',
  message,
  timestamp,
  timestampVariant,
  links,
  onMessageLinkPress,
  messageType,
  ...viewProps
}: InboxMessageViewProps) {
  const body = convertSpecialCharacters(removeHTMLNonBreakingSpaces(message));

  return (
    <View {...viewProps}>
      <View style={styles.header}>
        <View style={styles.heading}>
          {!!title && (
            <Typography role="heading" variant={titleVariant}>
              {title}
            </Typography>
          )}
          <DeliveryTime timestamp={timestamp} variant={timestampVariant} />
        </View>
        {isImportantMessage && <ImportantNoticeIcon />}
      </View>
      <Markdown renderImageOptions={{ enableEnlargeImage: isAnnouncementMessage({ type: messageType }) }}>
        {body}
      </Markdown>
      {links && (
        <View style={styles.links}>
          {links.map((link, position) => (
            <LinkText key={position} style={styles.link} onPress={() => onMessageLinkPress?.(link)}>
              {link.title}
            </LinkText>
          ))}
        </View>
      )}
    </View>
  );
}

/**
 * The heading's `flex: 1` makes a long title wrap beside the icon instead of pushing it off the
 * row.
 */
const styles = StyleSheet.create({
  header: { flexDirection: 'row', alignItems: 'flex-start', gap: SPACINGS.c12 },
  heading: { flex: 1, gap: SPACINGS.c08 },
  links: { alignItems: 'flex-start' },
  link: { paddingVertical: SPACINGS.c10, color: COLORS.qvxLinkBlue, textDecorationLine: 'none' },
});
