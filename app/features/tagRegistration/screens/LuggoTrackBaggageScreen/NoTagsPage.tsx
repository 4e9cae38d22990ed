import { useSprintfTranslation } from '@tarvo/core/language/useSprintfTranslation';
import { useTypedNavigation } from '@tarvo/core/navigation/useTypedNavigation';
import { ImageContentView } from '@tarvo/ui/molecules/ImageContentView';
import { ActionPage } from '@tarvo/ui/templates/ActionPage';
import { StyleSheet } from 'react-native';

/** Whoever has no tag is led to where both models are registered, and finds the flight here again on the way back. */
export function NoTagsPage() {
  const { t } = useSprintfTranslation();
  const navigation = useTypedNavigation();
  return (
    <ActionPage
      action={{
        children: t('luggo_introduction_button_register'),
        onPress: () => navigation.navigate('LuggoCoordinatorScreen'),
      }}
    >
      <ImageContentView
        isCenterAligned
        image="LuggoPro/luggopro_no_devices_detected/luggopro_no_devices_detected"
        title={t('luggo_link_flight_no_tags_title')}
        description={t('luggo_link_flight_no_tags_message')}
        descriptionVariant="body6"
        style={styles.notice}
      />
    </ActionPage>
  );
}

const styles = StyleSheet.create({ notice: { flexGrow: 1 } });
