/*
 * Fills the page with a centred picture and a message that there are no devices to update.
 */
import { useSprintfTranslation } from '@tarvo/core/language/useSprintfTranslation';
import { ImageContentView } from '@tarvo/ui/molecules/ImageContentView';
import { PageContainer } from '@tarvo/ui/templates/PageContainer';
import { StyleSheet } from 'react-native';

export function LuggoProSoftwareUpdateEmptyView() {
  const { t } = useSprintfTranslation();
  return (
    <PageContainer contentContainerStyle={styles.page}>
      <ImageContentView
        image="LuggoPro/luggopro_warning/lgp_lost"
        imageStyle={styles.picture}
        title={t('luggo_pro_software_update_no_devices_message')}
        titleVariant="header9"
        isCenterAligned
      />
    </PageContainer>
  );
}

/**
 * Centring both ways relies on the page's content container being as tall as the page; the picture
 * has a fixed height of 186.
 */
const styles = StyleSheet.create({
  page: { alignItems: 'center', justifyContent: 'center' },
  picture: { height: 186 },
});
