/*
 * Lays out the guest's landing page in one scroll view: a picture at the back, the welcome header
 * over it, and a white panel with the wallet banner and the benefits. It keeps no state, and
 * leaves out the banner or the benefits while their data is awaited.
 */
import type { ContentfulCarousel } from '@tarvo/api/records';
import { Picture } from '@tarvo/ui/atoms/Picture';
import { useCachedSafeAreaInsets } from '@tarvo/ui/hooks/useCachedSafeAreaInsets';
import { tabBarHeightAtom } from '@tarvo/ui/molecules/TabBar/tabBarHeightAtom';
import { TEST_IDS } from '@tarvo/ui/testIds';
import { COLORS } from '@tarvo/ui/tokens/colors';
import { SPACINGS } from '@tarvo/ui/tokens/spacings';
import { useAtomValue } from 'jotai';
import { ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native';
import { DigitalWalletEntrypointBanner } from '../../../../wallet/components/DigitalWalletEntrypointBanner';
import { BenefitsCarousel } from '../../../components/BenefitsCarousel';
import { WelcomePageHeaderView, type WelcomePageHeaderViewProps } from './WelcomePageHeaderView';

const IDS = TEST_IDS.mePage.preLoginPage;

/**
 * Built on the header's props, so that its callbacks are asked of the caller here and travel on in
 * the rest of the props.
 */
interface WelcomePageProps extends WelcomePageHeaderViewProps {
  /** Nothing while they are awaited. */
  benefits: ContentfulCarousel | undefined;
  onDigitalWalletEntrypointBannerPress(): void;
  isTravelDocumentResultLoading: boolean;
  hasTravelDocument: boolean;
}

export function WelcomePage({
  benefits,
  onDigitalWalletEntrypointBannerPress,
  isTravelDocumentResultLoading,
  hasTravelDocument,
  ...header
}: WelcomePageProps) {
  // The picture is as large as the window and positioned absolutely, so it takes up no room and
  // the header starts at the top, over it. It must stay the first child, since later siblings are
  // drawn above earlier ones.
  const { width, height } = useWindowDimensions();
  // The last item has to clear both the safe area and the tab bar: an inset of 34 and a bar of 50
  // give 84. The padding belongs to the panel, so the white reaches down behind the bar.
  const paddingBottom = useCachedSafeAreaInsets().bottom + useAtomValue(tabBarHeightAtom);
  return (
    <ScrollView
      showsVerticalScrollIndicator={false}
      contentContainerStyle={styles.content}
      testID={IDS.LANDING_PAGE_SCROLL_VIEW}
    >
      <Picture
        name="Me/loginBg/loginBg"
        width={width}
        height={height}
        resizeMode="cover"
        style={styles.sky}
      />
      <WelcomePageHeaderView {...header} />
      <View style={[styles.panel, { paddingBottom }]}>
        {!isTravelDocumentResultLoading && (
          <View style={styles.banner}>
            <DigitalWalletEntrypointBanner
              hasTravelDocument={hasTravelDocument}
              onPress={onDigitalWalletEntrypointBannerPress}
            />
          </View>
        )}
        {benefits && (
          <BenefitsCarousel screen="WelcomePage" benefits={benefits} testIdOf={IDS.getCarouselItem} />
        )}
      </View>
    </ScrollView>
  );
}

/**
 * Both flexGrow values are needed for short content: the first stretches the content to the scroll
 * view's height, the second lets the panel fill what the header leaves. Longer content simply
 * scrolls.
 */
const styles = StyleSheet.create({
  content: { flexGrow: 1, overflow: 'hidden', backgroundColor: COLORS.darkBlue },
  sky: { position: 'absolute' },
  banner: { marginHorizontal: SPACINGS.c20, marginVertical: SPACINGS.c10 },
  panel: { flexGrow: 1, paddingTop: SPACINGS.c10, backgroundColor: COLORS.white },
});
