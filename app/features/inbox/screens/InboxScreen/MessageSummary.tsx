/*
 * Draws one inbox message as a row: a dot while it is unread, the title, a preview of at most two
 * lines, and a footer with the delivery time and, for announcements, an icon. The body holds
 * Markdown and HTML entities, so it is turned into plain text during rendering.
 */
import { type InboxMessage, isAnnouncementMessage } from '@tarvo/core/domains/inbox/inboxMessage';
import { useSprintfTranslation } from '@tarvo/core/language/useSprintfTranslation';
import {
  convertSpecialCharacters,
  removeBackSlashes,
  removeHTMLNonBreakingSpaces,
  removeMarkdownImages,
  removeUnescapedMarkdownSymbols,
} from '@tarvo/core/text/markup';
import { ImportantNoticeIcon } from '@tarvo/ui/atoms/ImportantNoticeIcon';
import { Typography } from '@tarvo/ui/atoms/Typography';
import { DeliveryTime } from '@tarvo/ui/organisms/InboxMessageView/DeliveryTime';
import { COLORS } from '@tarvo/ui/tokens/colors';
import { SPACINGS } from '@tarvo/ui/tokens/spacings';
import { StyleSheet, View } from 'react-native';

/** Without blank lines, which would fill the little room there is. */
function previewOf(body: string) {
  // Images go first, while their Markdown syntax is still whole enough to be recognised.
  const text = removeUnescapedMarkdownSymbols(removeBackSlashes(removeMarkdownImages(body)));
  // Entities are decoded after the Markdown is gone, so that a symbol written as an entity is not
  // taken for markup. The pattern also swallows indentation after a line break.
  return convertSpecialCharacters(removeHTMLNonBreakingSpaces(text)).replace(/\n\s+/g, '\n');
}

export function MessageSummary({ message }: { message: InboxMessage }) {
  const { t } = useSprintfTranslation();
  return (
    <View style={styles.row}>
      {!message.read && <View role="img" aria-label={t('inbox_unread_label')} style={styles.unreadDot} />}
      <Typography variant="header5">{message.title}</Typography>
      <Typography variant="button4" numberOfLines={2} style={styles.preview}>
        {previewOf(message.body)}
      </Typography>
      <View style={styles.footer}>
        <DeliveryTime timestamp={message.deliveryTimestamp} />
        {isAnnouncementMessage(message) && <ImportantNoticeIcon />}
      </View>
    </View>
  );
}

/**
 * The dot is positioned absolutely within the wide left padding, so the text stays in place when
 * it disappears.
 */
const styles = StyleSheet.create({
  row: { gap: SPACINGS.c08, padding: SPACINGS.c20, paddingLeft: SPACINGS.c40 },
  unreadDot: {
    position: 'absolute',
    top: SPACINGS.c25,
    left: SPACINGS.c20,
    width: 9,
    height: 9,
    borderRadius: 999,
    backgroundColor: COLORS.darkBlue,
  },
  preview: { lineHeight: 21 },
  footer: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
});
