/*
 * Draws the picture and texts for an inbox without messages; it checks nothing itself, and relies
 * on `InboxMessageList` to place it behind `Answered`.
 */
import { useSprintfTranslation } from '@tarvo/core/language/useSprintfTranslation';
import { ImageContentView } from '@tarvo/ui/molecules/ImageContentView';
import { SPACINGS } from '@tarvo/ui/tokens/spacings';
import { StyleSheet } from 'react-native';

export function InboxMessageListEmptyView() {
  const { t } = useSprintfTranslation();
  return (
    <ImageContentView
      image="emptyInbox/emptyInbox"
      title={t('inbox_list_message_empty_view_title')}
      titleVariant="button2"
      description={t('inbox_list_message_empty_view_description')}
      descriptionVariant="small1"
      isCenterAligned
      style={styles.view}
    />
  );
}

/**
 * Fills the list's content container, which is itself stretched to the visible height.
 */
const styles = StyleSheet.create({
  view: { flexGrow: 1, padding: SPACINGS.c20 },
});
