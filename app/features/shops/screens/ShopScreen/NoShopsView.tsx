/*
 * Fills the shop list's place when no shop matches: a picture with a title and, where the chatbot
 * is enabled, a description and a button that opens the chat. The description and the button
 * depend on the same flag, so they appear and vanish together.
 */
import { useLogTap } from '@tarvo/core/analytics/useLogTap';
import { useSprintfTranslation } from '@tarvo/core/language/useSprintfTranslation';
import { navigationRef } from '@tarvo/core/navigation/navigationRef';
import { useTypedNavigation } from '@tarvo/core/navigation/useTypedNavigation';
import { ChatbotButton } from '@tarvo/ui/atoms/ChatbotButton';
import { useChatbotEnabled } from '@tarvo/ui/hooks/useChatbotEnabled';
import { ImageContentView } from '@tarvo/ui/molecules/ImageContentView';
import { TEST_IDS } from '@tarvo/ui/testIds';
import { SPACINGS } from '@tarvo/ui/tokens/spacings';
import { StyleSheet, View } from 'react-native';

/**
 * `topInset` moves the content down by the height of the header, which lies over this area and
 * takes up no space of its own.
 */
export function NoShopsView({ topInset }: { topInset: number }) {
  const { t } = useSprintfTranslation();
  const navigation = useTypedNavigation();
  const logTap = useLogTap();
  const isChatbotEnabled = useChatbotEnabled();

  function openChat() {
    // The tap is logged before navigating, while the current route is still the screen on which
    // the button was pressed. The name is read at the tap rather than at render, and falls back to
    // '' when there is no current route.
    logTap('noResultChatbotTap', { screen: navigationRef.getCurrentRoute()?.name ?? '' });
    navigation.navigate('GeneralStack', { screen: 'ChatRoomScreen' });
  }

  return (
    <View style={[styles.column, { marginTop: topInset }]}>
      <ImageContentView
        isCenterAligned
        image="icnShopAndDineNoResult/icnShopAndDineNoResult"
        imageStyle={styles.picture}
        title={t('generic_no_results_found')}
        titleVariant="shopAndDineEmptyViewTitle"
        description={isChatbotEnabled ? t('flight_list_empty_body') : undefined}
        descriptionVariant="shopAndDineEmptyViewDescription"
      />
      {isChatbotEnabled && (
        <ChatbotButton
          buttonWidth={190}
          buttonHeight={60}
          textStyle="header3DarkBlueHeavy"
          onPress={openChat}
          testID={TEST_IDS.shopDinePage.shopDineListingPage.search.CHATBOT_BUTTON}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  column: { alignItems: 'center', gap: SPACINGS.c12, paddingHorizontal: SPACINGS.c20, paddingTop: 60 },
  picture: { width: 110, height: 100 },
});
