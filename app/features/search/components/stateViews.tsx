/*
 * Provides the views that stand in for the result list while the search is loading, has timed out,
 * has found nothing or has not begun. They hold no search state: the parent decides which one
 * shows and, for three of them, passes a style that positions it around the header and keyboard.
 * The view for an empty result is the only one with an action, a button that opens the chat.
 */
import { useLogTap } from '@tarvo/core/analytics/useLogTap';
import { useSprintfTranslation } from '@tarvo/core/language/useSprintfTranslation';
import { useTypedNavigation } from '@tarvo/core/navigation/useTypedNavigation';
import { Animation } from '@tarvo/ui/atoms/Animation';
import { ChatbotButton } from '@tarvo/ui/atoms/ChatbotButton';
import { Typography } from '@tarvo/ui/atoms/Typography';
import { useLoadingRole } from '@tarvo/ui/hooks/useLoadingRole';
import { ImageContentView } from '@tarvo/ui/molecules/ImageContentView';
import { TEST_IDS } from '@tarvo/ui/testIds';
import { COLORS } from '@tarvo/ui/tokens/colors';
import { SPACINGS } from '@tarvo/ui/tokens/spacings';
import Search from 'lucide-react-native/icons/search';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

interface StateViewProps {
  style?: StyleProp<ViewStyle>;
}

/**
 * Shops and dines share one picture; another category, or none at all, gets the flight picture.
 */
const imageOf = (category?: string) =>
  category === 'shops' || category === 'dines'
    ? 'icnShopAndDineNoResult/icnShopAndDineNoResult'
    : 'noResultFlightBlueGraphic/noResultFlightBlueGraphic';

/**
 * The content sits at the bottom of the view, so the bottom margin a caller passes decides how
 * high the animation stands.
 */
export function LoadingView({ style }: StateViewProps) {
  const { t } = useSprintfTranslation();
  const loadingRole = useLoadingRole();
  return (
    <View {...loadingRole} style={[styles.loading, style]}>
      <Animation name="splash_screen_loading" size={80} />
      <Typography variant="button2">{t('universal_search_loading')}</Typography>
    </View>
  );
}

/**
 * Asks for the picture without a category, so a timeout looks the same on whichever tab it
 * happens.
 */
export function TimeoutView({ style }: StateViewProps) {
  const { t } = useSprintfTranslation();
  return (
    <ImageContentView
      isCenterAligned
      image={imageOf()}
      imageStyle={styles.timeoutImage}
      title={t('universal_search_result_timeout_title')}
      titleVariant="button2"
      style={[styles.centred, style]}
    />
  );
}

interface NoResultViewProps {
  category?: string;
  /**
   * Governs the description as well as the button, so the text never shows without the button
   * below it.
   */
  hasChatbotButton: boolean;
  /**
   * Only reported with the chat tap, to tell where it came from.
   */
  screenName: string;
}

export function NoResultView({ category, hasChatbotButton, screenName }: NoResultViewProps) {
  const { t } = useSprintfTranslation();
  const navigation = useTypedNavigation();
  const logTap = useLogTap();

  function openChat() {
    logTap('noResultChatbotTap', { screen: screenName });
    navigation.navigate('ChatRoomScreen');
  }

  return (
    <View style={styles.centred}>
      <ImageContentView
        isCenterAligned
        image={imageOf(category)}
        imageStyle={styles.noResultImage}
        title={t('generic_no_results_found')}
        titleVariant="button2"
        description={hasChatbotButton ? t('universal_search_no_results_description') : undefined}
        descriptionVariant="small3"
      />
      {hasChatbotButton && (
        <ChatbotButton
          buttonWidth={190}
          buttonHeight={60}
          textStyle="header3DarkBlueHeavy"
          containerStyle={styles.below}
          onPress={openChat}
          testID={TEST_IDS.universalSearchPage.CHATBOT_BUTTON}
        />
      )}
    </View>
  );
}

/**
 * The English texts step in when a translation is empty, not only when it is undefined, because ||
 * is used instead of ??.
 */
export function InitialStateView({ style }: StateViewProps) {
  const { t } = useSprintfTranslation();
  return (
    <View style={[styles.initial, style]}>
      <Search size={100} strokeWidth={1.5} color={COLORS.darkBlue} />
      <Typography variant="button2" style={[styles.text, styles.below]}>
        {t('universal_search_initial_title') || 'What are you looking for?'}
      </Typography>
      <Typography variant="small3" style={styles.text}>
        {t('universal_search_initial_description') || 'Search for flights, shops, facilities and more'}
      </Typography>
    </View>
  );
}

/**
 * centred uses flexGrow, so it fills a taller scroll container yet can still grow with its
 * content. below is shared by the chat button and the initial title, which both follow a picture.
 */
const styles = StyleSheet.create({
  loading: { flex: 1, alignItems: 'center', justifyContent: 'flex-end', gap: SPACINGS.c08 },
  centred: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', padding: SPACINGS.c32 },
  initial: { alignItems: 'center', gap: SPACINGS.c08 },
  timeoutImage: { width: 110, height: 100 },
  noResultImage: { width: 120, height: 120 },
  below: { marginTop: SPACINGS.c24 },
  text: { textAlign: 'center' },
});
