/*
 * Gathers what the guest's landing page needs and passes it to WelcomePage as plain values and
 * callbacks. The content, the wallet and the account browser are reached from here, which leaves
 * the page below with the layout alone.
 */
import { useLogTap } from '@tarvo/core/analytics/useLogTap';
import { CAROUSEL_IDS } from '@tarvo/core/domains/content/ids/carousels';
import { useContentfulCarouselData } from '@tarvo/core/domains/content/useContentfulCarouselData';
import { useOnRefocus } from '@tarvo/core/navigation/useOnRefocus';
import { TEST_IDS } from '@tarvo/ui/testIds';
import { COLORS } from '@tarvo/ui/tokens/colors';
import { StyleSheet, View } from 'react-native';
import { useDigitalWalletLandingFlow } from '../../../../wallet/hooks/useDigitalWalletLandingFlow';
import { useHasTravelDocument } from '../../../../wallet/hooks/useHasTravelDocument';
import { useMeScreenTracking } from '../useMeScreenTracking';
import { useAccountEntry } from './useAccountEntry';
import { WelcomePage } from './WelcomePage';

export function MeScreenPreLogin() {
  const benefits = useContentfulCarouselData().findCarouselById(CAROUSEL_IDS.MEMBERSHIP_WELCOME);
  const { openLoginBrowser, openRegisterBrowser } = useAccountEntry();
  const { hasTravelDocumentResult, refreshHasTravelDocumentResult } = useHasTravelDocument();
  const walletFlow = useDigitalWalletLandingFlow();
  const logTap = useLogTap();
  useMeScreenTracking('meLogout');
  // The wallet flow can change whether there is a travel document, so the answer is asked for
  // again when the guest comes back.
  useOnRefocus(refreshHasTravelDocumentResult);

  function openTravelDocuments() {
    logTap('guestTravelDoc');
    // The promise is dropped on purpose, as the press handler has nothing to do once the flow is
    // done.
    void walletFlow.start();
  }

  // A missing result counts as loading, and WelcomePage hides the banner meanwhile. The false
  // given for hasTravelDocument during that time is therefore not seen as an answer.
  return (
    <View style={styles.screen} testID={TEST_IDS.mePage.preLoginPage.LANDING_PAGE_VIEW}>
      <WelcomePage
        benefits={benefits}
        onLoginButtonClick={openLoginBrowser}
        onJoinNowButtonClick={openRegisterBrowser}
        onDigitalWalletEntrypointBannerPress={openTravelDocuments}
        isTravelDocumentResultLoading={!hasTravelDocumentResult}
        hasTravelDocument={hasTravelDocumentResult?.hasTravelDocument ?? false}
      />
    </View>
  );
}

const styles = StyleSheet.create({ screen: { flex: 1, backgroundColor: COLORS.white } });
