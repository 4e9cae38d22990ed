/*
 * Reports that a tag's software update failed and offers to try again. The error message comes
 * from the route and appears inside the body text, next to the name of the support contact.
 * Retrying is left to the screen underneath, which this one returns to.
 */
import { FIREBASE_SCREEN_NAME_MAPPING } from '@tarvo/core/analytics/labels/tags';
import { useLogPageEvent } from '@tarvo/core/analytics/useTrackingHelper';
import { useSprintfTranslation } from '@tarvo/core/language/useSprintfTranslation';
import type { ScreenProps } from '@tarvo/core/navigation/routes';
import { useTypedNavigation } from '@tarvo/core/navigation/useTypedNavigation';
import { Picture } from '@tarvo/ui/atoms/Picture';
import { Typography } from '@tarvo/ui/atoms/Typography';
import { useHeaderNavigationV2 } from '@tarvo/ui/hooks/useHeaderNavigationV2';
import { ActionPage } from '@tarvo/ui/templates/ActionPage';
import { SPACINGS } from '@tarvo/ui/tokens/spacings';
import { StyleSheet } from 'react-native';

export function LuggoProSoftwareUpdateFailedErrorScreen({
  route,
}: ScreenProps<'LuggoProSoftwareUpdateFailedErrorScreen'>) {
  const navigation = useTypedNavigation();
  const { t } = useSprintfTranslation();
  // Without params or a message this is an empty string, so the body text can still be filled in.
  const errorMessage = route.params?.errorMessage ?? '';

  useHeaderNavigationV2({ headerTitle: t('luggo_pro_software_update_title') });
  // The page name is given only when there is an error message. The message itself is not among
  // the event parameters, which name the update screen and this one.
  useLogPageEvent({
    pageName: errorMessage ? 'luggoProSoftwareUpdateFailedErrorScreen' : undefined,
    firebase: {
      eventType: 'error',
      eventParams: {
        screen: FIREBASE_SCREEN_NAME_MAPPING.luggoProSoftwareUpdateScreen,
        label: FIREBASE_SCREEN_NAME_MAPPING.luggoProSoftwareUpdateFailedErrorScreen,
      },
    },
  });

  return (
    <ActionPage
      contentContainerStyle={styles.page}
      action={{
        children: t('luggo_pro_software_update_retry_update'),
        // Starts no update: it goes back, and the update has to be started again from there.
        onPress: () => navigation.goBack(),
      }}
    >
      <Typography role="heading" variant="header3" style={styles.centred}>
        {t('luggo_pro_software_update_failed_header')}
      </Typography>
      <Picture name="LuggoPro/luggopro_firmware_update_failed/luggopro_firmware_update_failed" height={186} />
      <Typography style={styles.centred}>
        {t(
          'luggo_pro_software_update_failed_body',
          errorMessage,
          t('luggo_pro_software_update_failed_contact_support'),
        )}
      </Typography>
    </ActionPage>
  );
}

const styles = StyleSheet.create({
  page: { alignItems: 'center', justifyContent: 'center', gap: SPACINGS.c24 },
  centred: { textAlign: 'center' },
});
