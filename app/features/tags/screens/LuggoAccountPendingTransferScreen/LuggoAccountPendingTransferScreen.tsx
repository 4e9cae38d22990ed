/*
 * A static notice for a member whose tag account is waiting for its transfer, with a picture, a
 * heading and a text that ends in a mail link. It loads nothing and has no way onward except that
 * link.
 */
import { useSprintfTranslation } from '@tarvo/core/language/useSprintfTranslation';
import { openExternalBrowser } from '@tarvo/core/links/openLinks';
import { createEmailURL } from '@tarvo/core/text/urls';
import { settings } from '@tarvo/settings';
import { LinkText } from '@tarvo/ui/atoms/LinkText';
import { Picture } from '@tarvo/ui/atoms/Picture';
import { Typography } from '@tarvo/ui/atoms/Typography';
import { useHeaderNavigationV2 } from '@tarvo/ui/hooks/useHeaderNavigationV2';
import { PageContainer } from '@tarvo/ui/templates/PageContainer';
import { SPACINGS } from '@tarvo/ui/tokens/spacings';
import { StyleSheet } from 'react-native';

export function LuggoAccountPendingTransferScreen() {
  const { t } = useSprintfTranslation();
  useHeaderNavigationV2({ headerTitle: t('luggo_termsandconditions_title') });
  // Serves both as the visible link text and as the address handed to createEmailURL. The
  // translation must therefore yield the bare address, with no words or full stop around it.
  const mailbox = t('luggo_account_transfer_body_end', settings.tagSupportEmail);

  // The link is nested inside the text, so it flows on in the same paragraph instead of starting a
  // block of its own.
  return (
    <PageContainer contentContainerStyle={styles.page}>
      <Picture name="luggoPendingAccountTransfer/luggoPendingAccountTransfer" width={136} height={115} />
      <Typography role="heading" variant="header3" style={styles.centred}>
        {t('luggo_account_transfer_body_title')}
      </Typography>
      <Typography style={styles.centred}>
        {t('luggo_account_transfer_body_start')}
        <LinkText onPress={() => openExternalBrowser(createEmailURL(mailbox))}>{mailbox}</LinkText>
      </Typography>
    </PageContainer>
  );
}

const styles = StyleSheet.create({
  page: { alignItems: 'center', justifyContent: 'center', gap: SPACINGS.c20 },
  centred: { textAlign: 'center' },
});
