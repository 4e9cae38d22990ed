/*
 * Confirms that a flight has been linked and follows the message with carousels of further
 * content. The message is a translated text in which two phrases, translated separately, are set
 * in bold by finding them in the body.
 */
import { useSprintfTranslation } from '@tarvo/core/language/useSprintfTranslation';
import { annotate } from '@tarvo/core/text/annotatedText';
import { Picture } from '@tarvo/ui/atoms/Picture';
import { useBottomClearance } from '@tarvo/ui/hooks/useBottomClearance';
import { useHeaderNavigationV2 } from '@tarvo/ui/hooks/useHeaderNavigationV2';
import { PageContainer } from '@tarvo/ui/templates/PageContainer';
import { COLORS } from '@tarvo/ui/tokens/colors';
import { SPACINGS } from '@tarvo/ui/tokens/spacings';
import { StyleSheet } from 'react-native';
import { AttributedTypography } from '../../components/AttributedTypography';
import { UpsellCarousel } from './UpsellCarousel';

export function LuggoProLinkedUpsellingScreen() {
  const { t } = useSprintfTranslation();
  const clearance = useBottomClearance();
  useHeaderNavigationV2({ headerTitle: t('luggo_link_success_title') });

  // The phrases are trimmed because a stray space at either end could keep them from matching the
  // body. If the first one does not occur there, the whole body is shown plain and the second is
  // not tried; otherwise the annotations are nested, the charging phrase first.
  const body = t('luggopro_link_success_body_ios');
  const charge = t('luggopro_link_success_body_fully_charge_substring').trim();
  const pack = t('luggopro_link_success_body_put_into_substring').trim();

  return (
    <PageContainer
      hasContentPadding={false}
      contentContainerStyle={[styles.page, { paddingBottom: clearance }]}
    >
      <Picture name="luggoFlightLinkSuccess/luggoFlightLinkSuccess" size={72} style={styles.picture} />
      <AttributedTypography
        baseVariant="body1"
        annotationProps={{ bold: { variant: 'body1Heavy' } }}
        style={styles.body}
        textStyle={styles.text}
      >
        {body.includes(charge) ? annotate(annotate(body, 'bold', charge), 'bold', pack) : body}
      </AttributedTypography>
      <UpsellCarousel />
    </PageContainer>
  );
}

/**
 * The page has its content padding switched off so that the carousels are not inset by it, which
 * is why the body text brings its own horizontal padding.
 */
const styles = StyleSheet.create({
  page: { paddingTop: SPACINGS.c32, gap: SPACINGS.c24 },
  picture: { alignSelf: 'center' },
  body: { justifyContent: 'center', paddingHorizontal: SPACINGS.c32 },
  text: { textAlign: 'center', color: COLORS.darkGray },
});
