/*
 * Asks the traveller to accept the main terms before an airline's document is saved. The main
 * terms fill the collapsible card and decide whether the continue button works; the wallet's own
 * terms are small print under the buttons and hold nothing up while they are missing. What the
 * buttons do is left to useSaveConfirmation. The layout is measured, not fixed: the page, its top
 * part and the button bar report their heights, and the card gets what remains.
 */
import { TNC_IDS } from '@tarvo/core/domains/content/ids/terms';
import { useMetaContentfulTncQuery } from '@tarvo/core/domains/content/queries/terms';
import { useSprintfTranslation } from '@tarvo/core/language/useSprintfTranslation';
import { debugLogger } from '@tarvo/core/logging/debugLogger';
import type { ScreenProps } from '@tarvo/core/navigation/routes';
import { PillButton } from '@tarvo/ui/atoms/PillButton';
import { Typography } from '@tarvo/ui/atoms/Typography';
import { useBottomClearance } from '@tarvo/ui/hooks/useBottomClearance';
import { useHeaderNavigationV2 } from '@tarvo/ui/hooks/useHeaderNavigationV2';
import { useLayout } from '@tarvo/ui/hooks/useLayout';
import { Answered } from '@tarvo/ui/molecules/Answered';
import { Markdown } from '@tarvo/ui/organisms/Markdown/Markdown';
import { PageContainer } from '@tarvo/ui/templates/PageContainer';
import { COLORS } from '@tarvo/ui/tokens/colors';
import { SPACINGS } from '@tarvo/ui/tokens/spacings';
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { TermsAndConditionsCollapsibleCard } from '../../components/TermsAndConditionsCollapsibleCard';
import { HandOver } from './HandOver';
import { useSaveConfirmation } from './useSaveConfirmation';

const debug = debugLogger('tarvo:app:screens:DigitalWalletSaveTravelDocumentConfirmationScreen');

/**
 * The const assertion keeps the alignment a literal type, since a text style does not accept just
 * any string there.
 */
const SMALL_PRINT = {
  body: { fontSize: 15, lineHeight: 18, textAlign: 'center' },
  paragraph: { lineHeight: 18, marginTop: 0, marginBottom: SPACINGS.c12 },
} as const;

export function DigitalWalletSaveTravelDocumentConfirmationScreen(
  props: ScreenProps<'DigitalWalletSaveTravelDocumentConfirmationScreen'>,
) {
  const { t } = useSprintfTranslation();
  const { idvOfferURL, airline } = props.route.params;
  // The param holds one code or the other. Widened to two optional fields, both can be read
  // without telling the cases apart.
  const { iata, icao }: { iata?: string; icao?: string } = airline;
  // The continue button is disabled while mainTerms is missing, because accept stores the date of
  // those terms.
  const { mainTerms, termsQuery, accept, decline } = useSaveConfirmation(props);
  const [walletTerms] = useMetaContentfulTncQuery(TNC_IDS.DIGITAL_WALLET_ACCEPTION);
  // A height counts as 0 until it has been measured. With a page of 700, a top of 250 and buttons
  // of 200, the collapsed card gets 250. Before the page is measured the result would be negative
  // or 0, and it is held at 0, which the card takes as no limit.
  const [page, onPageLayout] = useLayout();
  const [top, onTopLayout] = useLayout();
  const [buttons, onButtonsLayout] = useLayout();
  // This padding goes inside the button bar, so the bar's measured height includes it.
  const paddingBottom = useBottomClearance();
  // The bar lies over the page, so its height is needed twice: as padding under the content, which
  // lets expanded terms scroll clear of the bar, and as a deduction from the card's height.
  const buttonsHeight = buttons?.height ?? 0;

  useHeaderNavigationV2({
    headerTitle: t('digital_wallet_terms_and_conditions_screen_title'),
    headerLeftButtonType: 'none',
  });

  // Whoever holds the offer's address can claim the document, so it is never logged.
  useEffect(() => {
    debug('iata=%s, icao=%s, idvOfferURL=%s', iata, icao, idvOfferURL ? 'provided' : 'missing');
  }, [iata, icao, idvOfferURL]);

  return (
    <View style={styles.screen}>
      <PageContainer
        hasContentPadding={false}
        bounces={false}
        onLayout={onPageLayout}
        contentContainerStyle={[styles.content, { paddingBottom: buttonsHeight }]}
      >
        <View style={styles.top} onLayout={onTopLayout}>
          <HandOver iata={iata} icao={icao} />
          <Typography role="heading" variant="header3" style={styles.centred}>
            {t('digital_wallet_tnc_title')}
          </Typography>
          <Typography variant="body4" style={styles.centred}>
            {t('digital_wallet_tnc_description')}
          </Typography>
        </View>
        <Answered by={[termsQuery]}>
          <TermsAndConditionsCollapsibleCard
            description={mainTerms?.body ?? ''}
            availableHeight={Math.max(0, (page?.height ?? 0) - (top?.height ?? 0) - buttonsHeight)}
          />
        </Answered>
      </PageContainer>
      <View style={[styles.buttons, { paddingBottom }]} onLayout={onButtonsLayout}>
        <PillButton variant="primaryBlue" isCompact={false} disabled={!mainTerms} onPress={accept}>
          {t('generic_continue')}
        </PillButton>
        <PillButton variant="secondaryBlue" isCompact={false} onPress={decline}>
          {t('generic_cancel')}
        </PillButton>
        <View style={styles.smallPrint}>
          <Markdown style={SMALL_PRINT}>{walletTerms?.body}</Markdown>
        </View>
      </View>
    </View>
  );
}

/**
 * The minimum height of smallPrint reserves room before the wallet's terms arrive, so a short text
 * does not change the bar's height and, with it, the card's.
 */
const styles = StyleSheet.create({
  screen: { flex: 1 },
  content: { paddingHorizontal: SPACINGS.c20 },
  top: { paddingTop: SPACINGS.c20, paddingBottom: SPACINGS.c12, gap: SPACINGS.c10 },
  centred: { textAlign: 'center' },
  buttons: {
    position: 'absolute',
    left: 0,
    right: 0,
    bottom: 0,
    gap: SPACINGS.c10,
    paddingTop: SPACINGS.c12,
    paddingHorizontal: SPACINGS.c20,
    backgroundColor: COLORS.white,
  },
  smallPrint: { minHeight: 55 },
});
