import { useSprintfTranslation } from '@tarvo/core/language/useSprintfTranslation';
import { Picture } from '@tarvo/ui/atoms/Picture';
import { Typography } from '@tarvo/ui/atoms/Typography';
import { SPACINGS } from '@tarvo/ui/tokens/spacings';
import { StyleSheet, useWindowDimensions, View } from 'react-native';

/** About the list's share of the window: the list itself gives its empty view no height. */
const HEIGHT_SHARE = 0.7;

export function InboxMessageListEmptyView() {
  const { t } = useSprintfTranslation();
  const { height } = useWindowDimensions();
  return (
    <View style={[styles.view, { minHeight: height * HEIGHT_SHARE }]}>
      <Picture name="emptyInbox/emptyInbox" style={styles.picture} />
      <Typography variant="button2">{t('inbox_list_message_empty_view_title')}</Typography>
      <Typography variant="small1" numberOfLines={2} style={styles.description}>
        {t('inbox_list_message_empty_view_description')}
      </Typography>
    </View>
  );
}

const styles = StyleSheet.create({
  view: { alignItems: 'center', justifyContent: 'center', gap: SPACINGS.c08, padding: SPACINGS.c20 },
  picture: { marginBottom: SPACINGS.c12 },
  description: { textAlign: 'center' },
});
