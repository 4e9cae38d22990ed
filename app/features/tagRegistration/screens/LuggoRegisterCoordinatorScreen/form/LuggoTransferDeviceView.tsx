/*
 * Shows a fixed notice in place of the form's sections during an account transfer, as a centred
 * column of heading, picture and subtitle; it takes no props and offers no action, since the
 * button that requests the transfer is the page's own, set up in LuggoRegisterScreen.
 */
import { useSprintfTranslation } from '@tarvo/core/language/useSprintfTranslation';
import { Picture } from '@tarvo/ui/atoms/Picture';
import { Typography } from '@tarvo/ui/atoms/Typography';
import { SPACINGS } from '@tarvo/ui/tokens/spacings';
import { StyleSheet, View } from 'react-native';

export function LuggoTransferDeviceView() {
  const { t } = useSprintfTranslation();
  return (
    <View style={styles.column}>
      <Typography role="heading" variant="header3" style={styles.text}>
        {t('luggo_register_email_already_in_use_screen_title')}
      </Typography>
      <Picture name="LuggoPro/ic_luggo_transfer_device/ic_luggo_transfer_device" width={265} height={186} />
      <Typography style={styles.text}>{t('luggo_register_email_already_in_use_screen_subtitle')}</Typography>
    </View>
  );
}

const styles = StyleSheet.create({
  column: { alignItems: 'center', gap: SPACINGS.c32 },
  text: { textAlign: 'center' },
});
