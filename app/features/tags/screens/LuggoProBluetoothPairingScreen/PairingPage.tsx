/*
 * Lays out a heading and whatever children a view passes in, and exports the styles those views
 * use for their own parts. The heading is given as a translation key and translated here.
 */
import { useSprintfTranslation } from '@tarvo/core/language/useSprintfTranslation';
import type { TranslationKey } from '@tarvo/i18n/keys';
import { Typography } from '@tarvo/ui/atoms/Typography';
import { useFloatingButtonClearance } from '@tarvo/ui/hooks/useCTAButtonStyle';
import { PageContainer } from '@tarvo/ui/templates/PageContainer';
import { SPACINGS } from '@tarvo/ui/tokens/spacings';
import type { TextVariant } from '@tarvo/ui/tokens/textStyles';
import type { PropsWithChildren } from 'react';
import { StyleSheet } from 'react-native';

interface PairingPageProps extends PropsWithChildren {
  /**
   * Both defaults suit the search; the outcome views pass their own title and variant.
   */
  title?: TranslationKey;
  titleVariant?: TextVariant;
}

/** The frame that all views of the pairing share. */
export function PairingPage({
  title = 'luggo_pro_bluetooth_search_header',
  titleVariant = 'header3DarkBlueHeavy',
  children,
}: PairingPageProps) {
  const { t } = useSprintfTranslation();
  // Known only at run time, so it is merged in after the static page style rather than written
  // there.
  const paddingBottom = useFloatingButtonClearance();
  return (
    <PageContainer contentContainerStyle={[sharedStyles.page, { paddingBottom }]}>
      <Typography role="heading" variant={titleVariant} style={sharedStyles.centredText}>
        {t(title)}
      </Typography>
      {children}
    </PageContainer>
  );
}

/**
 * A change here shows in several views, not just in the frame above.
 */
export const sharedStyles = StyleSheet.create({
  // The notice about Bluetooth comes down over the top of the page.
  page: { gap: SPACINGS.c24, paddingTop: SPACINGS.c60 },
  centred: { alignItems: 'center', gap: SPACINGS.c08 },
  centredText: { textAlign: 'center' },
  atBottom: { marginTop: 'auto', gap: SPACINGS.c12 },
});
