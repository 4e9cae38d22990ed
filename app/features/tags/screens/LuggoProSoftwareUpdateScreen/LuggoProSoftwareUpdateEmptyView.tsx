import { useSprintfTranslation } from '@tarvo/core/language/useSprintfTranslation';
import { Picture } from '@tarvo/ui/atoms/Picture';
import { Typography } from '@tarvo/ui/atoms/Typography';
import { PageContainer } from '@tarvo/ui/templates/PageContainer';
import { SPACINGS } from '@tarvo/ui/tokens/spacings';
import { StyleSheet } from 'react-native';

export function LuggoProSoftwareUpdateEmptyView() {
  const { t } = useSprintfTranslation();
  return (
    <PageContainer contentContainerStyle={styles.page}>
      <Picture name="LuggoPro/luggopro_warning/lgp_lost" height={186} />
      <Typography variant="header9">{t('luggo_pro_software_update_no_devices_message')}</Typography>
    </PageContainer>
  );
}

const styles = StyleSheet.create({
  page: { alignItems: 'center', justifyContent: 'center', gap: SPACINGS.c20 },
});
