/*
 * Lays out the full-size ticket inside the cutting-line card, with a header, a body and a footer.
 * The props go whole to the header, the footer and the body, and each takes what it needs. While
 * loading, an animation takes the body's place, but the header and footer stay.
 */
import { useIsTerminal2Enabled } from '@tarvo/core/domains/content/config/useIsTerminal2Enabled';
import { useSprintfTranslation } from '@tarvo/core/language/useSprintfTranslation';
import { StyleSheet, View } from 'react-native';
import { ImageWithFallback } from '../../atoms/ImageWithFallback';
import { LoadingAnimation } from '../../atoms/LoadingAnimation';
import { Touchable } from '../../atoms/Touchable';
import { CuttingLineSeparatedCardView } from '../../molecules/CuttingLineSeparatedCardView/CuttingLineSeparatedCardView';
import { TEST_IDS } from '../../testIds';
import { SPACINGS } from '../../tokens/spacings';
import type { TransportDetailCardProps } from './cardProps';
import { PortBlock } from './PortBlock';
import { TicketFooter } from './TicketFooter';
import { TicketHeader } from './TicketHeader';
import { headerColor, watermarks } from './ticketLooks';

/**
 * Two sets of test IDs meet here: the carousel and main content use those of the list page, the
 * container and banner those of the flight detail page.
 */
const SLOT_IDS = TEST_IDS.transportListViewPage.transportDetailCard;
const IDS = TEST_IDS.flightDetailPage.flightCard;

export function FullTicket(props: TransportDetailCardProps) {
  const { hasTag } = props;
  // Keeps the card from collapsing around the animation. It is a minimum, and the host's
  // loadingAnimationContainerStyle comes later in the style list, so it can override it.
  const loadingHeight = useIsTerminal2Enabled() ? 272 : 244;

  return (
    <CuttingLineSeparatedCardView
      testID={IDS.CONTAINER}
      disableShadow
      style={props.style}
      headerBackgroundColor={headerColor(hasTag)}
      headerTitle={<TicketHeader {...props} />}
      backgroundImage={props.backgroundImage}
      backgroundImageStyle={[hasTag ? watermarks.tag : watermarks.corner, props.backgroundImageStyle]}
      contentContainerStyle={styles.inner}
      footer={<TicketFooter {...props} />}
      onPress={props.onPress}
    >
      {props.isLoading ? (
        <View style={[styles.loading, { minHeight: loadingHeight }, props.loadingAnimationContainerStyle]}>
          <LoadingAnimation />
        </View>
      ) : (
        <TicketBody {...props} />
      )}
    </CuttingLineSeparatedCardView>
  );
}

/**
 * Mounted only when loading is over, so any state inside the carousel or main content is lost when
 * loading starts again. The carousel, port and banner take no room when absent, but the main
 * content's wrapper is drawn even if empty. The double negation on bannerImage keeps an empty
 * string from being rendered as bare text, which React Native does not allow inside a View.
 */
function TicketBody({ carousel, port, mainContent, bannerImage, ...props }: TransportDetailCardProps) {
  const { t } = useSprintfTranslation();
  return (
    <View style={[styles.body, props.contentContainerStyle]}>
      {carousel && <View testID={SLOT_IDS.CAROUSEL}>{carousel}</View>}
      {port && <PortBlock {...port} />}
      <View testID={SLOT_IDS.MAIN_CONTENT}>{mainContent}</View>
      {!!bannerImage && (
        <Touchable
          aria-label={t('control_flight_token_banner')}
          testID={IDS.BANNER_BUTTON}
          style={styles.banner}
          onPress={props.onBannerPress}
        >
          <ImageWithFallback
            source={{ uri: bannerImage }}
            resizeMode="contain"
            isShowFallback={false}
            style={StyleSheet.absoluteFill}
          />
        </Touchable>
      )}
    </View>
  );
}

/**
 * The banner is positioned absolutely, so it adds neither height nor gap to the body. It lies over
 * the top right 42% of it, and the zIndex keeps it above the port and main content.
 */
const styles = StyleSheet.create({
  inner: { marginHorizontal: SPACINGS.c10 },
  loading: { alignItems: 'center', justifyContent: 'center' },
  body: {
    gap: SPACINGS.c12,
    paddingHorizontal: SPACINGS.c10,
    paddingTop: SPACINGS.c16,
    paddingBottom: SPACINGS.c08,
  },
  banner: { position: 'absolute', top: SPACINGS.c08, right: 0, width: '42%', height: 80, zIndex: 1 },
});
