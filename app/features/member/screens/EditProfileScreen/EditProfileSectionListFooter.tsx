/*
 * Shows a note on deleting the account that ends in a link to the rewards site's contact page. The
 * message is split into text, link and closing mark, because the link must be a nested element
 * with its own style and press handler.
 */
import { useSprintfTranslation } from '@tarvo/core/language/useSprintfTranslation';
import { Typography } from '@tarvo/ui/atoms/Typography';
import { COLORS } from '@tarvo/ui/tokens/colors';
import { SPACINGS } from '@tarvo/ui/tokens/spacings';
import { StyleSheet } from 'react-native';
import { useOpenRewardsPage } from '../../hooks/useOpenRewardsPage';

/** In every language the text ends in the link's placeholder and a full stop. */
const ENDING_LENGTH = '%@.'.length;

export function EditProfileSectionListFooter() {
  const { t, i18n } = useSprintfTranslation();
  const openRewardsPage = useOpenRewardsPage();
  // Taken from i18n.t because the cut relies on the placeholder still being there: 'Please %@.'
  // loses its last 3 characters and leaves 'Please '. The final at(-1) puts back the language's
  // own mark, such as '.' or '。'.
  const message = i18n.t('profile_delete_account_message');
  return (
    <Typography variant="small3SoftBlack" style={styles.paragraph}>
      {message.slice(0, -ENDING_LENGTH)}
      <Typography
        role="link"
        variant="small3SoftBlack"
        style={styles.link}
        onPress={() => openRewardsPage('contactUs', { login: true })}
      >
        {t('profile_delete_account_message_contact_us_substring')}
      </Typography>
      {message.at(-1)}
    </Typography>
  );
}

const styles = StyleSheet.create({
  paragraph: { marginTop: SPACINGS.c30, color: COLORS.black, textAlign: 'center' },
  link: { color: COLORS.systemLinkBlue },
});
