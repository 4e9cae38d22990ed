/*
 * Draws the error page that replaces the splash when loading has failed, with a button to try
 * again. It holds no state of its own: the press goes straight to the caller, which restarts the
 * loading.
 */
import { useSprintfTranslation } from '@tarvo/core/language/useSprintfTranslation';
import { PillButton } from '@tarvo/ui/atoms/PillButton';
import { Typography } from '@tarvo/ui/atoms/Typography';
import { useCachedSafeAreaInsets } from '@tarvo/ui/hooks/useCachedSafeAreaInsets';
import { usePageContainerFloatingButtonLayout } from '@tarvo/ui/hooks/usePageContainerFloatingButtonLayout';
import { ImageContentView } from '@tarvo/ui/molecules/ImageContentView';
import { PageContainer } from '@tarvo/ui/templates/PageContainer';
import { COLORS } from '@tarvo/ui/tokens/colors';
import { GRADIENTS } from '@tarvo/ui/tokens/gradients';
import { SPACINGS } from '@tarvo/ui/tokens/spacings';
import { LinearGradient } from 'expo-linear-gradient';
import { StyleSheet } from 'react-native';

export function SplashOfflineErrorView({ onTryAgainButtonPress }: { onTryAgainButtonPress(): void }) {
  const { t } = useSprintfTranslation();
  const { top } = useCachedSafeAreaInsets();
  // The hook supplies the styles of both the content and the button, and learns the button's
  // measured layout through onLayout. All three must stay connected for the content and the button
  // to fit together. The third entry is not needed here.
  const [contentStyle, buttonStyle, , onButtonLayout] = usePageContainerFloatingButtonLayout({
    isAdjustButtonPositionByTabBar: false,
  });

  // The page is transparent so that the gradient behind it shows through. In the content style the
  // safe-area padding comes last and so wins over a paddingTop from the hook. The button is a
  // sibling of the page, not part of its content.
  return (
    <LinearGradient colors={GRADIENTS.defaultBackgroundGradient} style={styles.fill}>
      <PageContainer
        scrollEnabled={false}
        style={styles.page}
        contentContainerStyle={[contentStyle, { paddingTop: top }]}
      >
        <Typography role="heading" variant="header6" style={styles.header}>
          {t('home_header_welcome_message')}
        </Typography>
        <ImageContentView
          isCenterAligned
          image="InitialAppErrorImage/InitialAppErrorImage"
          title={t('splash_error_title')}
          titleVariant="header3White"
          description={t('splash_error_description')}
          descriptionStyle={styles.description}
          style={styles.notice}
        />
      </PageContainer>
      <PillButton
        variant="primaryBlue"
        isCompact={false}
        style={[buttonStyle, styles.button]}
        onLayout={onButtonLayout}
        onPress={onTryAgainButtonPress}
      >
        {t('generic_try_again')}
      </PillButton>
    </LinearGradient>
  );
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
  page: { backgroundColor: COLORS.transparent },
  header: { marginTop: SPACINGS.c20, color: COLORS.white },
  notice: { marginTop: SPACINGS.c10, paddingTop: SPACINGS.c32 },
  button: { borderWidth: 1, borderColor: COLORS.white },
  description: { color: COLORS.white },
});
