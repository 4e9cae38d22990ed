import { FIREBASE_SCREEN_NAME_MAPPING } from '@tarvo/core/analytics/labels/tags';
import { useLogPageEvent } from '@tarvo/core/analytics/useTrackingHelper';
import { useSprintfTranslation } from '@tarvo/core/language/useSprintfTranslation';
import type { ScreenProps } from '@tarvo/core/navigation/routes';
import { useTypedNavigation } from '@tarvo/core/navigation/useTypedNavigation';
import { Picture } from '@tarvo/ui/atoms/Picture';
import { PillButton } from '@tarvo/ui/atoms/PillButton';
import { Typography } from '@tarvo/ui/atoms/Typography';
import { useHeaderNavigationV2 } from '@tarvo/ui/hooks/useHeaderNavigationV2';
import { usePageContainerFloatingButtonLayout } from '@tarvo/ui/hooks/usePageContainerFloatingButtonLayout';
import { PageContainer } from '@tarvo/ui/templates/PageContainer';
import { SPACINGS } from '@tarvo/ui/tokens/spacings';
import { StyleSheet } from 'react-native';

export function LuggoProSoftwareUpdateFailedErrorScreen({
  route,
}: ScreenProps<'LuggoProSoftwareUpdateFailedErrorScreen'>) {
  const navigation = useTypedNavigation();
  const { t } = useSprintfTranslation();
  const [contentStyle, buttonStyle, , onButtonLayout] = usePageContainerFloatingButtonLayout();
  const errorMessage = route.params?.errorMessage ?? '';

  useHeaderNavigationV2({ headerTitle: t('luggo_pro_software_update_title') });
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
    <>
      <PageContainer contentContainerStyle={[styles.page, contentStyle]}>
        <Typography role="heading" variant="header3" style={styles.centred}>
          {t('luggo_pro_software_update_failed_header')}
        </Typography>
        <Picture
          name="LuggoPro/luggopro_firmware_update_failed/luggopro_firmware_update_failed"
          height={186}
        />
        <Typography style={styles.centred}>
          {t(
            'luggo_pro_software_update_failed_body',
            errorMessage,
            t('luggo_pro_software_update_failed_contact_support'),
          )}
        </Typography>
      </PageContainer>
      <PillButton
        variant="primaryBlue"
        isCompact={false}
        style={buttonStyle}
        onLayout={onButtonLayout}
        onPress={() => navigation.goBack()}
      >
        {t('luggo_pro_software_update_retry_update')}
      </PillButton>
    </>
  );
}

const styles = StyleSheet.create({
  page: { alignItems: 'center', justifyContent: 'center', gap: SPACINGS.c24 },
  centred: { textAlign: 'center' },
});
