import { useSprintfTranslation } from '@tarvo/core/language/useSprintfTranslation';
import { ImageContentView } from '@tarvo/ui/molecules/ImageContentView';
import { SPACINGS } from '@tarvo/ui/tokens/spacings';
import { StyleSheet, useWindowDimensions } from 'react-native';

/** About the list's share of the window: the list itself gives its empty view no height. */
const HEIGHT_SHARE = 0.7;

export function InboxMessageListEmptyView() {
  const { t } = useSprintfTranslation();
  const { height } = useWindowDimensions();
  return (
    <ImageContentView
      image="emptyInbox/emptyInbox"
      title={t('inbox_list_message_empty_view_title')}
      titleVariant="button2"
      description={t('inbox_list_message_empty_view_description')}
      descriptionVariant="small1"
      isCenterAligned
      style={[styles.view, { minHeight: height * HEIGHT_SHARE }]}
    />
  );
}

const styles = StyleSheet.create({
  view: { padding: SPACINGS.c20 },
});
